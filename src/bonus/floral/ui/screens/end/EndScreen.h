#pragma once
#include "bonus/floral/ui/screens/Lettering.h"
#include "bonus/pick/Amount.h"
#include "bonus/pick/CardEndScreen.h"

namespace bonus::floral::ui::screens::end {

// The card that tells what the pots have paid.
class EndScreen : public pick::CardEndScreen {
protected:
    std::vector<pick::Card::Piece> describe() const override {
        XMLLocalString& texts = *Core::localString;
        const TextStyle win = script(30, 0xFEFF51);
        const TextStyle label = script(22, WHITE, {OUTLINE});
        return {
            {.picture = "EndBg"},
            {.picture = "EndCloseButton", .at = {300, -140}, .id = CLOSE_ID},
            {.text = texts.load("You Won:"), .style = script(30), .at = {-185, -22}, .width = 190},
            {.text = pick::amountText(_payout), .style = win, .at = {185, -40}, .width = 100, .id = WIN_ID},
            {.text = base::text::toLower(texts.load("Coins")), .style = win, .at = {185, -6}, .width = 200},
            {"EndSkipButton", texts.load("Collect"), label, {0, 100}, 130, false, SKIP_ID},
        };
    }
};

}  // namespace bonus::floral::ui::screens::end
