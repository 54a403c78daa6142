/*
 * Fills in the three cards of a free spin round: award, retrigger and end. Each class inherits its
 * behaviour and constructors from a themed dialog and overrides card(), which names the artwork
 * and supplies its texts and buttons. The keys have to match the names inside that artwork.
 */
#pragma once
#include "machine/theme/dialogs/ThemedEndFreeSpinDialog.h"
#include "machine/theme/dialogs/ThemedFreeSpinsDialog.h"
#include "machine/theme/dialogs/ThemedRetriggerDialog.h"
#include "main/Core.h"

// The cards of the pirates' free spins.
namespace machine::theme::pirates {

class AnnouncePirateFreeSpinsDialog : public dialogs::ThemedFreeSpinsDialog {
public:
    using ThemedFreeSpinsDialog::ThemedFreeSpinsDialog;

protected:
    DialogCard card(int spins) const override {
        return {"EnterFreeSpins",
                {{"count", std::to_string(spins)}, {"freeSpins", local("FREE SPINS")}},
                {{"BtnTapToStart", {"mainLabel", local("START")}}}};
    }
};

class AnnouncePirateFreeSpinsRetriggerDialog : public dialogs::ThemedRetriggerDialog {
public:
    using ThemedRetriggerDialog::ThemedRetriggerDialog;

protected:
    DialogCard card(int spins) const override {
        // With 5 spins, the untranslated card reads "RETRIGGER!" and below it "5 MORE SPINS
        // ADDED".
        const std::string added = Core::localString->loadNumber("{number} MORE SPINS ADDED", spins, false);
        return {"RetriggerFreeSpinsBg", {{"retrigger", local("RETRIGGER!") + "\n" + added}}};
    }
    // This card lists no button, unlike the other two.
    bool takesTouches() const override { return true; }
};

class PiratesEndFreeSpinDialog : public dialogs::ThemedEndFreeSpinDialog {
public:
    using ThemedEndFreeSpinDialog::ThemedEndFreeSpinDialog;

protected:
    DialogCard card(std::int64_t payout) const override {
        // The payout is written as plain digits, so 12500 appears without a separator.
        return {"WonEndFreeSpins",
                {{"won", local("YOU HAVE WON")}, {"payout", std::to_string(payout)}, {"coins", local("COINS")}},
                {okButton()}};
    }
};

}  // namespace machine::theme::pirates
