/*
 * Lays out the opening card as a list of pieces: the dialog, its pictures, the rule of the game
 * and the button that starts it.
 */
#pragma once
#include "bonus/dino/ui/screens/Lettering.h"
#include "bonus/pick/CardStartScreen.h"
#include "bonus/pick/Figure.h"
#include "main/Core.h"

namespace bonus::dino::ui::screens::start {

// The rule, and the mother of the eggs.
class StartScreen : public pick::CardStartScreen {
protected:
    // Reads the texts through Core::localString, which must be set by then. Only the button is put
    // in capitals, after the lookup. The rule is the one text that wraps, within a width of 350.
    std::vector<pick::Card::Piece> describe() const override {
        XMLLocalString& texts = *Core::localString;
        return {
            {.picture = "DialogBg"},
            {.picture = "StartIcon", .at = {-196, -88}},
            {.at = {-196, 152}, .animation = "Rex", .act = pick::Figure::IDLE, .scale = 0.95},
            {.text = texts.load("BONUS ROUND!"), .style = toonish(50), .at = {82, -116}, .width = 360},
            {.text = texts.load("Pick 3 of the same dinosaur eggs to win!"),
             .style = toonish(35),
             .at = {82, -4},
             .width = 350,
             .wraps = true},
            {"EndButton", base::text::toUpper(texts.load("Start")), toonish(30), {82, 118}, 130},
        };
    }
};

}  // namespace bonus::dino::ui::screens::start
