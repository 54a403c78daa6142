/*
 * Describes the card that opens the bonus: its picture, the moving lady, the announcement and the
 * button that starts the play.
 */
#pragma once
#include "bonus/leprechaun/ui/screens/Lettering.h"
#include "bonus/pick/CardStartScreen.h"
#include "bonus/pick/Figure.h"
#include "main/Core.h"

namespace bonus::leprechaun::ui::screens::start {

// She has been caught, and must grant what is asked.
class StartScreen : public pick::CardStartScreen {
protected:
    // The list runs from back to front, so the background must stay first. The button is filled by
    // position, up to its id, and a field put among the first ones of Card::Piece would shift its
    // values.
    std::vector<pick::Card::Piece> describe() const override {
        XMLLocalString& texts = *Core::localString;
        return {
            {.picture = "DialogBg", .at = {0, 28}},
            {.at = {-214, 196}, .animation = "Lady", .act = pick::Figure::IDLE},
            {.text = texts.load("YOU HAVE CAPTURED\nLADY LEPRECHAUN\nAND HAVE BEEN\nGRANTED 3 WISHES!"),
             .style = carved(29, GOLD),
             .at = {133, -14},
             .width = 384,
             .wraps = true},
            {"BlueButton", base::text::toUpper(texts.load("Play")), carved(32), {133, 140}, 150, false, "Play"},
        };
    }
};

}  // namespace bonus::leprechaun::ui::screens::start
