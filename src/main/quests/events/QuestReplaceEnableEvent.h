#pragma once
#include "Vocabulary.h"

namespace client::quests::events {

// Whether the player may replace a card has changed.
class QuestReplaceEnableEvent : public Event {
public:
    static constexpr EventType<QuestReplaceEnableEvent> UPDATE{"QuestReplaceEnableEvent_UPDATE"};

    explicit QuestReplaceEnableEvent(bool isEnabled) : Event(UPDATE), enabled(isEnabled) {}

    Value fields() const override { return Value::object({{"enabled", enabled}}); }

    const bool enabled;
};

}  // namespace client::quests::events
