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
    std::vector<pick::Card::Piece> describe() const override {
        XMLLocalString& texts = *Core::localString;
        return {
            {.picture = "DialogBg"},
            {.at = {-208, 158}, .animation = didWin() ? "GameZeusGood" : "GameZeus", .scale = 0.95},
            {.picture = "EndCloseButton", .at = {284, -160}, .id = CLOSE_ID},
            {.text = texts.load(didWin() ? "Well Done!" : "Game Over!"),
             .style = classicBold(46),
             .at = {66, -140},
             .width = 360},
            {.text = texts.load("You Won:"), .style = classicBold(30), .at = {66, -84}, .width = 340},
            {.text = pick::amountText(_payout),
             .style = classicBold(66, GOLD),
             .at = {66, -22},
             .width = 380,
             .id = WIN_ID},
            {.picture = "EndCoinIcon", .at = {-4, 40}},
            {.text = texts.load("Coins"), .style = classicBold(30, GOLD), .at = {80, 40}, .width = 200},
            {"EndButton", base::text::toUpper(texts.load("Collect")), classicBold(30), {66, 112}, 150, false, SKIP_ID},
        };
    }
};

}  // namespace bonus::olympus::ui::screens::end
