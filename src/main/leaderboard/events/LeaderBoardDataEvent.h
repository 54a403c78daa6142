#pragma once
#include "main/leaderboard/enums/LeaderBoardTypesEnum.h"

namespace client::leaderboard::events {

// A board that was asked for is in the model.
class LeaderBoardDataEvent : public Event {
public:
    static constexpr EventType<LeaderBoardDataEvent> LEADERS_UPDATED{"LeaderBoardDataEvent_LEADERS_UPDATED"};

    LeaderBoardDataEvent(LeaderBoardTypesEnum type, std::string message)
        : Event(LEADERS_UPDATED), leadersType(type), msg(std::move(message)) {}

    Value fields() const override { return Value::object({{"type", enums::nameOf(leadersType)}, {"message", msg}}); }

    const LeaderBoardTypesEnum leadersType;
    const std::string msg;  // to be shown in place of the rows; mostly empty
};

}  // namespace client::leaderboard::events
