#pragma once
#include "main/chests/vos/RewardLootVO.h"

namespace client::chests::events {

// The loot of a box is to be shown, item by item.
class ChestOpenDialogEvent : public Event {
public:
    static constexpr EventType<ChestOpenDialogEvent> OPEN{"OpenChestDialogEvent_OPEN"};

    explicit ChestOpenDialogEvent(RewardLootVO loot) : Event(OPEN), lootVO(std::move(loot)) {}

    const RewardLootVO lootVO;
};

}  // namespace client::chests::events
