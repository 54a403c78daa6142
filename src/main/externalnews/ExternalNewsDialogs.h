/*
 * Declares the one call that opens the server's startup page.
 */
#pragma once
#include "main/Dialog.h"

namespace client::externalnews {
class ExternalNewsDialog;
}

namespace client::Dialog {

Opened<externalnews::ExternalNewsDialog> openExternalNewsDialog();

}  // namespace client::Dialog
