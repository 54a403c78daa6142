#pragma once
#include <array>

#include "main/chests/models/ChestsModel.h"
#include "main/shop/models/ShopModel.h"

namespace client::shop::models {

// Reads what the server tells of the player's stickers and boxes ("userQuestData"), and of what the shop sells. A
// sticker that the library lacks is left out everywhere.
struct UserQuestDataParser {
    static Stickers parseAvailableStickers(const Value& userQuestData, const StickerLibrary& library);
    static std::vector<PurchaseStickersVO> parseCurrentShopStickersData(const Value& userQuestData,
                                                                        const StickerLibrary& library);
    static std::array<ChestSlotVO, ChestsModel::SLOTS> parseChestSlots(const Value& slots);  // its "nfcs"
    static std::vector<TabPageVOCoins> parseCoinsShopData(const Value& coinsByGems);         // the dearest first
    static std::vector<ChestVO> parseChestsShopData(const Value& boxes);
};

}  // namespace client::shop::models

using client::shop::models::UserQuestDataParser;
