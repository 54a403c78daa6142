#pragma once
#include "Vocabulary.h"
#include "platform/store/Billing.h"

namespace client::common::purchasing {

// Something that was bought in the store. The game server confirms it, and then it is paid out.
struct ItemBuyerPayoutTxn {
    enum class State {
        PENDING,
        RECORDED,          // paid out; kept for a day, so that the store can't deliver it a second time
        FAILED_IN_SESSION  // the next run tries again
    };

    ItemBuyerPayoutTxn(std::string id, const platform::store::Purchase& purchase, std::string source,
                       const char* type = ANDROID);
    explicit ItemBuyerPayoutTxn(const Value& saved);

    Value getSaveData() const;
    bool isPending() const { return state == State::PENDING; }
    bool canBeSent() const { return (type == ANDROID || type == APPLE) && !inAppPID.empty(); }

    static constexpr const char* ANDROID = "android";
    static constexpr const char* APPLE = "apple";

    const std::string id;  // the store's receipt
    const std::string type;
    const Value buyerData;
    const std::string source;  // who has sold it
    const std::string inAppPID;
    const Milliseconds time;  // on the server's clock
    const std::string appVersion;
    const int machineId;  // to which statistics attribute it, or -1
    const bool isFromCookie = false;
    State state = State::PENDING;
};

using Txn = std::shared_ptr<ItemBuyerPayoutTxn>;

}  // namespace client::common::purchasing
