/*
 * Describes the start card of the dog game as a list of pieces, which the base class asks for
 * through describe().
 */
#pragma once
#include "bonus/dog/ui/screens/Lettering.h"
#include "bonus/pick/CardStartScreen.h"
#include "bonus/pick/Figure.h"
#include "main/Core.h"

namespace bonus::dog::ui::screens::start {

// The rule, and the puppy who can hardly wait.
class StartScreen : public pick::CardStartScreen {
protected:
    std::vector<pick::Card::Piece> describe() const override {
        XMLLocalString& texts = *Core::localString;
        // The background comes first, as the later pieces lie on it. Only the long rule wraps,
        // within 500. The button is written by position: picture, caption, style, place and width.
        return {
            {.picture = "DialogBg"},
            {.picture = "StartTitle", .at = {0, -226}},
            {.picture = "StartPic", .at = {-304, 84}},
            {.at = {-176, 188}, .animation = "Puppy", .act = pick::Figure::IDLE, .scale = 1.45},
            {.text = texts.load("Click on the dirt mounds to find your hidden loot!"),
             .style = comic(44),
             .at = {130, -58},
             .width = 500,
             .wraps = true},
            {"DialogButton", base::text::toUpper(texts.load("Play")), comic(36), {130, 104}, 190},
        };
    }
};

}  // namespace bonus::dog::ui::screens::start
