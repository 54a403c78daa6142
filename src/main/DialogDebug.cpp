/*
 * Opens the debugging dialogs: the info dialog goes over the one on the screen, the other two wait
 * their turn.
 */
#include "main/Dialog.h"
#include "main/ui/dialogs/debug/DebugInfoDialog.h"
#include "main/ui/dialogs/debug/NumericStepperDialog.h"
#include "main/ui/dialogs/debug/SEODialog.h"

namespace client {

void Dialog::openDebugInfo() {
    open<ui::dialogs::debug::DebugInfoDialog>(Turn::PRIORITY);
}

Dialog::Opened<ui::dialogs::debug::NumericStepperDialog> Dialog::openNumericStepper(std::string message, int number) {
    return open<ui::dialogs::debug::NumericStepperDialog>(Turn::LAST, std::move(message), number);
}

// The dialog behind this name is the SEODialog.
void Dialog::openTextStyleTestDialog() {
    open<ui::dialogs::debug::SEODialog>(Turn::LAST);
}

}  // namespace client
