#pragma once
#include "Vocabulary.h"

namespace client::quests::events {

// The list of quest cards is to be brought up to date, or has been.
class QuestEvent : public Event {
public:
    using Type = EventType<QuestEvent>;

    static constexpr Type UPDATE{"QuestEvent_UPDATE"};              // ask the server; some cards may have run out
    static constexpr Type UPDATE_MODEL{"QuestEvent_UPDATE_MODEL"};  // with its "userQuestData"
    static constexpr Type IS_UPDATED{"QuestEvent_IS_UPDATED"};
    static constexpr Type START_TRACKING_EXPIRY{"QuestEvent_START_TRACKING_EXPIRY"};
    static constexpr Type STOP_TRACKING_EXPIRY{"QuestEvent_STOP_TRACKING_EXPIRY"};

    explicit QuestEvent(Type type, Value userQuestData = {})
        : Event(type), activeQuestRequestObjects(std::move(userQuestData)) {}
    QuestEvent(Type type, std::vector<int> cards) : Event(type), expiredQuests(std::move(cards)) {}

    Value fields() const override { return Value::object({{"activeQuestRequestObjects", activeQuestRequestObjects}}); }

    const Value activeQuestRequestObjects;
    const std::vector<int> expiredQuests;  // ids
};

}  // namespace client::quests::events
