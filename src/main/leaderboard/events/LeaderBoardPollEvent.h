#pragma once
#include "Vocabulary.h"

namespace client::leaderboard::events {

// The server is asked how the tournament stands, where it would not tell by itself.
class LeaderBoardPollEvent : public Event {
public:
    using Type = EventType<LeaderBoardPollEvent>;

    static constexpr Type START_POLL{"LeaderBoardDataEvent_START_POLL"};
    static constexpr Type COMPLETE{"LeaderBoardDataEvent_COMPLETE"};  // rank and result are up to date

    explicit LeaderBoardPollEvent(Type type, Seconds delay = 0s) : Event(type), delay(delay) {}

    Value fields() const override { return Value::object({{"seconds", delay.count()}}); }

    const Seconds delay;  // until it is asked
};

}  // namespace client::leaderboard::events
