/*
 * Describes the closing card of the cat game as a list of pieces, whose wording and figures depend
 * on didWin(). The amount is taken from _payout. The pieces with an id are those that the base
 * class must find again: the close button, the amount and the skip button.
 */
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
        // Chosen once, so that both cats act alike. They stand at -312 and 312 with opposite
        // scales, as a pair.
        const char* const act = didWin() ? pick::Figure::CHEER : pick::Figure::IDLE;
        // The ribbon and its words test the same didWin(), so picture and text can't disagree.
        // Captions are translated first and change their case afterwards, since the lookup needs
        // the text as it is written here.
        return {
            {.picture = "DialogBg"},
            {.at = {-312, 186}, .animation = "Bast", .act = act, .scale = 1.1},
            {.at = {312, 186}, .animation = "Bast", .act = act, .scale = -1.1},
            {didWin() ? "EndTitleWin" : "EndTitleLose",
             texts.load(didWin() ? "WELL DONE" : "Game Over!"),
             carved(42, GOLD),
             {0, -180},
             380},
            {.picture = "EndCloseButton", .at = {384, -222}, .id = CLOSE_ID},
            {.text = texts.load("You Won:"), .style = carved(40), .at = {0, -104}, .width = 420},
            {.text = pick::amountText(_payout), .style = carved(82, GOLD), .at = {0, -24}, .width = 430, .id = WIN_ID},
            {.picture = "EndCoinIcon", .at = {-96, 58}},
            {.text = base::text::toLower(texts.load("Coins")), .style = carved(40, GOLD), .at = {28, 58}, .width = 260},
            {"EndButton", base::text::toUpper(texts.load("Skip")), carved(40), {0, 148}, 180, false, SKIP_ID},
        };
    }
};

}  // namespace bonus::egypt::ui::screens::end
