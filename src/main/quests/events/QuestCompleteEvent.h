#pragma once
#include "Vocabulary.h"

namespace client::quests::events {

// The server has paid for a full card.
class QuestCompleteEvent : public Event {
public:
    using Type = EventType<QuestCompleteEvent>;

    static constexpr Type COMPLETE{"QuestCompleteEvent_COMPLETE"};
    static constexpr Type CREATE_LOOT{"QuestCompleteEvent_CREATE_LOOT"};  // its effect has played

    using Event::Event;
};

}  // namespace client::quests::events
