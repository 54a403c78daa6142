#pragma once
#include "Vocabulary.h"

namespace client::piggybank {

// A piggy bank has changed. The model holds it as it is now.
class PBAccountEvent : public Event {
public:
    using Type = EventType<PBAccountEvent>;

    static constexpr Type UPDATED{"PBAccountEvent_UPDATED"};  // its coins, its tier or its state
    static constexpr Type COOL_DOWN_END{"PBAccountEvent_COOL_DOWN_OVER"};

    using Event::Event;
};

// The player has paid for the coins in his bank.
class PBSessionPurchaseEvent : public Event {
public:
    static constexpr EventType<PBSessionPurchaseEvent> SUCCESS{"PBSessionPurchaseEvent_SUCCESS"};

    explicit PBSessionPurchaseEvent(std::int64_t coins) : Event(SUCCESS), addedPbSpinsCoins(coins) {}

    Value fields() const override { return Value::object({{"addedPbSpinsCoins", addedPbSpinsCoins}}); }

    const std::int64_t addedPbSpinsCoins;
};

}  // namespace client::piggybank
