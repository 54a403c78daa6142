#pragma once
#include "Vocabulary.h"

namespace client::leaderboard::events {

// What features wish of the tournament's dialog, and what they hear of it.
class LeaderDialogEvent : public Event {
public:
    using Type = EventType<LeaderDialogEvent>;

    static constexpr Type OPEN{"LeaderDialogEvent_OPEN"};  // or show the page in the one that is open
    static constexpr Type OPENED{"LeaderDialogEvent_OPENED"};
    static constexpr Type CLOSE{"LeaderDialogEvent_CLOSE"};
    static constexpr Type CLOSED{"LeaderDialogEvent_CLOSED"};

    explicit LeaderDialogEvent(Type type, std::string_view page = {}, std::string_view from = {})
        : Event(type), tabPageID(page), location(from) {}

    Value fields() const override { return Value::object({{"tabPageID", tabPageID}, {"location", location}}); }

    const std::string tabPageID;
    const std::string location;  // for the records: "lobby", "machine", or empty
};

}  // namespace client::leaderboard::events
