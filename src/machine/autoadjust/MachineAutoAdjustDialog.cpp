/*
 * Lays out the question with its two buttons, one that closes the dialog and one that reports
 * consent through autoAdjustTrigger.
 */
#include "machine/autoadjust/MachineAutoAdjustDialog.h"

namespace machine::autoadjust {

void MachineAutoAdjustDialog::initialise() {
    enableDefaultClose();
    const auto cancel = button(local("CANCEL"), closing(), {.mode = DefaultButtonModes::STANDARD});
    // Does not close the dialog; the mediator does so once the bet is lowered.
    const auto adjust = button(local("AUTO ADJUST BET"), [this] { autoAdjustTrigger.dispatch(); },
                               {.mode = DefaultButtonModes::SOCIAL});
    initialiseChrome(
        column(20, {text(local("Your balance is too low\n for this bet."), 20), row(20, {cancel, adjust})}),
        {.emblem = "Coins"});
}

}  // namespace machine::autoadjust
