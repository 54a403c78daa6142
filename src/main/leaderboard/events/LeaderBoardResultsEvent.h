#pragma once
#include "Vocabulary.h"

namespace client::leaderboard::events {

// How the last period has ended for the player.
class LeaderBoardResultsEvent : public Event {
public:
    using Type = EventType<LeaderBoardResultsEvent>;

    static constexpr Type OPEN_RESULTS_DIALOG{"LeaderBoardResultsEvent_OPEN_RESULTS_DIALOG"};
    static constexpr Type CLAIM_REWARD{"LeaderBoardResultsEvent_CLAIM_REWARD"};  // he has read it

    using Event::Event;
};

}  // namespace client::leaderboard::events
