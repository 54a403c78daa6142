#pragma once
#include "main/common/purchasing/StockKeepingUnit.h"
#include "platform/Loop.h"
#include "platform/store/Billing.h"

namespace client::common::purchasing {

// What each product costs in the player's own money, as the store writes it. A price that the store has not told in
// this run is that of the last one, or else the one in dollars.
class LocalizeComponent : public Object {
public:
    explicit LocalizeComponent(platform::store::Billing& billing);

    void registerPrices(const Skus& pricePoints);
    void loadPriceList();  // of all products whose price this run does not know
    std::string getFormattedPrice(const StockKeepingUnit& sku);
    bool isLocalised(const StockKeepingUnit& sku) const;  // the store has told its price in this run
    bool allLoadedPricesLocalised() const;

    // While somebody buys, nothing is asked.
    void setPaused(bool paused) { _isPaused = paused; }

    Signal<> signalEmtpyPriceList;  // nothing is left to ask
    Signal<> signalRetriesFail;     // the store does not answer

private:
    struct PriceItem {
        StockKeepingUnit::Priority priority;
        bool mayAsk = true;
        std::string price;  // of this run
    };

    void resumeBatching();
    void productsH(const std::vector<platform::store::Product>& products);
    void retryH();
    void reportUnpriced(const StockKeepingUnit& sku);

    platform::store::Billing& _billing;
    const std::shared_ptr<CookieData> _stored;
    Value _known = Value::object();  // the last price of each product, over all runs
    std::map<std::string, PriceItem, std::less<>> _items;
    platform::Timer _retryTimer;
    int _failures = -1;
    bool _isPaused = false;
    bool _wasAsked = false;    // the store, in this run
    bool _isReported = false;  // a product without a price, since the last registration
};

}  // namespace client::common::purchasing
