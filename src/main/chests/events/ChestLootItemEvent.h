#pragma once
#include "main/chests/vos/ChestLootItemVO.h"

namespace client::chests::events {

// What was revealed belongs to the player now, or is to be called by its name.
class ChestLootItemEvent : public Event {
public:
    using Type = EventType<ChestLootItemEvent>;

    static constexpr Type COLLECT{"ChestLootItemEvent_COLLECT"};
    static constexpr Type PLAY_SOUND{"ChestLootItemEvent_PLAY_SOUND"};

    explicit ChestLootItemEvent(LootItem item, Type type = COLLECT) : Event(type), lootItemVO(std::move(item)) {}

    const LootItem lootItemVO;
};

}  // namespace client::chests::events
