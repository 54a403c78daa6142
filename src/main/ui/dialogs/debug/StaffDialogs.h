/*
 * Declares how to open these dialogs; the stepper is only named here, which spares callers its
 * header.
 */
#pragma once
#include "main/Dialog.h"

namespace client::ui::dialogs::debug {
class NumericStepperDialog;
}

namespace client::Dialog {

void openDebugInfo();
Opened<ui::dialogs::debug::NumericStepperDialog> openNumericStepper(std::string message, int number);
void openTextStyleTestDialog();

}  // namespace client::Dialog
