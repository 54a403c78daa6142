/*
 * Lists the pieces of the closing card: two cheering crabs, the words of praise, the sum won, and
 * a close and a skip button. describe() writes _payout into its piece at the moment it is called,
 * so the payout has to be known before.
 */
#pragma once
#include "bonus/beach/ui/screens/Lettering.h"
#include "bonus/pick/Amount.h"
#include "bonus/pick/CardEndScreen.h"
#include "bonus/pick/Figure.h"

namespace bonus::beach::ui::screens::end {

// What the treasures are worth, and the crabs that dance around it.
class EndScreen : public pick::CardEndScreen {
protected:
    std::vector<pick::Card::Piece> describe() const override {
        XMLLocalString& texts = *Core::localString;
        // The crabs stand 256 to both sides of the middle, the second with its scale negated; move
        // or resize them as a pair.
        return {
            {.picture = "DialogBg"},
            {.at = {-256, 158}, .animation = "Crab", .act = pick::Figure::CHEER, .scale = 0.74},
            {.at = {256, 158}, .animation = "Crab", .act = pick::Figure::CHEER, .scale = -0.74},
            {.picture = "EndCloseButton", .at = {292, -172}, .id = CLOSE_ID},
            {.text = base::text::toUpper(texts.load("Well Done!")),
             .style = beachy(50, SUN),
             .at = {0, -142},
             .width = 420},
            {.text = base::text::toUpper(texts.load("You Won:")), .style = beachy(28), .at = {0, -82}, .width = 360},
            {.text = pick::amountText(_payout), .style = beachy(70, SUN), .at = {0, -18}, .width = 380, .id = WIN_ID},
            {.text = texts.load("Coins"), .style = beachy(28), .at = {0, 42}, .width = 300},
            {"EndButton", base::text::toUpper(texts.load("Skip")), beachy(30), {0, 118}, 130, false, SKIP_ID},
        };
    }
};

}  // namespace bonus::beach::ui::screens::end
