/*
 * Lists what stands on the card before the game: the genie, a picture and a line for what to pick
 * and what to avoid, and the start button. It has no state of its own.
 */
#pragma once
#include "bonus/ashtaria/ui/screens/Lettering.h"
#include "bonus/pick/CardStartScreen.h"
#include "bonus/pick/Figure.h"
#include "main/Core.h"

namespace bonus::ashtaria::ui::screens::start {

// What to look for, and what not. The genie knows the market.
class StartScreen : public pick::CardStartScreen {
protected:
    // Texts are looked up at the call, through a pointer that must be set. Long lines set wraps
    // along with their width. The button's values go by position, and rely on the order of the
    // fields in Piece.
    std::vector<pick::Card::Piece> describe() const override {
        XMLLocalString& texts = *Core::localString;
        return {
            {.picture = "StartBg"},
            {.at = {-236, 156}, .animation = "Genie", .act = pick::Figure::IDLE, .scale = 1.08},
            {.picture = "StartBag", .at = {-72, -84}},
            {.text = texts.load("Win big coins by picking an item from each merchant!"),
             .style = plain(27),
             .at = {138, -84},
             .width = 310,
             .wraps = true},
            {.picture = "StartSkull", .at = {-72, 28}},
            {.text = texts.load("Be careful and avoid the cursed skulls."),
             .style = plain(27),
             .at = {138, 28},
             .width = 310,
             .wraps = true},
            {"StartButton", base::text::toUpper(texts.load("Start")), plain(30), {106, 116}, 170},
        };
    }
};

}  // namespace bonus::ashtaria::ui::screens::start
