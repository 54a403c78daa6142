#pragma once
#include "main/Dialog.h"

namespace client::common::purchasing::managers::keys {
class KeyPurchaseSuccessDialog;
}

// The dialogs of buying with money.
namespace client::Dialog {

void reportPurchaseDialog();  // to the analytics, with the open machine: before one opens that sells something
void openBuyDisabledDialog();
void openAuthorisationPending();
Opened<common::purchasing::managers::keys::KeyPurchaseSuccessDialog> openKeyPurchaseSuccessDialog(
    std::int64_t keysAmount);

}  // namespace client::Dialog
