/*
 * Builds the badge, the localized word and the amount into a box of no size of its own. The first
 * amount and later ones both pass through format(), so they are rounded alike.
 */
#include "main/jackpots/views/JackpotCounter.h"

#include "main/Core.h"

namespace client::jackpots::views {

JackpotCounter::JackpotCounter(const IThemeHelper& theme, const std::shared_ptr<TextureGroup>& textureGroup,
                               double coins)
    : UIBox(nullptr, "JackpotCounter"),
      _badge(create<AtlasAnimation2d>(
          IThemeHelper::globalGuiTextureGroup().getAnimation("lobby.tiles.jackpot.JackpotInfoA"))),
      _word(theme.text(textureGroup, Core::localString->load("JACKPOT"), TextStyleIDs::jackpotCounter_JACKPOT_TEXT)),
      _amount(theme.text(textureGroup, format(coins), TextStyleIDs::jackpotCounter_AMOUNT_TEXT)) {}

std::string JackpotCounter::format(double coins) {
    // Rounds to the nearest coin: 1234.4 gives 1234, and 1234.5 gives 1235.
    return base::number::toText(std::floor(coins + 0.5));
}

void JackpotCounter::setUp() {
    constexpr double MEDAL_X = -58;  // on the left end of its plate, which the texts stand on
    setFixedSize(0, 0);
    _badge->setX(MEDAL_X);
    // Added ahead of the texts, as they are to lie over its plate.
    getContainer()->addChild(_badge);
    with(sharedFrom(this), {_word->getUI(), _amount->getUI()});
}

}  // namespace client::jackpots::views
