/*
 * Builds a row of figures with their icons, in the fixed order coins, gems, stickers. The row
 * comes back empty, not null, when nothing is paid.
 */
#pragma once
#include "main/theming/IThemeHelper.h"

namespace client::quests::views {

// What a card pays, in figures: coins, gems and stickers, without those that it does not pay.
inline std::shared_ptr<UIHBox> createRewards(const std::shared_ptr<TextureGroup>& textureGroup,
                                             const IThemeHelper& theme, std::string_view textStyle, std::int64_t coins,
                                             std::int64_t gems, std::int64_t stickers) {
    constexpr double GAP = 4;
    constexpr double BETWEEN = 8;
    const auto rewards = create<UIHBox>();
    rewards->setGap(GAP);
    // A spacer goes in only before a later pair, so the row neither starts nor ends with one: 500
    // coins, 0 gems and 2 stickers give two pairs with one spacer between.
    const auto add = [&](std::int64_t amount, const char* icon) {
        if (amount <= 0) return;
        if (rewards->getChildCount() > 0) rewards->addSpacer(BETWEEN);
        with(rewards, {theme.text(textureGroup, base::number::toText(amount), textStyle), theme.picture(icon)});
    };
    add(coins, "shop.tabPageCoins.Coin");
    add(gems, "shop.ShopTileGem");
    add(stickers, "stickers.iconall");
    return rewards;
}

}  // namespace client::quests::views
