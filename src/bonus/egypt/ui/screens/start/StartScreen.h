/*
 * Describes the start card of the cat game as a list of pieces for the base class: the title, the
 * legend between a statue and the guarding cat, and the button that starts the game.
 */
#pragma once
#include "bonus/egypt/ui/screens/Lettering.h"
#include "bonus/pick/CardStartScreen.h"
#include "bonus/pick/Figure.h"
#include "main/Core.h"

namespace bonus::egypt::ui::screens::start {

// The legend of the statues, beside one of them and the cat who guards the tomb.
class StartScreen : public pick::CardStartScreen {
protected:
    std::vector<pick::Card::Piece> describe() const override {
        XMLLocalString& texts = *Core::localString;
        // Order matters, as the background has to lie below the rest. The legend is one string,
        // joined from two literals, and the lookup needs it whole. It is the one text that wraps,
        // within 470.
        return {
            {.picture = "DialogBg"},
            {"StartTitle", texts.load("BONUS ROUND!"), carved(42, GOLD), {0, -180}, 380},
            {.picture = "StartCat", .at = {-306, 32}},
            {.at = {306, 186}, .animation = "Bast", .act = pick::Figure::IDLE, .scale = 1.25},
            {.text = texts.load("Free the ghosts of ancient cats and get rewarded with treasure for each ghost you set "
                                "free! Beware, some ghosts may turn back into cats and run away!"),
             .style = carved(26),
             .at = {0, -6},
             .width = 470,
             .wraps = true},
            {"StartButton", base::text::toUpper(texts.load("Start!")), carved(48), {0, 158}, 220},
        };
    }
};

}  // namespace bonus::egypt::ui::screens::start
