#pragma once
#include "Vocabulary.h"

namespace client::common::purchasing::events {

// The game server has confirmed something that was bought in the store.
class PurchaseEvent : public Event {
public:
    static constexpr EventType<PurchaseEvent> PROCESS{"PurchaseEvent_PROCESS"};  // it is paid out now
    static constexpr EventType<PurchaseEvent> COMPLETE{"PurchaseEvent_Complete"};

    PurchaseEvent(EventType<PurchaseEvent> type, Value reply) : Event(type), response(std::move(reply)) {}

    Value fields() const override { return Value::object({{"response", response}}); }

    const Value response;  // of the game server, to the receipt
};

}  // namespace client::common::purchasing::events
