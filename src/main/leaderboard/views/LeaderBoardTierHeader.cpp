/*
 * Builds the two pieces that stand above a board: a band that tells the tier, its stage and its
 * bonuses in one line of text, and a small row with the prize pool in coins. The band is fixed
 * once it is built, so a changed tier needs a new one, while the pool keeps its amount text and
 * takes a new sum through show().
 */
#include "main/leaderboard/views/LeaderBoardTierHeader.h"

#include "main/Core.h"
#include "zel/ui/text/TextDynamicProperties.h"

namespace client::leaderboard::views {

LeaderBoardTierHeader::LeaderBoardTierHeader(const IThemeHelper& theme,
                                             const std::shared_ptr<TextureGroup>& textureGroup,
                                             const LeaderBoardTierVO& tier, double width) {
    constexpr double SLICE = 15;
    constexpr double MARGIN = 16;
    ILocalString& local = *Core::localString;
    const std::string stage = std::to_string(tier.curStage) + "/" + std::to_string(tier.maxStage);
    // tier.type is dereferenced here and again for the band's picture, so it must be set;
    // showBoard() checks it before it builds the header.
    std::string words = local.load(std::string(tier.type->name) + " Tier") +
                        local.loadString(": Stage {stage}", stage, "{stage}") + "     ";
    // At 0 percent there is no purchase bonus to tell, and a hint at the next tier fills its
    // place.
    words += tier.perkPurchaseBonusPercent > 0
                 ? local.loadNumber("Purchase Bonus: {number}%", tier.perkPurchaseBonusPercent)
                 : local.load("Next tier: Bigger Bonuses!");
    if (tier.perkHourlyBonusPercent > 0) {
        words += "     " + local.loadNumber("Hourly Coins Bonus: {number}%", tier.perkHourlyBonusPercent);
    }
    const auto text = theme.text(textureGroup, words, "LeaderBoardTierHeader_text");
    // The text has to fit between the margins: on a band 400 wide that leaves 400 - 2 * 16 = 368.
    text->setDynamicProperty(zel::ui::text::TextDynamicProperties::SCALE_X_TEXT_FIT, width - 2 * MARGIN);
    setFixedSize(width, HEIGHT);
    addChild(theme.nineSlice("leaderboard.tier_" + base::text::toLower(tier.type->name), SLICE));
    addChild(text);
}

LeaderBoardPrizePool::LeaderBoardPrizePool(const IThemeHelper& theme, const std::shared_ptr<TextureGroup>& textureGroup)
    : _amount(theme.text(textureGroup, "",
                         {.mode = TextMode::UNDEFINED, .id = "LeaderBoardPrizePool_amount", .dynamic = true})) {
    constexpr double GAP = 4;
    setGap(GAP);
    addChild(
        theme.text(textureGroup, Core::localString->load("Prize Pool"), TextStyleIDs::LEADER_BOARD_PRIZE_POOL_TEXT));
    addChild(theme.picture("shop.Coin", UIObjectIDs::TAB_PAGE_LEADER_BOARD_PRIZE_POOL_UIQUAD));
    addChild(_amount);
}

void LeaderBoardPrizePool::show(std::int64_t coins) {
    _amount->setText(Core::localString->calculateCurrency(static_cast<double>(coins)));
}

}  // namespace client::leaderboard::views
