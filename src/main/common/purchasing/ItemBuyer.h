#pragma once
#include "main/common/purchasing/LocalizeComponent.h"
#include "main/common/purchasing/PayoutComponent.h"

namespace client::common::purchasing {

// The store, as the game sees it: it sells a package, hands what was paid for to the queue that pays it out, and knows
// the prices. It lives as long as the program. Features buy through IPurchaseController.
class ItemBuyer : public Object {
public:
    ItemBuyer(platform::store::Billing& billing, EventDispatcher& eventBus);

    // At every log-in, once all goods are registered.
    void start(const Skus& pricePoints);

    bool isBuyingEnabled() const { return _billing.isSupported() && _billing.canMakePayments(); }
    std::string getFormattedPrice(const StockKeepingUnit& sku) const { return _prices->getFormattedPrice(sku); }
    void buyItem(const StockKeepingUnit& sku, const std::string& source, std::int64_t customCoins = 0);

    bool sessionPurchaseInProgress() const { return _purchases > 0; }
    void beginPurchase();
    void endPurchase();

    PayoutComponent& payoutComponent() const { return *_payouts; }
    LocalizeComponent& localiseComponent() const { return *_prices; }
    PurchaseMetaDataComponent& metaDataComponent() { return _metaData; }

    Signal<const ItemBuyerPayoutTxn&> signalPurchaseSuccess;  // it is paid, and will be paid out
    Signal<> signalPurchaseError;                             // the player has been told
    Signal<> signalPurchaseCancelled;
    Signal<> signalPurchaseConsumed;  // the store is done with it, or will be by its next start

private:
    using Purchase = platform::store::Purchase;
    using Purchases = platform::store::Purchases;

    void readinessH();

    // What the store tells: ItemBuyerBilling.cpp
    void listenToStore();
    void startPurchase(const std::string& productId);
    void ownedH(const Purchases& owned);
    void storeReadyH();
    void updatedH(const Purchases& purchases);
    void purchaseFailedH(const std::string& code);
    void takeOver(const Purchases& paid);
    void finishedH(const Purchase& purchase, bool isSuccess);
    void consumedH(const Purchase& purchase, bool isSuccess);
    void transactionCompleteH(const ItemBuyerPayoutTxn& txn);
    void cancelPurchase();
    void failPurchase(const std::string& message);
    void failPurchaseSoon(const std::string& message);

    platform::store::Billing& _billing;
    PurchaseMetaDataComponent _metaData{_billing};
    const std::shared_ptr<PayoutComponent> _payouts = create<PayoutComponent>(_metaData);
    const std::shared_ptr<LocalizeComponent> _prices;
    std::string _source;  // of the last purchase in this run
    Purchases _unconsumed;
    platform::Timer _failureTimer;
    platform::Timer _ownedTimer;
    int _purchases = 0;
    bool _isSetUp = false;
    bool _isStoreReady = false;
    bool _isAppReady = false;
};

}  // namespace client::common::purchasing

using client::common::purchasing::ItemBuyer;
