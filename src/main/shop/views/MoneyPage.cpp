#include "main/shop/views/MoneyPage.h"

namespace client::shop::views {

// The store and the purchase's own dialogs tell the player how it went; what he has bought flies to his balances.
void MoneyPage::buy(Sku goods, const std::string& source) {
    _purchases.purchase(std::move(goods), _cancel, source)
        .then(this, [this](bool) { Log::debug(this, "onPurchaseSuccess"); })
        .otherwise(this, [this] { Log::debug(this, "onPurchaseFailed"); });
}

void MoneyPage::destroy() {
    _cancel.dispatch();
}

}  // namespace client::shop::views
