#pragma once
#include "Vocabulary.h"

namespace client::leaderboard::events {

// A spin has won so much that it scores in the tournament.
class LeaderBoardPointsEvent : public Event {
public:
    static constexpr EventType<LeaderBoardPointsEvent> WON{"LeaderBoardPointsEvent_WON"};

    explicit LeaderBoardPointsEvent(std::int64_t won) : Event(WON), points(won) {}

    Value fields() const override { return Value::object({{"points", points}}); }

    const std::int64_t points;
};

}  // namespace client::leaderboard::events
