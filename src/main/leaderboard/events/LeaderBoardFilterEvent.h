#pragma once
#include "main/leaderboard/enums/LeaderBoardTypesEnum.h"

namespace client::leaderboard::events {

// The player wants to see a board. LeaderBoardDataEvent tells that it has come.
class LeaderBoardFilterEvent : public Event {
public:
    static constexpr EventType<LeaderBoardFilterEvent> LEADERS_FILTER_CHANGED{
        "LeaderBoardEvent_LEADERS_FILTER_CHANGED"};

    explicit LeaderBoardFilterEvent(LeaderBoardTypesEnum type) : Event(LEADERS_FILTER_CHANGED), leaderBoardType(type) {}

    Value fields() const override { return Value::object({{"type", enums::nameOf(leaderBoardType)}}); }

    const LeaderBoardTypesEnum leaderBoardType;
};

}  // namespace client::leaderboard::events
