#pragma once
#include "machine/MachineSymbol.h"
#include "machine/ReelDynamics.h"
#include "machine/resultdisplay/SymbolOverlay.h"
#include "machine/settings/XmlSection.h"

namespace machine::component::prize {

class PrizeMachineReel;
class PrizeReelCard;

// Pays a prize by turning the last reel over like a card: its back carries a reel of the machine's collection, which
// spins, stops on the prize and lets it fly. Then it turns back.
class PrizeReelController : public Object {
public:
    PrizeReelController(PrizeComponent& prizeComponent, const XmlSection& xml, const MachineSettings& settings,
                        BackgroundComponent& background, ReelsComponent& reels, DisplayComponent& display,
                        LockedFreeSpinComponent& lockedWilds);
    ~PrizeReelController() override;

    Signal<> signalPrizeReelFliping;
    Signal<> signalPrizeReelStopEnable;
    Signal<bool> signalPrizeReelStopPowerDown;

    void setup(MachineTextureGroup& textureGroup, const Symbols& prizes);
    void startPrizeFlip();
    bool prizeFlipping() const { return _prizeFlipping; }
    void stopNow();  // once, and only while the prize reel spins
    void clear() { _overlay->clear(); }
    void tick(double dt);
    void destroy();

private:
    Rectangle flippedArea() const;
    void startFlip(double from, double to);
    void tickFlip(double dt);
    void spinPrizeReel();
    void landedH();
    void playStopSound() const;
    void releasePrize(bool withSound);
    void hideSymbolMovie();
    void finish();

    PrizeComponent& _prizeComponent;
    const XmlSection _xml;
    const MachineSettings& _settings;
    BackgroundComponent& _background;
    ReelsComponent& _reels;
    DisplayComponent& _display;
    LockedFreeSpinComponent& _lockedWilds;
    const std::shared_ptr<SymbolOverlay> _overlay;

    ReelDynamics _dynamics;
    std::shared_ptr<PrizeMachineReel> _prizeReel;
    std::unique_ptr<PrizeReelCard> _card;
    std::optional<GameTween> _flip;  // degrees
    std::optional<TickDelay> _symbolMovieTime;
    TickTimeout _timeouts;
    int _prizeRow = 0;
    bool _prizeFlipping = false;
    bool _canStop = false;
};

}  // namespace machine::component::prize
