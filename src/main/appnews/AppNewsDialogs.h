/*
 * Lets callers open the news dialog with no more than a forward declaration of its class.
 */
#pragma once
#include "main/Dialog.h"

namespace client::appnews {
class AppNewsDialog;
}

namespace client::Dialog {

Opened<appnews::AppNewsDialog> openAppNewsDialog();

}  // namespace client::Dialog
