#pragma once
#include "main/leaderboard/vos/LeaderBoardItemVO.h"

namespace client::leaderboard::events {

// The player wants to know more of somebody on the board.
class LeaderBoardProfileOtherDialogEvent : public Event {
public:
    static constexpr EventType<LeaderBoardProfileOtherDialogEvent> OPEN{"LeaderBoardProfileOtherDialogEvent_OPEN"};

    explicit LeaderBoardProfileOtherDialogEvent(LeaderBoardItemVO row) : Event(OPEN), lbProfileVO(std::move(row)) {}

    Value fields() const override { return Value::object({{"uid", lbProfileVO.uid}}); }

    const LeaderBoardItemVO lbProfileVO;
};

}  // namespace client::leaderboard::events
