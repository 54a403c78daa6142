/*
 * Opens the card table with Turn::PRIORITY and hands the caller the Opened handle that open()
 * returns.
 */
#include "main/doubleyourwin/DoubleYourWinDialogs.h"

#include "main/doubleyourwin/views/DoubleYourWinDialog.h"

namespace client::Dialog {

Opened<doubleyourwin::views::DoubleYourWinDialog> openDoubleYourWinDialog(
    doubleyourwin::models::DoubleYourWinDialogVM vm) {
    return open<doubleyourwin::views::DoubleYourWinDialog>(Turn::PRIORITY, vm);
}

}  // namespace client::Dialog
