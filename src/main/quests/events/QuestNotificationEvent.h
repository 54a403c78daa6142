#pragma once
#include "Vocabulary.h"

namespace client::quests::events {

// The badge on the HUD's button of cards.
class QuestNotificationEvent : public Event {
public:
    using Type = EventType<QuestNotificationEvent>;

    static constexpr Type UPDATE{"QuestButtonNotificationEvent_UPDATE"};  // look whether it is due
    static constexpr Type SHOW{"QuestButtonNotificationEvent_SHOW"};
    static constexpr Type HIDE{"QuestButtonNotificationEvent_HIDE"};

    using Event::Event;
};

}  // namespace client::quests::events
