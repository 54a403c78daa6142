/*
 * Lays out the closing card and names the two tunes between which the base class chooses by the
 * game screen it is given. The card itself is the same for both.
 */
#pragma once
#include "bonus/dog/ui/screens/Lettering.h"
#include "bonus/dog/ui/screens/game/GameScreen.h"
#include "bonus/pick/Figure.h"
#include "bonus/pick/VerdictEndScreen.h"

namespace bonus::dog::ui::screens::end {

// What the three of a kind have paid. The best kind has a tune of its own.
class EndScreen : public pick::VerdictEndScreen<game::GameScreen> {
public:
    // The tune for a win comes first and the one for a loss second; swapped, they would still
    // compile.
    explicit EndScreen(std::shared_ptr<game::GameScreen> gameScreen)
        : VerdictEndScreen(std::move(gameScreen), {.name = "EndScreenWinS", .isMusic = true},
                           {.name = "EndScreenLoseS", .isMusic = true}) {}

protected:
    // The payout goes into the sentence through its token, so a translation can put the number
    // where it likes. The cast to double keeps whole numbers exact up to 2^53. Core::localString
    // must be set before the call.
    std::vector<pick::Card::Piece> describe() const override {
        XMLLocalString& texts = *Core::localString;
        return {
            {.picture = "DialogBg"},
            {.picture = "StartTitle", .at = {0, -226}},
            {.at = {-336, 190}, .animation = "Mole", .act = pick::Figure::CHEER, .scale = 1.05},
            {.at = {-206, 192}, .animation = "Puppy", .act = pick::Figure::CHEER, .scale = 1.45},
            {.picture = "EndCloseButton", .at = {386, -168}, .id = CLOSE_ID},
            {.text = base::text::toUpper(texts.load("You Won:")), .style = comic(36), .at = {130, -128}, .width = 400},
            {.text = texts.loadNumber("{number} COINS", static_cast<double>(_payout)),
             .style = comic(72, AMBER),
             .at = {130, -46},
             .width = 430,
             .id = WIN_ID},
            {.picture = "EndCoinIcon", .at = {130, 26}},
            {"DialogButton", base::text::toUpper(texts.load("Skip")), comic(36), {130, 104}, 190, false, SKIP_ID},
        };
    }
};

}  // namespace bonus::dog::ui::screens::end
