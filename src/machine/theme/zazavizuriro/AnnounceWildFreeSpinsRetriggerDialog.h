/*
 * Fills the card of a themed retrigger dialog with the added spins, which come back from the base
 * class as an argument of card(), and with a multiplier, which is kept here.
 */
#pragma once
#include "machine/theme/dialogs/ThemedRetriggerDialog.h"

namespace machine::theme::zazavizuriro {

// A poster with the spins that were added, and the multiplier of their wins.
class AnnounceWildFreeSpinsRetriggerDialog : public dialogs::ThemedRetriggerDialog {
public:
    AnnounceWildFreeSpinsRetriggerDialog(MachineBase& machine, int spins, int multiplier)
        : ThemedRetriggerDialog(machine, spins), _multiplier(multiplier) {}

protected:
    // Each text is paired with the name of its place on the poster; 5 spins at a multiplier of 3
    // give "5" and "3x".
    DialogCard card(int spins) const override {
        return {"RetriggerFreeSpinsBg",
                {{"retriggerTitle", local("MORE FREE SPINS")},
                 {"retriggerSpins", std::to_string(spins)},
                 {"retriggerMultiplier", std::to_string(_multiplier) + "x"}}};
    }
    double holdTime() const override { return 4; }
    bool takesTouches() const override { return true; }

private:
    const int _multiplier;
};

}  // namespace machine::theme::zazavizuriro
