#pragma once
#include "main/chests/vos/ChestLootItemVO.h"

namespace client::chests::events {

// What was revealed belongs to the player now.
class ChestLootItemEvent : public Event {
public:
    static constexpr EventType<ChestLootItemEvent> COLLECT{"ChestLootItemEvent_COLLECT"};

    explicit ChestLootItemEvent(LootItem item) : Event(COLLECT), lootItemVO(std::move(item)) {}

    const LootItem lootItemVO;
};

}  // namespace client::chests::events
