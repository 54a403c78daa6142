/*
 * Describes the card that closes the bonus, with Zeus pleased or not, a headline to match, the
 * coins won and the buttons to leave. The pieces are plain data; their ids tell which of them are
 * to become buttons or can be found as the amount.
 */
#pragma once
#include "bonus/olympus/ui/screens/Lettering.h"
#include "bonus/olympus/ui/screens/game/GameScreen.h"
#include "bonus/pick/Amount.h"
#include "bonus/pick/VerdictEndScreen.h"

namespace bonus::olympus::ui::screens::end {

// What the nymphs were worth to their god.
class EndScreen : public pick::VerdictEndScreen<game::GameScreen> {
public:
    using VerdictEndScreen::VerdictEndScreen;

protected:
    // didWin picks both the animation and the headline, so the two cannot disagree. The background
    // must stay first: CardEndScreen puts its coin shower right after the first piece, and would
    // otherwise hide or misplace something.
    std::vector<pick::Card::Piece> describe() const override {
        XMLLocalString& texts = *Core::localString;
        return {
            {.picture = "DialogBg"},
            {.at = {-234, 154}, .animation = didWin() ? "GameZeusGood" : "GameZeus", .scale = 0.85},
            {.picture = "EndCloseButton", .at = {284, -160}, .id = CLOSE_ID},
            {.text = texts.load(didWin() ? "Well Done!" : "Game over!"),
             .style = classicBold(46),
             .at = {80, -140},
             .width = 360},
            {.text = texts.load("You Won:"), .style = classicBold(30), .at = {80, -84}, .width = 340},
            {.text = pick::amountText(_payout) + " " + texts.load("Coins"),
             .style = classicBold(56, GOLD),
             .at = {88, -22},
             .width = 350,
             .id = WIN_ID,
             .textId = "endFeatureWinCoinsText"},
            {.picture = "EndCoinIcon", .at = {80, 40}},
            {"EndButton", base::text::toUpper(texts.load("Skip")), classicBold(30), {80, 112}, 150, false, SKIP_ID},
        };
    }
};

}  // namespace bonus::olympus::ui::screens::end
