#pragma once
#include "main/chests/vos/RewardLootVO.h"

namespace client::chests::events {

// The loot of a box is to be shown, item by item.
class ChestOpenDialogEvent : public Event {
public:
    static constexpr EventType<ChestOpenDialogEvent> OPEN{"OpenChestDialogEvent_OPEN"};

    explicit ChestOpenDialogEvent(RewardLootVO loot, bool isFree = false)
        : Event(OPEN), lootVO(std::move(loot)), isFreeChest(isFree) {}

    const RewardLootVO lootVO;
    const bool isFreeChest;  // the hourly one
};

}  // namespace client::chests::events
