#pragma once
#include "Vocabulary.h"

namespace client::benefit {

// The player has tapped the place where a quest is played.
class TabPageQuestsEvent : public Event {
public:
    using Type = EventType<TabPageQuestsEvent>;

    static constexpr Type MACHINE_TILE_CLICKED{"TabPageQuestsEvent_MACHINE_TILE_CLICKED"};
    static constexpr Type LOBBY_TILE_CLICKED{"TabPageQuestsEvent_LOBBY_TILE_CLICKED"};  // any machine will do

    explicit TabPageQuestsEvent(Type type, int machine = 0, bool unlocked = false)
        : Event(type), machineId(machine), isUnlocked(unlocked) {}

    Value fields() const override { return Value::object({{"machineId", machineId}, {"isUnlocked", isUnlocked}}); }

    const int machineId;
    const bool isUnlocked;
};

}  // namespace client::benefit
