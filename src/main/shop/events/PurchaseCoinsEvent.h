/*
 * Carries the chosen coin pack whole, while fields() tells only its amount and price.
 */
#pragma once
#include "main/shop/vos/TabPageVOCoins.h"

namespace client::shop::events {

// The player buys coins for gems.
class PurchaseCoinsEvent : public Event {
public:
    static constexpr EventType<PurchaseCoinsEvent> CONFIRM{"CoinsBuyEvent_CONFIRM"};

    explicit PurchaseCoinsEvent(const TabPageVOCoins& pack) : Event(CONFIRM), vo(pack) {}

    Value fields() const override { return Value::object({{"amount", vo.amount}, {"price", vo.price}}); }

    // A copy, so the pack stays the same when the model's list is replaced.
    const TabPageVOCoins vo;
};

}  // namespace client::shop::events
