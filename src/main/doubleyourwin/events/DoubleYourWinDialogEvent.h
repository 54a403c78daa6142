#pragma once
#include "Vocabulary.h"

namespace client::doubleyourwin::events {

// The gamble is to open, is over, or has been closed on the server too.
class DoubleYourWinDialogEvent : public Event {
public:
    using Type = EventType<DoubleYourWinDialogEvent>;
    static constexpr Type OPEN{"DoubleYourWinDialogEvent_OPEN"};
    static constexpr Type CLOSE{"DoubleYourWinDialogEvent_CLOSE"};
    static constexpr Type CLOSED{"DoubleYourWinDialogEvent_CLOSED"};

    explicit DoubleYourWinDialogEvent(Type type, std::int64_t collected = 0) : Event(type), collectAmount(collected) {}

    Value fields() const override { return Value::object({{"collectAmount", collectAmount}}); }

    const std::int64_t collectAmount;
};

}  // namespace client::doubleyourwin::events
