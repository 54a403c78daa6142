#pragma once
#include "Vocabulary.h"

namespace client::common::purchasing::events {

// Something bought in the store has been paid out.
class PurchaseEvent : public Event {
public:
    static constexpr EventType<PurchaseEvent> COMPLETE{"PurchaseEvent_Complete"};

    PurchaseEvent(EventType<PurchaseEvent> type, Value reply) : Event(type), response(std::move(reply)) {}

    Value fields() const override { return Value::object({{"response", response}}); }

    const Value response;  // of the game server, to the receipt
};

}  // namespace client::common::purchasing::events
