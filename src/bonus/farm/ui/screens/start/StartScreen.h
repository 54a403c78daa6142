/*
 * Supplies the farm's start card as data: describe() returns its background, title, grazing sheep,
 * wrapped instruction and button as a list of pieces for the inherited card screen.
 */
#pragma once
#include "bonus/farm/ui/screens/Lettering.h"
#include "bonus/pick/CardStartScreen.h"
#include "main/Core.h"

namespace bonus::farm::ui::screens::start {

// What there is to do, beside a sheep that grazes.
class StartScreen : public pick::CardStartScreen {
protected:
    std::vector<pick::Card::Piece> describe() const override {
        // The texts are looked up anew whenever the card is described, so Core::localString has to
        // be set by then.
        XMLLocalString& texts = *Core::localString;
        return {
            {.picture = "DialogBg"},
            {"StartTitle", texts.load("BONUS ROUND!"), rustic(34), {94, -148}, 340},
            {.at = {-206, 126}, .animation = "GameSheep", .scale = 1.3},
            {.text = texts.load("The sheep are ready for shearing. Shear as many sheep as you can, but beware the wolf "
                                "in sheep's clothing!"),
             .style = outlined(FontCore::razevudEzar, 22),
             .at = {94, -24},
             .width = 370,
             .wraps = true},
            {"DialogButton", texts.load("Start"), rustic(30), {94, 104}, 150},
        };
    }
};

}  // namespace bonus::farm::ui::screens::start
