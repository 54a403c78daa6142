#pragma once
#include "machine/theme/dialogs/ThemedEndFreeSpinDialog.h"
#include "machine/theme/dialogs/ThemedFreeSpinsDialog.h"

// The invitation to the bonus spins, and their bill.
namespace machine::theme::ridurazoz {

class RidurAzozFreeSpinsDialog : public dialogs::ThemedFreeSpinsDialog {
public:
    using ThemedFreeSpinsDialog::ThemedFreeSpinsDialog;

protected:
    DialogCard card(int spins) const override {
        return {"ui.FreeSpinsDialogBg",
                {{"fs", std::to_string(spins)}, {"bonusText", local("BONUS SPINS")}},
                {{"ui.btnTapToStart", {"mainLabel", local("START")}}}};
    }
};

class RidurAzozEndFreeSpinDialog : public dialogs::ThemedEndFreeSpinDialog {
public:
    using ThemedEndFreeSpinDialog::ThemedEndFreeSpinDialog;

protected:
    DialogCard card(std::int64_t payout) const override {
        return {"ui.FreeSpinsEndDialogBg",
                {{"efs_won", local("YOU HAVE WON")}, {"efs_fs", std::to_string(payout)}},
                {okButton("ui.btnSkip")}};
    }
};

}  // namespace machine::theme::ridurazoz
