/*
 * Describes the two free spin dialogs as data: a picture, texts paired with the names of their
 * fields, and buttons. The inherited dialogs ask for a card with the number of spins or the
 * payout, and the names used must match those in the layout.
 */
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
    // The payout is written as bare digits, so 12500 reads "12500", and a payout of 0 gets the
    // same card. This card also names its own containers, which the other one does not.
    DialogCard card(std::int64_t payout) const override {
        return {.picture = "ui.FreeSpinsEndDialogBg",
                .texts = {{"efs_won", local("YOU HAVE WON")}, {"efs_fs", std::to_string(payout)}},
                .buttons = {okButton("ui.btnSkip")},
                .ids = {.card = "efs_ui", .texts = "efs_vBox", .buttons = "efs_buttonBox"}};
    }
};

}  // namespace machine::theme::ridurazoz
