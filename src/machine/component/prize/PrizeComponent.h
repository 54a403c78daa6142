#pragma once
#include "machine/IMachineComponent.h"
#include "machine/component/prize/PrizeReelController.h"
#include "machine/component/prize/PrizeWheelController.h"

namespace machine::component::prize {

// Pays out the collection prize of a spin: by the prize reel, by the prize wheel, or straight into the fountain.
class PrizeComponent : public IMachineComponentTickable {
public:
    static constexpr const char* REGISTER_PRIZE_TYPE = "spin_cheat_prize_type";  // "auto", "wheel", "old"; else a flip

    PrizeComponent(const MachineSettings& settings, const XmlMachineSettings& xml, SpinResultComponent& spinResult,
                   MachineSymbolList& symbolList, BackgroundComponent& background, ReelsComponent& reels,
                   DisplayComponent& display, LockedFreeSpinComponent& lockedWilds, SymbolSfxComponent& symbolSfx);

    Signal<> signalPrizeDispatched;

    std::shared_ptr<PrizeReelController> prizeReelController;  // only on a machine with `Prize/Reel`
    const std::shared_ptr<PrizeWheelController> prizeWheelController;

    void setup(MachineTextureGroup& textureGroup, const std::vector<int>& prizeSymbolList, int machineId);
    void playPrize();
    double getPrizeScale() const { return _prizeScale; }
    void tick(double dt) override;
    void destroy() override;

    // For its controllers
    const MachineSymbol* wonSymbol() const;  // null if it is none of the machine's collection
    int prizeRow() const;                    // of the prize symbol on the last reel
    void spawnPrize() const;
    void playEmitSound() const;

private:
    enum class Payout { FOUNTAIN, REEL, WHEEL };

    Payout choosePayout() const;

    const MachineSettings& _settings;
    SpinResultComponent& _spinResult;
    MachineSymbolList& _symbolList;
    DisplayComponent& _display;
    const bool _prizeFlipOnly;
    const double _prizeScale;

    Symbols _prizes;
    int _machineId = 0;
    std::weak_ptr<DisplayDialog> _wheel;
};

}  // namespace machine::component::prize
