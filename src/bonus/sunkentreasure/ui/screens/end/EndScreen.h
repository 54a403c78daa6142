/*
 * Describes the closing card of the balloon game, with the payout in the middle and two ways to
 * leave it. The amount, the close button and the skip button carry ids that tell them apart from
 * the plain decoration.
 */
#pragma once
#include "bonus/pick/Amount.h"
#include "bonus/pick/CardEndScreen.h"
#include "bonus/pick/Figure.h"
#include "bonus/sunkentreasure/ui/screens/Lettering.h"

namespace bonus::sunkentreasure::ui::screens::end {

// What the throws have paid. The octopus is as glad as the player, and still has all his arms.
class EndScreen : public pick::CardEndScreen {
protected:
    std::vector<pick::Card::Piece> describe() const override {
        XMLLocalString& texts = *Core::localString;
        // The heading has the same place as its EndTitle picture, so the two must be moved
        // together. The skip button is written by position, so its values have to keep the order
        // of Piece's fields: picture, text, style, place, width, a flag and the id.
        return {
            {.picture = "DialogBg"},
            {.picture = "EndTitle", .at = {0, -222}},
            {.text = base::text::toUpper(texts.load("Well Done!")),
             .style = bubbly(46, FOAM),
             .at = {0, -222},
             .width = 400},
            {.at = {-274, 196}, .animation = "Octopus", .act = pick::Figure::CHEER, .scale = 1.2},
            {.at = {292, -10}, .animation = "Balloons", .scale = 1.2},
            {.picture = "EndCloseButton", .at = {384, -196}, .id = CLOSE_ID},
            {.text = texts.load("YOU WON"), .style = bubbly(34), .at = {20, -128}, .width = 320},
            {.text = pick::amountText(_payout), .style = bubbly(80, GOLD), .at = {20, -52}, .width = 340, .id = WIN_ID},
            {.text = base::text::toUpper(texts.load("Coins")), .style = bubbly(34), .at = {20, 24}, .width = 320},
            {"EndButton", base::text::toUpper(texts.load("Skip")), bubbly(34), {20, 108}, 180, false, SKIP_ID},
        };
    }
};

}  // namespace bonus::sunkentreasure::ui::screens::end
