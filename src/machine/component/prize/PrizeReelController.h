#pragma once
#include "machine/Forward.h"

namespace machine::component::prize {

class PrizeMachineReel;
class PrizeReelCard;

// Pays a prize by turning the last reel over like a card: its back carries a reel of the machine's collection, which
// spins, stops on the prize and lets it fly. Then it turns back.
class PrizeReelController : public Object {
public:
    PrizeReelController(PrizeComponent& prizeComponent, const XmlSection& xml, const MachineSettings& settings,
                        BackgroundComponent& background, SpinResultComponent& spinResult, ReelsComponent& reels,
                        DisplayComponent& display, LockedFreeSpinComponent& lockedWilds);
    ~PrizeReelController() override;

    Signal<> signalPrizeReelFliping;
    Signal<> signalPrizeReelStopEnable;
    Signal<bool> signalPrizeReelStopPowerDown;

    void setup(MachineTextureGroup& textureGroup, MachineSymbolList& symbolList,
               const std::vector<int>& prizeSymbolList);
    void startPrizeFlip();
    bool prizeFlipping() const { return _prizeFlipping; }
    void stopNow();  // once, and only while the prize reel spins
    void clear();
    void tick(double dt);

private:
    bool _prizeFlipping = false;
};

}  // namespace machine::component::prize
