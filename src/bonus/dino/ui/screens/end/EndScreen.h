/*
 * Lays out the closing card as a list of pieces, with the payout written in as it stands when
 * describe() is called.
 */
#pragma once
#include "bonus/dino/ui/screens/Lettering.h"
#include "bonus/pick/Amount.h"
#include "bonus/pick/CardEndScreen.h"
#include "bonus/pick/Figure.h"

namespace bonus::dino::ui::screens::end {

// What the three of a kind have paid, and their proud mother.
class EndScreen : public pick::CardEndScreen {
protected:
    // Core::localString must be set by then. Texts are looked up in their original spelling and
    // put in capitals afterwards, since the lookup goes by the exact key. Named fields have to
    // keep the order in which Piece declares them; the last piece goes by position, so it must
    // spell out false for wraps to reach its id.
    std::vector<pick::Card::Piece> describe() const override {
        XMLLocalString& texts = *Core::localString;
        return {
            {.picture = "DialogBg"},
            {.picture = "StartIcon", .at = {-222, -104}},
            {.at = {-222, 156}, .animation = "Rex", .act = pick::Figure::CHEER, .scale = 0.85},
            {.picture = "EndCloseButton", .at = {296, -170}, .id = CLOSE_ID},
            {.text = base::text::toUpper(texts.load("Well Done!")),
             .style = toonish(40),
             .at = {66, -136},
             .width = 360},
            {.text = base::text::toUpper(texts.load("You Won:")), .style = toonish(28), .at = {66, -82}, .width = 360},
            {.text = pick::amountText(_payout),
             .style = toonish(80, LIME),
             .at = {66, -14},
             .width = 400,
             .id = WIN_ID},
            {.text = base::text::toUpper(texts.load("Coins")), .style = toonish(28), .at = {66, 42}, .width = 300},
            {"EndButton", base::text::toUpper(texts.load("Skip")), toonish(30), {66, 104}, 130, false, SKIP_ID},
        };
    }
};

}  // namespace bonus::dino::ui::screens::end
