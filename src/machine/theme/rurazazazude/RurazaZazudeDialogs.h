#pragma once
#include "machine/theme/dialogs/ThemedEndFreeSpinDialog.h"
#include "machine/theme/dialogs/ThemedFreeSpinsDialog.h"

// The boards that the crew holds up for the pool deck's free spins.
namespace machine::theme::rurazazazude {

// For the first award and for further ones.
class AnnounceDovaduFreeSpinsDialog : public dialogs::ThemedFreeSpinsDialog {
public:
    using ThemedFreeSpinsDialog::ThemedFreeSpinsDialog;

protected:
    DialogCard card(int spins) const override {
        return {"ui.DialogBg",
                {{"count", std::to_string(spins)}, {"below", local("FREE SPINS AWARDED")}},
                {{"ui.buttonBg", {"mainLabel", local("START")}}}};
    }
};

class DovaduEndFreeSpinDialog : public dialogs::ThemedEndFreeSpinDialog {
public:
    using ThemedEndFreeSpinDialog::ThemedEndFreeSpinDialog;

protected:
    DialogCard card(std::int64_t payout) const override {
        if (payout <= 0) return {"ui.DialogBg", {{"complete", local("FREE SPINS COMPLETE"), 330}}};
        return {"ui.DialogBg",
                {{"above", local("YOU HAVE WON")}, {"payout", std::to_string(payout)}, {"below", local("COINS")}}};
    }
};

}  // namespace machine::theme::rurazazazude
