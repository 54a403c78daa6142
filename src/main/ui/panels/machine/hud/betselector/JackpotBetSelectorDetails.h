/*
 * Builds two rows, the jackpot's coins above a line with the qualifying bet and a tick, and later
 * changes the coins and the tick in place. init() must run once before setCoins(), because the
 * coins text does not exist until then, and a second call would add the rows again. The tick is
 * made with the object, so setQualifies() does not depend on init().
 */
#pragma once
#include "main/jackpots/models/Jackpot.h"
#include "main/ui/panels/machine/hud/HudTheme.h"

namespace client::ui::panels::machine::hud::betselector {

// Over the grid of bets: what the jackpot holds, and from which bet on it can be won.
class JackpotBetSelectorDetails : public UIVBox {
public:
    void init(const std::shared_ptr<TextureGroup>& textureGroup, const Jackpot& jackpot, std::int64_t qualifyingBet) {
        const auto text = [&](const std::string& label, std::string_view styleId) {
            return theme().text(textureGroup, label, {.id = styleId});
        };
        const auto words = [&](std::string_view id) {
            return text(local(id), TextStyleIDs::JACKPOT_BET_SELECTOR_DETAILS_HEADER_DESC_TEXT);
        };
        const std::string bet = Core::localString->calculateCurrency(static_cast<double>(qualifyingBet));
        _tick->id = "JackpotTick";
        _coins = theme().text(textureGroup, "0",
                              {.id = TextStyleIDs::JACKPOT_BET_SELECTOR_DETAILS_COINS_TEXT, .dynamic = true});
        // Replaces the "0" before the text is added, so the row starts with the real amount.
        setCoins(jackpot.coinValue);
        addChild(_coins->getUI());
        addChild(with(theme().styled(create<UIHBox>(), UIObjectIDs::JackpotBetSelectorDetails_DESC_UIHBOX),
                      {words("BET"), text(bet, TextStyleIDs::JACKPOT_BET_SELECTOR_DETAILS_HEADER_BET_TEXT),
                       words("OR HIGHER TO QUALIFY"), _tick}));
    }

    // Rounded down to whole coins: 1234.9 counts as 1234.
    void setCoins(double coins) { _coins->setText(base::number::toText(std::floor(coins))); }
    void setQualifies(bool qualifies) { _tick->setVisible(qualifies); }

private:
    IThemeHelper::Text _coins;
    const std::shared_ptr<UIQuad> _tick = theme().picture("panels.machine.hud.betselector.GreenTick");
};

}  // namespace client::ui::panels::machine::hud::betselector
