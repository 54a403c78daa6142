/*
 * Describes the closing card of the game as a list of pieces: pictures, texts and two cheering
 * animations, each with its place. The heading depends on didWin(), and the amount shown comes
 * from _payout.
 */
#pragma once
#include "bonus/africa/ui/screens/Lettering.h"
#include "bonus/africa/ui/screens/game/GameScreen.h"
#include "bonus/pick/Amount.h"
#include "bonus/pick/Figure.h"
#include "bonus/pick/VerdictEndScreen.h"

namespace bonus::africa::ui::screens::end {

// What the masks have paid, and the dance for it.
class EndScreen : public pick::VerdictEndScreen<game::GameScreen> {
public:
    using VerdictEndScreen::VerdictEndScreen;

protected:
    // Pieces with an id are the close button, the amount and the skip button; the rest go without
    // one. Fields that a row does not name keep their defaults. The last row is written by
    // position, so it relies on the order of the fields in Piece: inserting or moving one there
    // would shift its values.
    std::vector<pick::Card::Piece> describe() const override {
        XMLLocalString& texts = *Core::localString;
        return {
            {.picture = "DialogBg"},
            {.picture = "StartTitle", .at = {0, -206}},
            {.text = texts.load(didWin() ? "Well Done!" : "Game Over"),
             .style = carved(50, AMBER),
             .at = {0, -206},
             .width = 460},
            {.at = {-304, 192}, .animation = "Dancer", .act = pick::Figure::CHEER, .scale = 0.74},
            {.at = {316, 190}, .animation = "Lion", .act = pick::Figure::CHEER, .scale = -0.95},
            {.picture = "EndCloseButton", .at = {376, -190}, .id = CLOSE_ID},
            {.text = texts.load("You Won:"), .style = carved(34), .at = {0, -118}, .width = 300},
            {.text = pick::amountText(_payout), .style = carved(76, AMBER), .at = {0, -46}, .width = 390, .id = WIN_ID},
            {.picture = "EndCoinIcon", .at = {-66, 26}},
            {.text = texts.load("Coins"), .style = carved(34), .at = {24, 26}, .width = 150},
            {"DialogButton", texts.load("Skip"), carved(34), {0, 110}, 190, false, SKIP_ID},
        };
    }
};

}  // namespace bonus::africa::ui::screens::end
