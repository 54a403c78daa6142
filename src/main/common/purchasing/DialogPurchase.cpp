/*
 * Runs one purchase on behalf of a dialog: success closes the dialog, and the dialog's end
 * dispatches the cancel signal handed to the purchase.
 */
#include "main/common/purchasing/DialogPurchase.h"

#include "main/Core.h"
#include "main/common/FeatureCommonContext.h"

namespace client::common::purchasing {

void DialogPurchase::setUp() {
    _dialog.signalDestroyed.add(this, [this] { _cancel.dispatch(); });
}

void DialogPurchase::buy(const Sku& goods, const std::string& source, std::int64_t customCoins) {
    // After a success the flag stays set, so later calls do nothing; only a rejection allows
    // another try.
    if (std::exchange(_isBuying, true)) return;
    Core::common->purchaseController.purchase(goods, _cancel, source, customCoins)
        .then(this, [this](bool) { boughtH(); })
        .otherwise(this, [this] { _isBuying = false; });
}

void DialogPurchase::boughtH() {
    _wasBought = true;
    if (!_dialog.isClosed()) _dialog.close();
}

}  // namespace client::common::purchasing
