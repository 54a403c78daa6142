/*
 * Supplies the wording and picture names for three free-spin dialogs: the award, the retrigger
 * banner and the final payout. Each class overrides just card(), which turns a number into a
 * DialogCard, while the themed base classes do the rest. The three cards share the picture
 * "PopUpBgnd".
 */
#pragma once
#include "machine/theme/dialogs/ThemedEndFreeSpinDialog.h"
#include "machine/theme/dialogs/ThemedFreeSpinsDialog.h"
#include "machine/theme/dialogs/ThemedRetriggerDialog.h"

// The title cards of the picture palace's free spins.
namespace machine::theme::dizizizorod {

class DiziZizorodFreeSpinsDialog : public dialogs::ThemedFreeSpinsDialog {
public:
    using ThemedFreeSpinsDialog::ThemedFreeSpinsDialog;

protected:
    DialogCard card(int spins) const override {
        return {"PopUpBgnd",
                {{"above", local("YOU HAVE WON")}, {"count", std::to_string(spins)}, {"below", local("FREE SPINS")}},
                {{"BtnStart", {"mainLabel", local("START")}}}};
    }
};

class DiziZizorodFreeSpinsRetriggerDialog : public dialogs::ThemedRetriggerDialog {
public:
    using ThemedRetriggerDialog::ThemedRetriggerDialog;

protected:
    // Takes the newly won spins, not the round's total, and lists no button, as the banner leaves
    // by itself.
    DialogCard card(int spins) const override {
        return {"PopUpBgnd",
                {{"above", local("RETRIGGERED!")},
                 {"count", std::to_string(spins)},
                 {"added", local("MORE FREE SPINS ADDED"), 400}}};
    }
};

class DiziZizorodEndFreeSpinDialog : public dialogs::ThemedEndFreeSpinDialog {
public:
    using ThemedEndFreeSpinDialog::ThemedEndFreeSpinDialog;

protected:
    // The inherited constructor also takes the free spin count, but the card is made from the
    // payout alone.
    DialogCard card(std::int64_t payout) const override {
        return {"PopUpBgnd",
                {{"congratulations", local("CONGRATULATIONS YOU HAVE WON"), 350},
                 {"payout", std::to_string(payout)},
                 {"below", local("COINS")}},
                {okButton()}};
    }
};

}  // namespace machine::theme::dizizizorod
