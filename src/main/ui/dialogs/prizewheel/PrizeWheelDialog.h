#pragma once
#include "Vocabulary.h"
#include "machine/MachineSymbol.h"
#include "main/ui/dialogs/PopupDialog.h"
#include "main/ui/dialogs/prizewheel/WheelDynamics.h"

namespace client::data {
class CollectionUserMachineProgress;
}
namespace client::ui::panels::machine::hud::buttons {
class StopButton;
}

namespace client::ui::dialogs::prizewheel {

// A wheel of a machine's prize symbols grows out of its last reel and stops on the one that was won, which then drops
// into the fountain.
class PrizeWheelDialog : public PopupDialog {
public:
    // A target that is not among the symbols gets a place of its own. `reelOffset` is the height of the prize's row.
    PrizeWheelDialog(::machine::Symbols symbolList, const data::CollectionUserMachineProgress& machineProgress,
                     const ::machine::MachineSymbol& targetSymbol, std::shared_ptr<SoundItem> targetSymbolSfx,
                     double reelOffset);

    void initialise() override;

private:
    std::size_t addSegments(::machine::Symbols symbols, const data::CollectionUserMachineProgress& progress,
                            const ::machine::MachineSymbol& target);
    double segmentAngle() const;
    void tickWheel(double dt);
    void allowStop(bool allowed);
    void playTicks(double angle);
    void showPrize();
    void spawnPrize();

    void processBounds() override;
    void startOpen(bool animated) override;
    void startClose(bool animated) override;
    void tick(double dt) override;

    const int _machineId;
    const int _targetSymbolId;
    const std::shared_ptr<SoundItem> _targetSymbolSfx;
    const Point _offset;  // from where it grows
    const std::shared_ptr<Container2d> _root = create<Container2d>();
    const std::shared_ptr<Container2d> _wheelContainer = create<Container2d>();
    std::vector<std::shared_ptr<Quad2d>> _segments;
    const std::size_t _target;
    const std::shared_ptr<WheelDynamics> _spin = create<WheelDynamics>();
    std::shared_ptr<FrameMovie2d> _targetSymbolMovie;  // none: the symbol has no movie
    std::shared_ptr<panels::machine::hud::buttons::StopButton> _stopButton;
    double _nextTickSfxPosition = 0;
    TickTimeout _tickTimeout;
    std::optional<GameTween> _growth;
    std::optional<GameTween> _fade;
};

}  // namespace client::ui::dialogs::prizewheel
