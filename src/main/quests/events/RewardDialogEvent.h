#pragma once
#include "main/chests/vos/RewardLootVO.h"
#include "main/quests/events/RewardEvent.h"

namespace client::quests::events {

// A reward is to be shown, piece by piece, under this title (a picture). When that is over, the event tells whose it
// was.
class RewardDialogEvent : public Event {
public:
    static constexpr EventType<RewardDialogEvent> OPEN{"RewardDialogEvent_OPEN"};

    RewardDialogEvent(RewardLootVO loot, std::string title, RewardEvent::Type collected)
        : Event(OPEN),
          lootVO(std::move(loot)),
          titleTextureName(std::move(title)),
          rewardCollectedEventType(collected) {}

    const RewardLootVO lootVO;
    const std::string titleTextureName;
    const RewardEvent::Type rewardCollectedEventType;
};

}  // namespace client::quests::events
