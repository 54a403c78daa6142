#pragma once
#include "main/common/errorhandling/ErrorManager.h"
#include "main/common/purchasing/ItemBuyer.h"
#include "main/common/purchasing/PurchaseModel.h"

namespace client::common::purchasing {

// One purchase, from the call that asks for it until it is paid out. It holds itself in the context; a restart drops it
// unsettled. What is paid arrives whether or not anybody waits for it.
class SessionPurchase : public Object {
public:
    SessionPurchase(ItemBuyer& store, const platform::store::Billing& billing, const PurchaseModel& model,
                    ErrorManager& errors, Context& context)
        : _store(store), _billing(billing), _model(model), _errors(errors), _context(context) {}

    Promise<bool> purchase(const Sku& sku, Signal<>& cancel, const std::string& source, std::int64_t customCoins);

private:
    bool isRefused(const StockKeepingUnit& sku) const;
    void listen(const StockKeepingUnit& sku, Signal<>& cancel);
    void progressH();
    void pricesH();
    void reject();
    void uncaughtErrorH();
    void finish();

    ItemBuyer& _store;
    const platform::store::Billing& _billing;
    const PurchaseModel& _model;
    ErrorManager& _errors;
    Context& _context;
    const Deferred<bool> _result;
    platform::Timer _startTimer;
    bool _isUnderWay = false;
    bool _isBought = false;
    bool _isPaidOut = false;
    bool _isConsumed = false;
};

}  // namespace client::common::purchasing
