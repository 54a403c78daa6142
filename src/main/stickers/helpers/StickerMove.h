#pragma once
#include "main/quests/vos/QuestVO.h"
#include "main/shop/models/ShopModel.h"

namespace client::stickers::helpers {

// Between what the player holds and a slot of a card.
struct StickerMove {
    // What a slot still takes of those that he holds.
    static int countFor(const ShopModel& shop, const QuestVO& card, std::size_t slot) {
        const Sticker held = shop.getStickerVOById(card.stickersRequired[slot]->id);
        const int missing = card.stickersRequired[slot]->requiredNum - card.stickersApplied[slot]->num;
        return held ? std::max(0, std::min(missing, held->num)) : 0;
    }

    // A negative count takes them off the card.
    static void run(ShopModel& shop, const QuestVO& card, std::size_t slot, int count) {
        StickerVO& applied = *card.stickersApplied[slot];
        applied.num += count;
        if (const Sticker held = shop.getStickerVOById(applied.id)) {
            held->num -= count;
        } else if (count < 0) {
            const auto returned = std::make_shared<StickerVO>(applied);
            returned->num = -count;
            shop.availableStickers.push_back(returned);
        }
    }

    // As the server wants it: an entry for each slot, of which only one says something.
    static Value describe(const QuestVO& card, std::size_t slot, int count) {
        Value slots = Value::list();
        for (std::size_t each = 0; each < card.stickersApplied.size(); ++each) {
            slots.push(Value::object({{card.stickersApplied[each]->id, each == slot ? count : 0}}));
        }
        return slots;
    }
};

}  // namespace client::stickers::helpers
