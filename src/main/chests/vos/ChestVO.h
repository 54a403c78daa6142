#pragma once
#include <optional>

#include "main/chests/enums/ChestTypes.h"

namespace client::chests::vos {

// What a kind of box holds, costs and takes to unlock.
struct ChestVO {
    std::string_view name() const { return ChestTypes::getNameByType(type); }
    int stickersInTier(int tier) const {  // of the tournament, from 0
        const auto index = static_cast<std::size_t>(tier);
        return index < totalStickersByLbTier.size() ? totalStickersByLbTier[index] : totalStickers;
    }

    std::string type;  // of ChestTypes
    int price = 0;     // in gems, in the shop
    std::int64_t secsToBake = 0;
    std::int64_t minCoins = 0;
    std::int64_t maxCoins = 0;
    std::optional<std::int64_t> coins;  // where it is exact
    int totalStickers = 0;
    int minRares = 0;
    int minEpics = 0;
    std::vector<int> totalStickersByLbTier;  // empty where the tier makes no difference
};

}  // namespace client::chests::vos

using client::chests::vos::ChestVO;
