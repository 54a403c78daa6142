/*
 * Carries one sticker order, the id with its count and gems, as a single value to the listeners of
 * CONFIRMED.
 */
#pragma once
#include "Vocabulary.h"

namespace client::shop::events {

// The player buys stickers of one kind for gems.
class PurchaseStickersEvent : public Event {
public:
    static constexpr EventType<PurchaseStickersEvent> CONFIRMED{"PurchaseStickersEvent_CONFIRMED"};

    struct Order {
        std::string stickerId;
        int count = 0;
        int gems = 0;
    };

    // Takes the order by value and moves it in, so a temporary's text is not copied.
    explicit PurchaseStickersEvent(Order placed) : Event(CONFIRMED), order(std::move(placed)) {}

    Value fields() const override {
        return Value::object({{"stickerId", order.stickerId}, {"count", order.count}, {"gems", order.gems}});
    }

    const Order order;
};

}  // namespace client::shop::events
