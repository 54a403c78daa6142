#pragma once
#include "Vocabulary.h"

namespace client::quests::events {

// What the player looks at: one card, or the list of all.
class QuestViewEvent : public Event {
public:
    using Type = EventType<QuestViewEvent>;

    static constexpr Type VIEW{"QuestEvent_VIEW"};
    static constexpr Type QUEST_VIEW_DIALOG_CLOSED{"QuestEvent_QUEST_VIEW_DIALOG_CLOSED"};

    explicit QuestViewEvent(Type type, int card = -1) : Event(type), id(card) {}

    Value fields() const override { return Value::object({{"id", id}}); }

    const int id;  // of the card; only with VIEW
};

}  // namespace client::quests::events
