#pragma once
#include "Vocabulary.h"

namespace client::leaderboard::events {

// How the last period has ended for the player.
class LeaderBoardResultsEvent : public Event {
public:
    using Type = EventType<LeaderBoardResultsEvent>;

    static constexpr Type OPEN_RESULTS_DIALOG{"LeaderBoardResultsEvent_OPEN_RESULTS_DIALOG"};
    static constexpr Type CLAIM_REWARD{"LeaderBoardResultsEvent_CLAIM_REWARD"};

    explicit LeaderBoardResultsEvent(Type type, bool promisedReward = false)
        : Event(type), promisedReward(promisedReward) {}

    Value fields() const override { return Value::object({{"promisedReward", promisedReward}}); }

    const bool promisedReward;  // by the dialog that the player has read
};

}  // namespace client::leaderboard::events
