#pragma once
#include "bonus/leprechaun/ui/screens/Lettering.h"
#include "bonus/pick/Amount.h"
#include "bonus/pick/CardEndScreen.h"
#include "bonus/pick/Figure.h"

namespace bonus::leprechaun::ui::screens::end {

// All three wishes have come true: nobody leaves without coins.
class EndScreen : public pick::CardEndScreen {
protected:
    std::vector<pick::Card::Piece> describe() const override {
        XMLLocalString& texts = *Core::localString;
        return {
            {.picture = "DialogBg"},
            {.at = {-208, 138}, .animation = "Lady", .act = pick::Figure::CHEER, .scale = 1.05},
            {.text = texts.load("You won:"), .style = carved(36), .at = {84, -112}, .width = 370},
            {.text = pick::amountText(_payout), .style = carved(68, GOLD), .at = {84, -44}, .width = 380, .id = WIN_ID},
            {.text = base::text::toLower(texts.load("Coins")), .style = carved(30), .at = {84, 8}, .width = 200},
            {.picture = "EndCoins", .at = {84, 46}},
            {"BlueButton", base::text::toUpper(texts.load("Skip")), carved(30), {84, 106}, 150, false, SKIP_ID},
        };
    }
};

}  // namespace bonus::leprechaun::ui::screens::end
