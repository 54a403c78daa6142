/*
 * Lists the pieces of the opening card: background, creature, header, hint and a gold start word.
 * The creature plays the same idle animation that the game screen's sleep() shows. describe()
 * looks up its texts when it is called, so Core::localString has to be set by then.
 */
#pragma once
#include "bonus/ashtaria2/ui/screens/Lettering.h"
#include "bonus/pick/CardStartScreen.h"
#include "main/Core.h"

namespace bonus::ashtaria2::ui::screens::start {

// A warning, beside him who sleeps.
class StartScreen : public pick::CardStartScreen {
protected:
    std::vector<pick::Card::Piece> describe() const override {
        XMLLocalString& texts = *Core::localString;
        return {
            {.picture = "StartBg"},
            {.at = {-170, 146}, .animation = "GameSpiderIdle", .scale = 0.96},
            {.picture = "StartHeader", .at = {0, -146}},
            {.text = texts.load("Grab as many gems as you can but don't get caught!"),
             .style = chronicled(28),
             .at = {154, -16},
             .width = 290,
             .wraps = true},
            {.text = base::text::toUpper(texts.load("Start")),
             .style = chronicled(44, GOLD),
             .at = {154, 108},
             .width = 280},
        };
    }
};

}  // namespace bonus::ashtaria2::ui::screens::start
