/*
 * Puts the staff's dialogs in line to open. The page of facts asks for a priority turn, the others
 * for the last one.
 */
#include "main/ui/dialogs/debug/StaffDialogs.h"

#include "main/ui/dialogs/debug/DebugInfoDialog.h"
#include "main/ui/dialogs/debug/NumericStepperDialog.h"
#include "main/ui/dialogs/debug/SEODialog.h"

namespace client::Dialog {

void openDebugInfo() {
    open<ui::dialogs::debug::DebugInfoDialog>(Turn::PRIORITY);
}

// Hands back the opened dialog, because its caller has a number to read from it.
Opened<ui::dialogs::debug::NumericStepperDialog> openNumericStepper(std::string message, int number) {
    return open<ui::dialogs::debug::NumericStepperDialog>(Turn::LAST, std::move(message), number);
}

void openTextStyleTestDialog() {
    open<ui::dialogs::debug::SEODialog>(Turn::LAST);
}

}  // namespace client::Dialog
