/*
 * Turns the server's box contents into a loot record, and that record into the items shown one by
 * one. parseLoot() reads the amounts and looks stickers up in the library;
 * createLootItemsToShowFromLootVO() sorts and filters them, then leaves the building of each item
 * to createSticker() or createMoney(). Names and descriptions from the tables here are translated
 * only as an item is made.
 */
#include "main/chests/helpers/ChestLootItemHelpers.h"

#include "base/Text.h"
#include "main/Core.h"
#include "main/data/Record.h"
#include "main/theming/objects/UIObjectIDs.h"
#include "vq/sfx/Sounds.h"

namespace client::chests::helpers {

using Type = ChestLootItemVO::Type;
namespace sfx = vq::sfx;

namespace {

struct Rarity {
    std::string_view type;
    const char* description;
    platform::sound::SoundAsset reveal;
    std::string_view balanceIconStyle;
};
// A sticker type without a row here yields no item, so a new type needs its own row to be shown.
const Rarity RARITIES[] = {{stickers::vos::StickerTypes::COMMON, "Common Prize", sfx::RevealCommonS,
                            UIObjectIDs::CHEST_LOOT_ITEM_BALANCE_ICON_STICKERS_UIQUAD_COMMON},
                           {stickers::vos::StickerTypes::RARE, "Rare Prize", sfx::RevealRareS,
                            UIObjectIDs::CHEST_LOOT_ITEM_BALANCE_ICON_STICKERS_UIQUAD_RARE},
                           {stickers::vos::StickerTypes::EPIC, "Epic Prize", sfx::RevealEpicS,
                            UIObjectIDs::CHEST_LOOT_ITEM_BALANCE_ICON_STICKERS_UIQUAD_EPIC}};

// Null for a type that has no row; createLootItemsToShowFromLootVO() relies on that to skip the
// sticker.
const Rarity* rarityOf(const StickerVO& sticker) {
    const auto* const found = std::ranges::find(RARITIES, sticker.type, &Rarity::type);
    return found == std::end(RARITIES) ? nullptr : found;
}

// Coins of the free box and of the daily one have names of their own.
const char* coinsName(std::string_view boxType) {
    return boxType == ChestTypes::FREE ? "Level Bonus" : boxType == ChestTypes::DAILY ? "Daily Coins Bonus" : "Coins";
}
const char* bonusCoinsName(std::string_view boxType) {
    return boxType == ChestTypes::FREE    ? "Tier Bonus"
           : boxType == ChestTypes::DAILY ? "Streak Bonus Coins"
                                          : "Bonus Coins";
}

}  // namespace

RewardLootVO ChestLootItemHelpers::parseLoot(std::string boxType, const Value& contents) const {
    RewardLootVO loot{.chestType = std::move(boxType),
                      .coinsAmount = contents["coins"].whole(),
                      .bonusCoinsAmount = contents["bonus_coins"].whole(),
                      .gemsAmount = data::toInt(contents["gems"])};
    // An id the library doesn't know is dropped without a word, so the loot can hold fewer
    // stickers than the reply lists.
    for (const Value& id : contents["stickers"].items()) {
        if (const auto* const entry = _quests.getLibraryStickerById(id.toText())) loot.addSticker(*entry);
    }
    return loot;
}

LootItems ChestLootItemHelpers::createLootItemsToShowFromLootVO(const RewardLootVO& loot) const {
    LootItems items;
    Stickers stickers = loot.stickers;
    // Ids are compared as numbers, which puts 9 before 10 where text order would not; equal ids
    // keep their order in the loot.
    std::ranges::stable_sort(stickers, {}, [](const Sticker& sticker) { return base::number::toInt32(sticker->id); });
    for (const Sticker& sticker : stickers) {
        if (rarityOf(*sticker)) items.push_back(createSticker(*sticker));
    }
    // Zero or negative amounts make no item. A free box with 100 coins, no bonus coins and 5 gems
    // shows Level Bonus 100, then Chips 5, after any stickers.
    const auto add = [&items](Type type, const char* name, std::int64_t amount) {
        if (amount > 0) items.push_back(createMoney(type, name, amount));
    };
    add(Type::COINS, coinsName(loot.chestType), loot.coinsAmount);
    add(Type::COINS, bonusCoinsName(loot.chestType), loot.bonusCoinsAmount);
    add(Type::GEMS, "Chips", loot.gemsAmount);
    return items;
}

LootItem ChestLootItemHelpers::createSticker(const StickerVO& sticker) const {
    // Needs a sticker whose type has a row in RARITIES; createLootItemsToShowFromLootVO() tests
    // that before calling, so the pointer isn't null here.
    const Rarity& rarity = *rarityOf(sticker);
    // Looked up only for the starting balance, which is 0 if nothing is found; the amount awarded
    // comes from the loot's own sticker.
    const Sticker held = _shop.getStickerVOById(sticker.id);
    return std::make_shared<ChestLootItemVO>(
        ChestLootItemVO{.type = Type::STICKER,
                        .id = sticker.id,
                        .animationType = sticker.type,
                        .itemName = sticker.name,
                        .descriptionText = Core::localString->load(rarity.description),
                        .bkgTextureName = "stickers." + sticker.type,
                        .iconTextureName = "stickers." + sticker.id,
                        .iconStyle = std::string(UIObjectIDs::CHEST_LOOT_ITEM_ICON_STICKERS_UIQUAD),
                        .balanceIconTextureName = "stickers.icon" + sticker.type,
                        .balanceIconStyle = std::string(rarity.balanceIconStyle),
                        .initialBalance = held ? held->num : 0,
                        .amountAwarded = sticker.num,
                        .sfxClass = rarity.reveal});
}

LootItem ChestLootItemHelpers::createMoney(Type type, std::string_view name, std::int64_t amount) {
    const bool isCoins = type == Type::COINS;
    const std::string icon = isCoins ? "shop.Coin" : "shop.GemAwarded";
    const std::string title = Core::localString->load(name);
    const auto item = std::make_shared<ChestLootItemVO>(
        ChestLootItemVO{.type = type,
                        .animationType = std::string(stickers::vos::StickerTypes::COMMON),
                        .itemName = base::text::toUpper(base::text::cut(title, 0, 1)) + base::text::cut(title, 1),
                        .descriptionText = Core::localString->load("Your Balance"),
                        .bkgTextureName = "stickers.common",
                        .iconTextureName = icon,
                        .iconStyle = std::string(isCoins ? UIObjectIDs::CHEST_LOOT_ITEM_ICON_COINS_UIQUAD
                                                         : UIObjectIDs::CHEST_LOOT_ITEM_ICON_GEMS_UIQUAD),
                        .balanceIconTextureName = icon,
                        .balanceIconStyle = std::string(UIObjectIDs::CHEST_LOOT_ITEM_BALANCE_ICON_COINS_GEMS_UIQUAD),
                        .amountAwarded = amount,
                        .sfxClass = isCoins ? sfx::RevealCommonS : sfx::GemSingleS});
    // Coins alone get a sound for the balance update; for gems the field keeps its default.
    if (isCoins) item->balanceUpdatingSfxClass = sfx::CoinsOneShotS;
    return item;
}

}  // namespace client::chests::helpers
