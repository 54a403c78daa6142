#pragma once
#include "main/quests/vos/QuestVO.h"

namespace client::quests::events {

// The steps by which a card gives way to another.
class QuestReplaceEvent : public Event {
public:
    using Type = EventType<QuestReplaceEvent>;

    static constexpr Type REPLACE{"QuestReplaceEvent_REPLACE"};
    static constexpr Type REPLACE_CONFIRMED{"QuestReplaceEvent_REPLACE_CONFIRMED"};

    QuestReplaceEvent(Type type, Quest card) : Event(type), questVO(std::move(card)) {}

    Value fields() const override { return Value::object({{"questId", questVO->id}}); }

    const Quest questVO;
};

}  // namespace client::quests::events
