#pragma once
#include "Vocabulary.h"

namespace client::net {

// A reply of the game server, for features that find their news in any of them.
class ServerDataEvent : public Event {
public:
    static constexpr EventType<ServerDataEvent> RETURNED{"ServerDataEvent_RETURNED"};

    ServerDataEvent(EventType<ServerDataEvent> type, Value reply) : Event(type), data(std::move(reply)) {}

    Value fields() const override { return Value::object({{"data", data}}); }

    const Value data;
};

}  // namespace client::net
