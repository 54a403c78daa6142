#pragma once
#include "machine/MachineBase.h"
#include "machine/MachineTextureGroup.h"
#include "machine/component/freespins/dialogs/FreeSpinsCustomBaseDialog.h"
#include "machine/theme/dialogs/DialogCardView.h"

namespace machine::theme::dialogs {

// Announces a round of free spins on a theme's card, and waits for its button or a tap anywhere. A theme that wants the
// button alone overrides closesOnTap().
class ThemedFreeSpinsDialog : public component::freespins::dialogs::FreeSpinsCustomBaseDialog {
public:
    ThemedFreeSpinsDialog(MachineBase& machine, int spins, std::string styleName = {})
        : FreeSpinsCustomBaseDialog(sharedFrom(&machine.getMachineTextureGroup()), spins),
          _view(*this, machine, std::move(styleName)) {}

    void initialise() override {
        _ui = _view.build(card(_numFreeSpin), _textureGroup);
        initialiseDisplay(_ui->getDisplay());
        FreeSpinsCustomBaseDialog::initialise();
        Log::debug(this, "initialised");
    }

protected:
    virtual DialogCard card(int spins) const = 0;

    void setUp() override {
        FreeSpinsCustomBaseDialog::setUp();
        _view.closeWithMachine();
    }

private:
    DialogCardView _view;
};

}  // namespace machine::theme::dialogs
