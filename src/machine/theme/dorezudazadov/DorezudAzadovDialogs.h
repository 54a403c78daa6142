/*
 * Supplies the wording and picture names for three free-spin dialogs: the award, the retrigger
 * banner and the end of the round. The themed base classes ask card() for its content and handle
 * the display.
 */
#pragma once
#include "machine/theme/dialogs/ThemedEndFreeSpinDialog.h"
#include "machine/theme/dialogs/ThemedFreeSpinsDialog.h"
#include "machine/theme/dialogs/ThemedRetriggerDialog.h"

// The stone tablets of the temple's free spins.
namespace machine::theme::dorezudazadov {

class DorezudAzadovFreeSpinsDialog : public dialogs::ThemedFreeSpinsDialog {
public:
    using ThemedFreeSpinsDialog::ThemedFreeSpinsDialog;

protected:
    DialogCard card(int spins) const override {
        return {"ui.DialogBg",
                {{"txt_numFreeSpin", std::to_string(spins)}, {"txt_free_spins", local("FREE SPINS")}},
                {{"ui.buttonGreenRightBg", {"txt_start_btn", local("START")}}},
                {"ui.FreeSpinsWinText"}};
    }
    // The card has a START button, and a tap elsewhere doesn't close it.
    bool closesOnTap() const override { return false; }
};

class DorezudAzadovFreeSpinsRetriggerDialog : public dialogs::ThemedRetriggerDialog {
public:
    using ThemedRetriggerDialog::ThemedRetriggerDialog;

protected:
    DialogCard card(int spins) const override {
        // Named fields let this card leave out the buttons and still set its own ids for the
        // picture and the text group.
        return {.picture = "ui.DialogBg",
                .texts = {{"txt_rt_you_have_won", local("YOU HAVE WON")},
                          {"txt_rt_numFreeSpin", std::to_string(spins)},
                          {"txt_rt_morefreespins", local("MORE FREE SPINS")}},
                .ids = {.picture = "rt_bg", .texts = "rt_txtWrap"}};
    }
};

class DorezudAzadovEndFreeSpinDialog : public dialogs::ThemedEndFreeSpinDialog {
public:
    // Passes 0 as the spin count, because the card below shows just the payout.
    DorezudAzadovEndFreeSpinDialog(MachineBase& machine, std::int64_t payout)
        : ThemedEndFreeSpinDialog(machine, 0, payout) {}

protected:
    DialogCard card(std::int64_t payout) const override {
        // A round without a win gets a plain closing text, so the player doesn't read "YOU HAVE
        // WON 0 COINS".
        if (payout == 0) return {"ui.DialogBg", {{"txt_freespinscompleted", local("FREE SPINS\nCOMPLETED")}}};
        return {"ui.DialogBg",
                {{"txt_you_have_won", local("YOU HAVE WON")},
                 {"txt_payout", std::to_string(payout)},
                 {"txt_coins", local("COINS")}}};
    }
};

}  // namespace machine::theme::dorezudazadov
