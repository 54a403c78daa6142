/*
 * Describes the card that explains the game: a lover on one side, a cyclops on the other, and the
 * task and the start button between them.
 */
#pragma once
#include "bonus/olympus/ui/screens/Lettering.h"
#include "bonus/pick/CardStartScreen.h"
#include "main/Core.h"

namespace bonus::olympus::ui::screens::start {

// Whom to look for, and of whom to beware.
class StartScreen : public pick::CardStartScreen {
protected:
    // The task wraps at 270, from -135 to 135, which leaves room for the pictures at -208 and 208.
    // Its seven must match the vases less the lives in the game screen.
    std::vector<pick::Card::Piece> describe() const override {
        XMLLocalString& texts = *Core::localString;
        return {
            {.picture = "DialogBg"},
            {.text = texts.load("Mount Olympus Bonus Game"), .style = classicBold(36), .at = {0, -142}, .width = 500},
            {.picture = "StartLover", .at = {-208, 4}},
            {.picture = "StartCyclops", .at = {208, 4}},
            {.text = texts.load("Find the 7 lovers of Zeus, but beware of the cyclops!"),
             .style = classic(26),
             .at = {0, -22},
             .width = 270,
             .wraps = true},
            {"EndButton", base::text::toUpper(texts.load("Start")), classicBold(34), {0, 112}, 160},
        };
    }
};

}  // namespace bonus::olympus::ui::screens::start
