#pragma once
#include "Vocabulary.h"
#include "main/data/LevelData.h"

namespace client::leveling {

// One for each level gained, the lowest first.
class PlayerLevelingEvent : public Event {
public:
    static constexpr EventType<PlayerLevelingEvent> LEVEL_UP{"PlayerLevelingEvent_LEVEL_UP"};

    explicit PlayerLevelingEvent(LevelData level) : Event(LEVEL_UP), newLevel(std::move(level)) {}

    Value fields() const override { return Value::object({{"newLevel", newLevel.getLevel()}}); }

    const LevelData newLevel;
};

}  // namespace client::leveling
