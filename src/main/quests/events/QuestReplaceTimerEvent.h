#pragma once
#include "Vocabulary.h"

namespace client::quests::events {

// The wait for the next replacement of a card starts to count.
class QuestReplaceTimerEvent : public Event {
public:
    static constexpr EventType<QuestReplaceTimerEvent> START{"QuestReplaceTimerEvent_START"};

    QuestReplaceTimerEvent() : Event(START) {}
};

}  // namespace client::quests::events
