#pragma once
#include "Vocabulary.h"

namespace client::data {

// The reply to "uData" at the start, for the features to take their keys from.
class UserInfoEvent : public Event {
public:
    static constexpr EventType<UserInfoEvent> PROCESS{"UserInfoEvent_PROCESS"};

    explicit UserInfoEvent(Value reply) : Event(PROCESS), data(std::move(reply)) {}

    Value fields() const override { return Value::object({{"data", data}}); }

    const Value data;
};

}  // namespace client::data
