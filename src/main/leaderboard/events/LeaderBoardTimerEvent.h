#pragma once
#include "Vocabulary.h"
#include "zel/rigwork/extensions/eventdispatching/IMuteableEvent.h"

namespace client::leaderboard::events {

// The countdown to the end of the tournament's period.
class LeaderBoardTimerEvent : public Event, public zel::rigwork::extensions::eventdispatching::IMuteableEvent {
public:
    using Type = EventType<LeaderBoardTimerEvent>;

    static constexpr Type START_TRACKING{"LeaderBoardTimerEvent_START_TRACKING"};
    static constexpr Type UPDATE{"LeaderBoardTimerEvent_UPDATE"};                  // each second
    static constexpr Type TIMER_COMPLETE{"LeaderBoardTimerEvent_TIMER_COMPLETE"};  // the period is over

    explicit LeaderBoardTimerEvent(Type type, std::int64_t seconds = 0) : Event(type), secsRemaining(seconds) {}

    bool isMuted() const override { return true; }

    const std::int64_t secsRemaining;  // below 0 once it is over
};

}  // namespace client::leaderboard::events
