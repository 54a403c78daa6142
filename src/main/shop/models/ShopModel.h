#pragma once
#include <optional>

#include "main/chests/vos/ChestVO.h"
#include "main/shop/vos/PurchaseStickersVO.h"
#include "main/shop/vos/TabPageVOCoins.h"

namespace client::shop::models {

// What the shop's pages offer, and the stickers that the player holds. It lives as long as the program; the events of
// the shop tell when something in it has changed.
class ShopModel {
public:
    const PurchaseStickersVO* getPurchaseStickerVoById(std::string_view id) const;  // null if it is not offered
    const ChestVO* getChestVOByType(std::string_view type) const;                   // null if there is no such box
    std::vector<ChestVO> getPurchasableChests() const;                              // for gems, the cheapest first
    Sticker getStickerVOById(std::string_view id) const { return stickers::vos::findSticker(availableStickers, id); }

    std::string source;  // who opened the shop last
    std::vector<TabPageVOCoins> tabPageVOCoins;
    std::vector<ChestVO> chestsTypesVOs;
    Stickers availableStickers;
    std::vector<PurchaseStickersVO> purchaseStickersVOs;
    Milliseconds refreshIntervalMs = 0ms;          // after which the prize shop offers others
    Milliseconds lastTimeStickersUpdatedMs = 0ms;  // on the server's clock
};

}  // namespace client::shop::models

using client::shop::models::ShopModel;
