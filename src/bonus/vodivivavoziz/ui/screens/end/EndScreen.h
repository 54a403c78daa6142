/*
 * Describes the closing card of the skeleton game as a list of pieces, which the base class asks
 * for through describe() and describeBehind(). The ids on some pieces mark the close button, the
 * payout text and the skip button. The places are offsets that may be negative.
 */
#pragma once
#include "bonus/pick/Amount.h"
#include "bonus/pick/Figure.h"
#include "bonus/pick/VerdictEndScreen.h"
#include "bonus/vodivivavoziz/ui/screens/Lettering.h"
#include "bonus/vodivivavoziz/ui/screens/game/GameScreen.h"

namespace bonus::vodivivavoziz::ui::screens::end {

// What the shots were worth. Nobody was hurt: the skeleton has put himself together again, and dances.
class EndScreen : public pick::VerdictEndScreen<game::GameScreen> {
public:
    using VerdictEndScreen::VerdictEndScreen;

protected:
    // The slate fills most of the frame, and would hide the coins.
    std::vector<pick::Card::Piece> describeBehind() const override { return {{.picture = "DialogBg"}}; }
    // Needs the result to be set first, because _payout is 0 until then. The heading follows
    // didWin() and the amount follows _payout, so a lost game can show coins under Game Over. The
    // skeleton cheers in both cases.
    std::vector<pick::Card::Piece> describe() const override {
        XMLLocalString& texts = *Core::localString;
        return {
            {.picture = "EndShade", .at = {92, -10}},
            {.at = {-220, 146}, .animation = "Bones", .act = pick::Figure::CHEER, .scale = 1.05},
            {.picture = "EndCloseButton", .at = {286, -158}, .id = CLOSE_ID},
            {.text = texts.load(didWin() ? "Well Done!" : "Game Over"),
             .style = hewn(40),
             .at = {86, -140},
             .width = 340},
            {.text = texts.load("You Won:"), .style = hewn(28, PALE_BLUE), .at = {92, -84}, .width = 340},
            {.text = pick::amountText(_payout), .style = hewn(62, GOLD), .at = {92, -20}, .width = 380, .id = WIN_ID},
            {.picture = "EndCoinIcon", .at = {26, 40}},
            {.text = texts.load("Coins"), .style = hewn(28, GOLD), .at = {110, 40}, .width = 170},
            {"DialogButton", base::text::toUpper(texts.load("Skip")), hewn(24), {92, 110}, 130, false, SKIP_ID},
        };
    }
};

}  // namespace bonus::vodivivavoziz::ui::screens::end
