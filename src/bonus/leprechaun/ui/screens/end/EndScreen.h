/*
 * Supplies the leprechaun's closing card as data: describe() returns the pieces, with the cheering
 * lady on the left and the winnings on the right. The amount and the skip button carry ids of the
 * inherited card screen.
 */
#pragma once
#include "bonus/leprechaun/ui/screens/Lettering.h"
#include "bonus/pick/Amount.h"
#include "bonus/pick/CardEndScreen.h"
#include "bonus/pick/Figure.h"

namespace bonus::leprechaun::ui::screens::end {

// All three wishes have come true: nobody leaves without coins.
class EndScreen : public pick::CardEndScreen {
protected:
    // Reads the payout when called, so it has to be known before the card is described.
    std::vector<pick::Card::Piece> describe() const override {
        XMLLocalString& texts = *Core::localString;
        return {
            {.picture = "DialogBg", .at = {0, 28}},
            {.at = {-214, 196}, .animation = "Lady", .act = pick::Figure::CHEER},
            {.text = texts.load("You won:"), .style = carved(38), .at = {133, -96}, .width = 340},
            {.text = pick::amountText(_payout),
             .style = carved(74, GOLD),
             .at = {133, -28},
             .width = 360,
             .id = WIN_ID},
            {.text = base::text::toLower(texts.load("Coins")), .style = carved(32), .at = {133, 28}, .width = 200},
            {.picture = "EndCoins", .at = {133, 76}},
            {"BlueButton", base::text::toUpper(texts.load("Skip")), carved(30), {133, 144}, 150, false, SKIP_ID},
        };
    }
};

}  // namespace bonus::leprechaun::ui::screens::end
