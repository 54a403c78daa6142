/*
 * Tells of the steps in the life of the card dialog, and shares the card with the listeners
 * instead of copying it.
 */
#pragma once
#include "main/quests/vos/QuestVO.h"

namespace client::quests::events {

// The dialog that shows one card.
class QuestDialogEvent : public Event {
public:
    using Type = EventType<QuestDialogEvent>;

    static constexpr Type OPEN{"QuestDialogEvent_OPEN"};
    static constexpr Type OPENED{"QuestDialogEvent_OPENED"};
    static constexpr Type CLOSED{"QuestDialogEvent_CLOSED"};

    explicit QuestDialogEvent(Type type, Quest card = nullptr) : Event(type), questVO(std::move(card)) {}

    // Without a card, the id is given as -1.
    Value fields() const override { return Value::object({{"questId", questVO ? questVO->id : -1}}); }

    const Quest questVO;  // null with CLOSED
};

}  // namespace client::quests::events
