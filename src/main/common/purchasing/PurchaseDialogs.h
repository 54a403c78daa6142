#pragma once
#include "main/Dialog.h"

namespace client::common::purchasing::managers {
struct DelayedGoods;
namespace keys {
class KeyPurchaseSuccessDialog;
}
}  // namespace client::common::purchasing::managers

// The dialogs of buying with money.
namespace client::Dialog {

void reportPurchaseDialog();  // to the analytics, with the machine opened last: before one opens that sells something
void openBuyDisabledDialog();
void openAuthorisationPending();
Opened<common::purchasing::managers::keys::KeyPurchaseSuccessDialog> openKeyPurchaseSuccessDialog(
    std::int64_t keysAmount);
// Tells of a purchase that took its time; `collect` is given the place on the screen from where its goods come.
void openDelayedGoods(const common::purchasing::managers::DelayedGoods& goods, std::int64_t amount,
                      Milliseconds transactionTimeMs, std::function<void(Point from)> collect);

}  // namespace client::Dialog
