#pragma once
#include "Vocabulary.h"
#include "zel/rigwork/extensions/eventdispatching/IMuteableEvent.h"

namespace client::quests::events {

// Each second: how long until the next cards of each type come.
class QuestUpdateCooldownEvent : public Event, public zel::rigwork::extensions::eventdispatching::IMuteableEvent {
public:
    static constexpr EventType<QuestUpdateCooldownEvent> UPDATE{"QuestUpdateCooldownEvent_UPDATE"};

    explicit QuestUpdateCooldownEvent(std::vector<std::int64_t> secondsByType)
        : Event(UPDATE), expireTimes(std::move(secondsByType)) {}

    bool isMuted() const override { return true; }

    const std::vector<std::int64_t> expireTimes;  // -1: unknown
};

}  // namespace client::quests::events
