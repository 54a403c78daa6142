#pragma once
#include "Vocabulary.h"

namespace client::quests::events {

// The player has seen what he was paid, and it is his.
class RewardEvent : public Event {
public:
    using Type = EventType<RewardEvent>;

    static constexpr Type QUEST_REWARD_COLLECTED{"QUEST_REWARD_COLLECTED"};

    using Event::Event;
};

}  // namespace client::quests::events
