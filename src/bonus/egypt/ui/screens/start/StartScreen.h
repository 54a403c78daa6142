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
        return {
            {.picture = "DialogBg"},
            {"StartTitle", texts.load("BONUS ROUND!"), carved(34, GOLD), {0, -138}, 300},
            {.picture = "StartCat", .at = {-236, 24}},
            {.at = {236, 142}, .animation = "Bast", .act = pick::Figure::IDLE, .scale = 0.95},
            {.text = texts.load("Free the ghosts of ancient cats and get rewarded with treasure for each ghost you set "
                                "free! Beware, some ghosts may turn back into cats and run away!"),
             .style = carved(20),
             .at = {0, -4},
             .width = 362,
             .wraps = true},
            {"StartButton", base::text::toUpper(texts.load("Start!")), carved(38), {0, 124}, 170},
        };
    }
};

}  // namespace bonus::egypt::ui::screens::start
