#pragma once
#include "Vocabulary.h"

namespace client::common::spins {

// The whole reply to a spin, after the machine has taken its result: each feature takes its share.
class SpinRequestEvent : public Event {
public:
    static constexpr EventType<SpinRequestEvent> RETURNED{"SpinRequestEvent_RETURNED"};

    explicit SpinRequestEvent(Value reply) : Event(RETURNED), result(std::move(reply)) {}

    Value fields() const override { return Value::object({{"result", result}}); }

    const Value result;
};

}  // namespace client::common::spins

using client::common::spins::SpinRequestEvent;
