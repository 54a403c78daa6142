#pragma once
#include "main/chests/vos/ChestLootItemVO.h"
#include "main/chests/vos/RewardLootVO.h"
#include "main/quests/models/QuestsModel.h"
#include "main/shop/models/ShopModel.h"

namespace client::chests::helpers {

// From the server's words to what a player sees coming out of a box, thing by thing.
class ChestLootItemHelpers {
public:
    ChestLootItemHelpers(const quests::models::QuestsModel& quests, const ShopModel& shop)
        : _quests(quests), _shop(shop) {}

    // `contents` has coins, bonus coins, gems, and an id for each sticker.
    RewardLootVO parseLoot(std::string boxType, const Value& contents) const;
    // First the stickers, by id, then coins and gems.
    LootItems createLootItemsToShowFromLootVO(const RewardLootVO& loot) const;

private:
    LootItem createSticker(const StickerVO& sticker) const;
    static LootItem createMoney(ChestLootItemVO::Type type, std::string_view name, std::int64_t amount);

    const quests::models::QuestsModel& _quests;
    const ShopModel& _shop;
};

}  // namespace client::chests::helpers

using client::chests::helpers::ChestLootItemHelpers;
