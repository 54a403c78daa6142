/*
 * Lists what stands on the card after the game: the verdict, two cheering figures, the payout and
 * the buttons. What varies comes from the finished game screen, which must still exist, and from
 * the base.
 */
#pragma once
#include "bonus/ashtaria/ui/screens/Lettering.h"
#include "bonus/ashtaria/ui/screens/game/GameScreen.h"
#include "bonus/pick/Amount.h"
#include "bonus/pick/Figure.h"
#include "bonus/pick/VerdictEndScreen.h"

namespace bonus::ashtaria::ui::screens::end {

// What the merchants had to give.
class EndScreen : public pick::VerdictEndScreen<game::GameScreen> {
public:
    using VerdictEndScreen::VerdictEndScreen;

protected:
    // Pages count from 0, so a game that ended with the third merchant shows Merchant2. didWin()
    // changes the heading alone; the payout is shown either way. The last piece gives its values
    // by position, and its false is there only to reach the field of the id.
    std::vector<pick::Card::Piece> describe() const override {
        XMLLocalString& texts = *Core::localString;
        return {
            {.picture = "StartBg"},
            {.picture = "EndTitle", .at = {0, -178}},
            {.text = texts.load(didWin() ? "Well Done!" : "Game Over!"),
             .style = ornate(42, WHITE),
             .at = {0, -178},
             .width = 340},
            {.at = {-236, 156}, .animation = "Genie", .act = pick::Figure::CHEER, .scale = 1},
            {.at = {280, 150},
             .animation = "Merchant" + std::to_string(_gameScreen->getPage()),
             .act = pick::Figure::CHEER,
             .scale = 0.72},
            {.picture = "EndCloseButton", .at = {350, -172}, .id = CLOSE_ID},
            {.text = texts.load("You Won:"), .style = plain(30), .at = {14, -96}, .width = 280},
            {.text = pick::amountText(_payout), .style = ornate(64), .at = {14, -36}, .width = 290, .id = WIN_ID},
            {.picture = "EndCoinIcon", .at = {-32, 26}},
            {.text = base::text::toLower(texts.load("Coins")), .style = ornate(34), .at = {36, 26}, .width = 110},
            {"EndButton", base::text::toUpper(texts.load("Skip")), plain(28), {14, 100}, 160, false, SKIP_ID},
        };
    }
};

}  // namespace bonus::ashtaria::ui::screens::end
