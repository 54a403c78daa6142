#pragma once
#include "Vocabulary.h"
#include "main/quests/vos/QuestVO.h"

namespace client::stickers::events {

// A sticker moves between the inventory and a slot of a card.
class StickersEvent : public Event {
public:
    using Type = EventType<StickersEvent>;

    static constexpr Type APPLY{"StickerEvent_APPLY"};
    static constexpr Type REMOVE{"StickerEvent_REMOVE"};
    static constexpr Type QUEST_STICKERS_UPDATED{"StickerEvent_QUEST_STICKERS_UPDATED"};  // the counts have changed

    StickersEvent(Type type, std::string sticker, Quest card, int slot = -1)
        : Event(type), stickerId(std::move(sticker)), questVO(std::move(card)), slotId(slot) {}

    Value fields() const override {
        return Value::object({{"stickerId", stickerId}, {"questId", questVO->id}, {"slotId", slotId}});
    }

    const std::string stickerId;
    const Quest questVO;  // never null
    const int slotId;     // -1 where it does not matter
};

}  // namespace client::stickers::events
