/*
 * Joins the store, the price list and the payout queue across log-ins. Work on prices and pending
 * payouts begins once both the app and the store are ready, in whichever order that happens. A
 * soft reset takes back the app's readiness but keeps the store's, since the store is set up once
 * per run.
 */
#include "main/common/purchasing/ItemBuyer.h"

#include "main/Core.h"
#include "main/analytics/AnalyticsManager.h"
#include "main/app/events/AppEvent.h"
#include "main/data/PlayerData.h"
#include "main/data/UserManager.h"

namespace client::common::purchasing {

ItemBuyer::ItemBuyer(platform::store::Billing& billing, EventDispatcher& eventBus)
    : _billing(billing), _prices(create<LocalizeComponent>(billing)) {
    eventBus.add(app::events::AppEvent::SOFT_RESET, this, [this] {
        _isAppReady = false;
        _purchases = 0;
        _failureTimer.stop();
        _prices->setPaused(false);
        _payouts->restartH();
    });
    listenToStore();
}

void ItemBuyer::start(const Skus& pricePoints) {
    _prices->registerPrices(pricePoints);
    _isAppReady = true;
    if (std::exchange(_isSetUp, true)) {
        _billing.findOwned();  // the store's answer to a purchase may have been lost with the connection
    } else {
        _billing.setUpStore(Core::serverPath);
    }
    readinessH();
}

void ItemBuyer::readinessH() {
    // Called from start and from the store's answers; whichever side comes second gets past this
    // line.
    if (!_isAppReady || !_isStoreReady) return;
    _prices->loadPriceList();
    _payouts->sendNextPendingTxn();
}

void ItemBuyer::buyItem(const StockKeepingUnit& sku, const std::string& source, std::int64_t customCoins) {
    _source = source;
    // The sale's details are noted before the store is asked, so they are there when its answer
    // comes.
    _metaData.add(sku, getFormattedPrice(sku), source, customCoins);
    _payouts->showStatusDialog();
    const bool isFirst = !Core::userManager->currentPlayer()->isPayingUser();
    Core::analyticsManager->logEvent("iap_entry",
                                     Value::object({{"iap_id", sku.rawInAppPriceID}, {"is_ftb", isFirst}}));
    startPurchase(sku.rawInAppPriceID);
}

void ItemBuyer::beginPurchase() {
    ++_purchases;
    _prices->setPaused(true);
}

void ItemBuyer::endPurchase() {
    // A soft reset sets the count to 0, so a purchase that ends afterwards would otherwise bring
    // it to -1.
    _purchases = std::max(_purchases - 1, 0);
    _prices->setPaused(sessionPurchaseInProgress());
}

}  // namespace client::common::purchasing
