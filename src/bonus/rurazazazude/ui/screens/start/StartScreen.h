/*
 * Describes the card shown before the game, with the cheering captain, the title and a button to
 * play. It only lists the pieces and leaves the rest to the base class.
 */
#pragma once
#include "bonus/pick/CardStartScreen.h"
#include "bonus/pick/Figure.h"
#include "bonus/rurazazazude/ui/screens/Lettering.h"
#include "main/Core.h"

namespace bonus::rurazazazude::ui::screens::start {

// The captain of the ducks calls to the start.
class StartScreen : public pick::CardStartScreen {
protected:
    // The texts are loaded at each call. The title may wrap, since it has to fit a width of 340 at
    // size 46.
    std::vector<pick::Card::Piece> describe() const override {
        XMLLocalString& texts = *Core::localString;
        return {
            {.picture = "CardBg"},
            {.at = {-204, 98}, .animation = "Captain", .act = pick::Figure::CHEER},
            {.text = texts.load("DUCK RACE BONUS GAME"),
             .style = painted(46, YELLOW),
             .at = {116, -50},
             .width = 340,
             .wraps = true},
            {"CardButton", base::text::toUpper(texts.load("Play")), painted(32), {116, 92}, 150, false, "Play"},
        };
    }
};

}  // namespace bonus::rurazazazude::ui::screens::start
