/*
 * Asks the dialog engine for a benefit dialog, so that callers needn't include its class.
 */
#include "main/benefit/BenefitDialogs.h"

#include "main/Core.h"
#include "main/benefit/BenefitDialog.h"
#include "main/ui/dialogs/CHDialogEngine.h"

namespace client::Dialog {

bool isBenefitDialogOpen() {
    return Core::dialogEngine->containsDialog<benefit::BenefitDialog>();
}

}  // namespace client::Dialog
