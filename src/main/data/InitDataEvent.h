#pragma once
#include "Vocabulary.h"

namespace client::data {

// The reply to "getInitData", for the features to take their keys from. The player's data are in place.
class InitDataEvent : public Event {
public:
    static constexpr EventType<InitDataEvent> PROCESS{"InitDataEvent_PROCESS"};

    explicit InitDataEvent(Value reply) : Event(PROCESS), data(std::move(reply)) {}

    Value fields() const override { return Value::object({{"data", data}}); }

    const Value data;
};

}  // namespace client::data
