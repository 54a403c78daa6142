/*
 * Holds the ids of the shop's pages, so that callers needn't spell them out.
 */
#pragma once
#include <string_view>

namespace client::shop {

// By these ids the pages are asked for.
struct ShopPages {
    static constexpr std::string_view COINS = "TabPageCoinsForMoney";
    // Easy to confuse with COINS, whose id is the longer one. Go by the constant and not by its
    // text.
    static constexpr std::string_view COINS_FOR_CHIPS = "TabPageCoins";
    static constexpr std::string_view CHIPS = "TabPageGems";
    static constexpr std::string_view PRIZES = "TabPageStickers";
    static constexpr std::string_view BOXES = "TabPageChests";
    static constexpr std::string_view EXTRAS = "TabPageExtras";
    static constexpr std::string_view KEYS = "TabPageKeys";
};

}  // namespace client::shop

using client::shop::ShopPages;
