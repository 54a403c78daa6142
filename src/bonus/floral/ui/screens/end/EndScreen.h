/*
 * Supplies the closing card as data: describe() returns pictures, texts and buttons as a list of
 * pieces for the inherited card screen. The ids that come with CardEndScreen mark the pieces that
 * have a role beyond being shown: the close button, the skip button and the amount.
 */
#pragma once
#include "bonus/floral/ui/screens/Lettering.h"
#include "bonus/pick/Amount.h"
#include "bonus/pick/CardEndScreen.h"
#include "bonus/pick/Figure.h"

namespace bonus::floral::ui::screens::end {

// The card that tells what the pots have paid, with the gardener and his roses.
class EndScreen : public pick::CardEndScreen {
protected:
    // The payout becomes text at this moment, so it must be set before the card is described. A
    // later change does not reach a list already returned.
    std::vector<pick::Card::Piece> describe() const override {
        XMLLocalString& texts = *Core::localString;
        const TextStyle win = script(62, 0xFEFF51, {OUTLINE});
        const TextStyle label = script(22, WHITE, {OUTLINE});
        return {
            {.picture = "EndBg"},
            {.at = {-205, 128}, .animation = "Gardener", .act = pick::Figure::CHEER, .scale = 0.85},
            {.picture = "EndCloseButton", .at = {300, -140}, .id = CLOSE_ID},
            {.text = texts.load("You Won:"), .style = script(34, WHITE, {OUTLINE}), .at = {80, -104}, .width = 340},
            {.text = pick::amountText(_payout), .style = win, .at = {80, -34}, .width = 330, .id = WIN_ID},
            {.text = base::text::toLower(texts.load("Coins")),
             .style = script(30, 0xFEFF51, {OUTLINE}),
             .at = {80, 24},
             .width = 200},
            {"EndSkipButton", texts.load("Skip"), label, {80, 100}, 130, false, SKIP_ID},
        };
    }
};

}  // namespace bonus::floral::ui::screens::end
