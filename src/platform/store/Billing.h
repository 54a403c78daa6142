#pragma once
#include <string>
#include <vector>

#include "base/Object.h"
#include "base/Signal.h"

namespace platform::store {

// What the store knows of something bought.
struct Purchase {
    enum class State {
        PURCHASING,  // a later notice follows
        DEFERRED,    // it waits for somebody's consent, perhaps for days
        PURCHASED,
        FAILED,
        REFUNDED,
        RESTORED,
        REMOVED,
        CANCELLED,
        NOT_ALLOWED
    };

    State state = State::PURCHASED;
    std::string productId;
    std::string transactionId;
    std::string receipt;  // its order id; a test purchase may have none
    std::string data;     // as the store has signed it
    std::string signature;
    std::string developerPayload;
    std::string localeId;  // of the price, where the store tells it
    std::string error;
};
using Purchases = std::vector<Purchase>;

struct Product {
    std::string id;
    std::string title;
    std::string price;  // in the player's money, ready to be shown
};

// The in-app billing service of this device. As it stands here it is a device without any. Whatever the store or the
// player decides is told after the call has returned.
class Billing : public base::Object {
public:
    enum class Availability { UNKNOWN, NOT_AVAILABLE, UPGRADE_REQUIRED, AVAILABLE };

    virtual bool isSupported() const { return false; }
    virtual bool isAppStore() const { return false; }  // whose receipts hold all that the server checks
    virtual bool canMakePayments() const { return false; }
    virtual Availability availability() const { return Availability::NOT_AVAILABLE; }  // known once it is set up

    virtual void setUpStore(const std::string& /*address*/) {}  // ends with signalSetUp
    virtual void findProducts(const std::vector<std::string>& /*ids*/) {}
    virtual void findOwned() {}  // what is paid and not consumed
    // The store signs the developer payload with the order. False: its sheet can't be shown, and nothing will be told.
    virtual bool buy(const std::string& /*productId*/, const std::string& /*developerPayload*/) { return false; }
    virtual void finish(const Purchase& /*purchase*/) {}
    virtual void consume(const Purchase& /*purchase*/) {}  // from then on it can be bought again

    base::Signal<bool> signalSetUp;
    base::Signal<const std::vector<Product>&> signalProducts;
    base::Signal<> signalProductsFailed;
    base::Signal<const Purchases&> signalOwned;
    base::Signal<> signalOwnedFailed;
    base::Signal<const Purchases&> signalUpdated;           // what became of purchases
    base::Signal<const std::string&> signalPurchaseFailed;  // with the code of the billing library
    base::Signal<const Purchase&, bool> signalFinished;     // whether it worked, here and below
    base::Signal<const Purchase&, bool> signalConsumed;
};

}  // namespace platform::store
