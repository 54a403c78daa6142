#pragma once
#include "main/quests/vos/QuestVO.h"

namespace client::quests::events {

// The steps by which a card gives way to another.
class QuestReplaceEvent : public Event {
public:
    using Type = EventType<QuestReplaceEvent>;

    static constexpr Type REPLACE{"QuestReplaceEvent_REPLACE"};
    static constexpr Type REPLACE_CONFIRMED{"QuestReplaceEvent_REPLACE_CONFIRMED"};
    static constexpr Type REPLACE_COMPLETE{"QuestReplaceEvent_REPLACE_COMPLETE"};  // with the new "userQuestData"

    QuestReplaceEvent(Type type, Quest card) : Event(type), questVO(std::move(card)) {}
    explicit QuestReplaceEvent(Value reply) : Event(REPLACE_COMPLETE), userQuestData(std::move(reply)) {}

    Value fields() const override { return Value::object({{"questId", questVO ? questVO->id : -1}}); }

    const Quest questVO;  // null once it is replaced
    const Value userQuestData;
};

}  // namespace client::quests::events
