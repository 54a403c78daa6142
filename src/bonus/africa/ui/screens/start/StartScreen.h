/*
 * Lists what stands on the card before the game: the title, the crate and the dancer with their
 * warnings, and the button that starts it. The screen keeps no state, and leaves the list to its
 * base.
 */
#pragma once
#include "bonus/africa/ui/screens/Lettering.h"
#include "bonus/pick/CardStartScreen.h"
#include "bonus/pick/Figure.h"
#include "main/Core.h"

namespace bonus::africa::ui::screens::start {

// What is in the crates, and who.
class StartScreen : public pick::CardStartScreen {
protected:
    // The texts are looked up when this is called, so Core::localString must be set by then.
    // Pieces with named fields leave the others at their defaults. The button gives its values by
    // position, so a change in the order of the fields of Piece would shift their meaning there.
    std::vector<pick::Card::Piece> describe() const override {
        XMLLocalString& texts = *Core::localString;
        return {
            {.picture = "DialogBg"},
            {.picture = "StartTitle", .at = {0, -206}},
            {.text = texts.load("Safari Resort Bonus Game:"), .style = carved(26), .at = {0, -228}, .width = 470},
            {.text = texts.load("Tribal Mask Madness!"), .style = carved(40, AMBER), .at = {0, -190}, .width = 470},
            {.picture = "StartCrate", .at = {-278, -72}},
            {.text = texts.load("Search crates for tribal masks to win coins!"),
             .style = carved(32),
             .at = {80, -86},
             .width = 480,
             .wraps = true},
            {.at = {-278, 185}, .animation = "Dancer", .act = pick::Figure::IDLE, .scale = 0.64},
            {.text = texts.load("Watch out! two tribesmen are in the crates."),
             .style = carved(26),
             .at = {80, 2},
             .width = 480,
             .wraps = true},
            {.picture = "StartWarning",
             .text = texts.load("Game ends when you disturb them!"),
             .style = carved(30, WARNING, CREAM),
             .at = {80, 72},
             .width = 460},
            {"DialogButton", texts.load("Start"), carved(34), {80, 138}, 190},
        };
    }
};

}  // namespace bonus::africa::ui::screens::start
