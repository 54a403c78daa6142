/*
 * Turns the server's records into the value objects of the shop and of the box tray. The functions
 * keep no state and write to no model; their callers store what they return. Stickers are joined
 * by id: the library gives the basic entry, the record the player's numbers or the offer's price.
 */
#include "main/shop/models/UserQuestDataParser.h"

#include "main/data/Record.h"

namespace client::shop::models {

using data::toInt;

namespace {

// Makes a fresh copy of the library's entry, so the numbers written into it later leave the
// library as it is. Null if the id is unknown; both callers then skip the record.
Sticker makeSticker(const StickerLibrary& library, std::string_view id) {
    const auto entry = std::ranges::find(library, id, &StickerLibraryItemVO::id);
    return entry == library.end() ? nullptr : std::make_shared<StickerVO>(*entry);
}

// Keeps an untold amount apart from a told 0.
std::optional<std::int64_t> wholeIfTold(const Value& member) {
    return member.isMissing() ? std::nullopt : std::optional(member.whole());
}

ChestSlotVO parseSlot(int id, const Value& record) {
    ChestSlotVO slot{.slotId = id};
    // A slot whose type is unknown keeps its id and the defaults.
    if (!ChestTypes::isKnown(record["t"].text())) return slot;
    const Value& content = record["content"];
    slot.type = record["t"].text();
    slot.nextBakeTime = record["nbt"].whole(ChestSlotVO::NOT_STARTED);
    slot.totalBakeTime = record["tbt"].whole();
    slot.immediatelyFree = record["immediatelyFree"].flag();
    slot.minCoins = content["minCoins"].whole();
    slot.maxCoins = content["maxCoins"].whole();
    slot.coins = wholeIfTold(content["coins"]);
    // Only the number of stickers is kept, and the default stays when there is no "content".
    if (!content.isMissing()) slot.numOfStickers = static_cast<int>(content["stickers"].size());
    return slot;
}

}  // namespace

Stickers UserQuestDataParser::parseAvailableStickers(const Value& userQuestData, const StickerLibrary& library) {
    Stickers held;
    for (const auto& [id, record] : userQuestData["si"].members()) {
        const Sticker sticker = makeSticker(library, id);
        if (!sticker) continue;
        sticker->num = toInt(record["n"]);
        sticker->validQuests = data::toInts(record["vq"]);
        sticker->lastTimeObtained = data::toReal(record["lid"]);
        held.push_back(sticker);
    }
    return held;
}

std::vector<PurchaseStickersVO> UserQuestDataParser::parseCurrentShopStickersData(const Value& userQuestData,
                                                                                  const StickerLibrary& library) {
    std::vector<PurchaseStickersVO> offers;
    for (const auto& [id, record] : userQuestData["css"].members()) {
        const Sticker sticker = makeSticker(library, id);
        if (!sticker) continue;
        // The first item prices a single sticker, the second a bundle, with its size in "n".
        const Value& one = record["items"][0];
        const Value& bundle = record["items"][1];
        sticker->price = one["c"].text();
        // What the player has is looked up in "si" under the same id, not in the offer.
        offers.push_back({.stickerVO = sticker,
                          .price = toInt(one["c"]),
                          .amountUserHas = toInt(userQuestData["si"][id]["n"]),
                          .amountLeft = toInt(record["nl"]),
                          .itemsLeftPrice = toInt(bundle["c"]),
                          .multipleBuyNum = toInt(bundle["n"])});
    }
    return offers;
}

std::array<ChestSlotVO, ChestsModel::SLOTS> UserQuestDataParser::parseChestSlots(const Value& slots) {
    std::array<ChestSlotVO, ChestsModel::SLOTS> tray;
    // The record is keyed by digits, "0" for the first slot. Each index gets a slot, so slotId
    // equals the place in the tray.
    for (int id = 0; id < ChestsModel::SLOTS; ++id) {
        tray[static_cast<std::size_t>(id)] = parseSlot(id, slots[base::number::toText(std::int64_t{id})]);
    }
    return tray;
}

std::vector<TabPageVOCoins> UserQuestDataParser::parseCoinsShopData(const Value& coinsByGems) {
    std::vector<TabPageVOCoins> packs;
    // The member's name is the price in gems and its value the coins: "100" with 5000 gives amount
    // 5000, price 100.
    for (const auto& [gems, coins] : coinsByGems.members()) {
        if (coins.whole() > 0) {
            packs.push_back({.amount = coins.whole(), .price = base::number::toInt32(gems)});
        } else {
            Log::debug(typeid(UserQuestDataParser), "No coins are offered for so many gems: ", gems);
        }
    }
    if (packs.empty()) return packs;
    std::ranges::stable_sort(packs, std::greater(), &TabPageVOCoins::price);
    // The dearest pack gets this mark, with no comparison of coins per gem.
    packs.front().bestValue = true;
    // The middle, rounded to the cheaper side: index 2 of 4 packs, and also of 5. A single pack
    // gets both marks.
    packs[packs.size() / 2].mostPopular = true;
    return packs;
}

// Keeps the server's order and filters nothing; if a type came twice, getChestVOByType would find
// the first.
std::vector<ChestVO> UserQuestDataParser::parseChestsShopData(const Value& boxes) {
    std::vector<ChestVO> types;
    for (const Value& record : boxes.items()) {
        types.push_back({.type = record["type"].text(),
                         .price = toInt(record["gemCost"]),
                         .secsToBake = record["secsToBake"].whole(),
                         .minCoins = record["minCoins"].whole(),
                         .maxCoins = record["maxCoins"].whole(),
                         .coins = wholeIfTold(record["coins"]),
                         .totalStickers = toInt(record["totalStickers"]),
                         .minRares = toInt(record["minRares"]),
                         .minEpics = toInt(record["minEpics"]),
                         .totalStickersByLbTier = data::toInts(record["totalStickersByLbTier"])});
    }
    return types;
}

}  // namespace client::shop::models
