#pragma once
#include "main/chests/vos/RewardLootVO.h"

namespace client::quests::events {

// A full card and what it pays are to be announced.
class AnnounceQuestCompeteEvent : public Event {
public:
    static constexpr EventType<AnnounceQuestCompeteEvent> SHOW{"AnnounceQuestCompeteEvent_SHOW"};

    explicit AnnounceQuestCompeteEvent(RewardLootVO loot) : Event(SHOW), lootVO(std::move(loot)) {}

    const RewardLootVO lootVO;
};

}  // namespace client::quests::events
