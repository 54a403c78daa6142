#pragma once
#include "Vocabulary.h"

namespace client::quests::events {

// The player has seen what he was paid, and it is his.
class RewardEvent : public Event {
public:
    using Type = EventType<RewardEvent>;

    static constexpr Type QUEST_REWARD_COLLECTED{"QUEST_REWARD_COLLECTED"};
    static constexpr Type TOURNAMENT_REWARD_COLLECTED{"TOURNAMENT_REWARD_COLLECTED"};
    static constexpr Type PRIZE_POOL_REWARD_COLLECTED{"PRIZE_POOL_REWARD_COLLECTED"};

    using Event::Event;
};

}  // namespace client::quests::events
