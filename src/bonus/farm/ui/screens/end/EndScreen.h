/*
 * Describes the closing card of the sheep game as a list of pieces for the base class. The outcome
 * changes just the act of the ewe and the headline, while the amount comes from _payout in either
 * case. The ids mark the pieces that the base class works with.
 */
#pragma once
#include "bonus/farm/ui/screens/Lettering.h"
#include "bonus/farm/ui/screens/game/GameScreen.h"
#include "bonus/pick/Amount.h"
#include "bonus/pick/Figure.h"
#include "bonus/pick/VerdictEndScreen.h"

namespace bonus::farm::ui::screens::end {

// What the wool has paid.
class EndScreen : public pick::VerdictEndScreen<game::GameScreen> {
public:
    using VerdictEndScreen::VerdictEndScreen;

protected:
    std::vector<pick::Card::Piece> describe() const override {
        XMLLocalString& texts = *Core::localString;
        // The ewe and the headline ask the same didWin(), so a cheering ewe can't stand beside the
        // words of a loss. The skip button is written by position, so its id has to follow the
        // width and the flag. The amount has the largest letters and is held to a width of 360.
        return {
            {.picture = "DialogBg"},
            {.picture = "EndIcon", .at = {-214, -92}},
            {.at = {-232, 136},
             .animation = "Ewe",
             .act = didWin() ? pick::Figure::CHEER : pick::Figure::IDLE,
             .scale = 1},
            {.picture = "EndCloseButton", .at = {292, -170}, .id = CLOSE_ID},
            {.text = texts.load(didWin() ? "Well Done!" : "Too bad!"),
             .style = rustic(40),
             .at = {70, -140},
             .width = 360},
            {.text = texts.load("You Won:"), .style = rustic(28), .at = {70, -86}, .width = 340},
            {.text = pick::amountText(_payout),
             .style = rustic(70, STRAW),
             .at = {76, -22},
             .width = 360,
             .id = WIN_ID},
            {.text = texts.load("Coins"), .style = rustic(28), .at = {70, 38}, .width = 300},
            {"DialogButton",
             base::text::toUpper(texts.load("Skip")),
             rustic(30, STRAW),
             {70, 106},
             150,
             false,
             SKIP_ID},
        };
    }
};

}  // namespace bonus::farm::ui::screens::end
