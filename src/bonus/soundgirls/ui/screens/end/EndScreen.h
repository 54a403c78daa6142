/*
 * Describes the closing card, with the cheering DJ, the payout in coins and two ways out, a close
 * button and one to skip. Nothing here depends on how the game went except the amount.
 */
#pragma once
#include "bonus/pick/Amount.h"
#include "bonus/pick/CardEndScreen.h"
#include "bonus/pick/Figure.h"
#include "bonus/soundgirls/ui/screens/Lettering.h"

namespace bonus::soundgirls::ui::screens::end {

// The floor loves the DJ, whatever she found.
class EndScreen : public pick::CardEndScreen {
protected:
    // The ids come from the base class and mark the pieces that are more than decoration: the
    // payout and both buttons. A piece that is replaced has to keep its id.
    std::vector<pick::Card::Piece> describe() const override {
        XMLLocalString& texts = *Core::localString;
        return {
            {.picture = "EndBg"},
            {.at = {-232, 158}, .animation = "Dj", .act = pick::Figure::CHEER, .scale = 0.95},
            {.picture = "EndCloseButton", .at = {292, -170}, .id = CLOSE_ID},
            {.text = texts.load("YOU ARE A GREAT DJ!"), .style = retro(36, MAGENTA), .at = {70, -136}, .width = 380},
            {.text = texts.load("YOU WON"), .style = retro(26), .at = {78, -84}, .width = 360},
            {.text = pick::amountText(_payout),
             .style = retro(70, MAGENTA),
             .at = {78, -22},
             .width = 350,
             .id = WIN_ID},
            {.picture = "EndCoinIcon", .at = {4, 38}},
            {.text = base::text::toUpper(texts.load("Coins")), .style = retro(26), .at = {92, 38}, .width = 200},
            {"EndButton", base::text::toUpper(texts.load("Skip")), retro(28), {78, 106}, 130, false, SKIP_ID},
        };
    }
};

}  // namespace bonus::soundgirls::ui::screens::end
