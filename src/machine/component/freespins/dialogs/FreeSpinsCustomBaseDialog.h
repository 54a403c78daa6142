#pragma once
#include "main/ui/dialogs/spinwin/anounce/AnnounceBaseDialog.h"

namespace machine::component::freespins::dialogs {

// The base of the dialogs that present free spins in a machine's own art. Its initialise() pauses double experience,
// and from then on a tap on the shade closes it.
class FreeSpinsCustomBaseDialog : public AnnounceBaseDialog {
public:
    void initialise() override;
    void forceFinish() override;  // it stays open

protected:
    FreeSpinsCustomBaseDialog(std::shared_ptr<TextureGroup> machineTextureGroup, int numFreeSpins)
        : _machineTextureGroup(std::move(machineTextureGroup)), _numFreeSpin(numFreeSpins) {}

    void startButtonClickedH() { close(); }
    virtual bool closesOnTap() const { return _closesOnTap; }

    void startOpen(bool animated = false) override;
    void tick(double dt) override;

    const std::shared_ptr<TextureGroup> _machineTextureGroup;
    const int _numFreeSpin;
    std::shared_ptr<UIBox> _ui;
    bool _popupActive = false;  // whether it pops in

private:
    void shadeTouchedH(const SwipeEvent& event);
    void popTo(double shown);

    std::optional<GameTween> _openTween;
    bool _closesOnTap = false;
};

}  // namespace machine::component::freespins::dialogs
