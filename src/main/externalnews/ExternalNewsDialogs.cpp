/*
 * Opens the page whose address the model holds at that moment. It doesn't look at enabled, which
 * is for the caller to check first.
 */
#include "main/externalnews/ExternalNewsDialogs.h"

#include "main/Core.h"
#include "main/externalnews/ExternalNewsDialog.h"
#include "main/externalnews/ExternalNewsModel.h"

namespace client::Dialog {

Opened<externalnews::ExternalNewsDialog> openExternalNewsDialog() {
    const auto& model = Core::injector->getInstance<externalnews::ExternalNewsModel>();
    return open<externalnews::ExternalNewsDialog>(Turn::PRIORITY, model.externalURL);
}

}  // namespace client::Dialog
