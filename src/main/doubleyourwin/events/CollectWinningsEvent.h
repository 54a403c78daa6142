#pragma once
#include "Vocabulary.h"

namespace client::doubleyourwin::events {

// The player leaves the table with his winnings.
class CollectWinningsEvent : public Event {
public:
    static constexpr EventType<CollectWinningsEvent> COLLECT{"CollectWinningsEvent_COLLECT"};

    explicit CollectWinningsEvent(std::int64_t collected) : Event(COLLECT), winnings(collected) {}

    Value fields() const override { return Value::object({{"winnings", winnings}}); }

    const std::int64_t winnings;
};

}  // namespace client::doubleyourwin::events
