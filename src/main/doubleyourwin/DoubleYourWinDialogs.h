/*
 * Declares how to open the card table; the view and its data are only forward declared, so callers
 * include the VM's header themselves.
 */
#pragma once
#include "main/Dialog.h"

// clang-format off
namespace client::doubleyourwin::models { struct DoubleYourWinDialogVM; }
namespace client::doubleyourwin::views { class DoubleYourWinDialog; }
// clang-format on

namespace client::Dialog {

Opened<doubleyourwin::views::DoubleYourWinDialog> openDoubleYourWinDialog(
    doubleyourwin::models::DoubleYourWinDialogVM vm);

}  // namespace client::Dialog
