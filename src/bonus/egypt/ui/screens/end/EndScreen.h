#pragma once
#include "bonus/egypt/ui/screens/Lettering.h"
#include "bonus/egypt/ui/screens/game/GameScreen.h"
#include "bonus/pick/Amount.h"
#include "bonus/pick/Figure.h"
#include "bonus/pick/VerdictEndScreen.h"

namespace bonus::egypt::ui::screens::end {

// What the jewels were worth. The guard of the tomb is proud, or yawns.
class EndScreen : public pick::VerdictEndScreen<game::GameScreen> {
public:
    using VerdictEndScreen::VerdictEndScreen;

protected:
    std::vector<pick::Card::Piece> describe() const override {
        XMLLocalString& texts = *Core::localString;
        const char* const act = didWin() ? pick::Figure::CHEER : pick::Figure::IDLE;
        return {
            {.picture = "DialogBg"},
            {.at = {-236, 142}, .animation = "Bast", .act = act, .scale = 0.95},
            {.at = {236, 142}, .animation = "Bast", .act = act, .scale = -0.95},
            {didWin() ? "EndTitleWin" : "EndTitleLose",
             texts.load(didWin() ? "WELL DONE" : "Game Over!"),
             carved(34, GOLD),
             {0, -138},
             300},
            {.picture = "EndCloseButton", .at = {296, -170}, .id = CLOSE_ID},
            {.text = texts.load("You Won:"), .style = carved(30), .at = {0, -78}, .width = 320},
            {.text = pick::amountText(_payout), .style = carved(62, GOLD), .at = {0, -18}, .width = 330, .id = WIN_ID},
            {.picture = "EndCoinIcon", .at = {-72, 42}},
            {.text = base::text::toLower(texts.load("Coins")), .style = carved(30, GOLD), .at = {22, 42}, .width = 200},
            {"EndButton", base::text::toUpper(texts.load("Skip")), carved(30), {0, 118}, 130, false, SKIP_ID},
        };
    }
};

}  // namespace bonus::egypt::ui::screens::end
