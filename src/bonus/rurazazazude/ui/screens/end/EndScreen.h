/*
 * Lays out the card that closes the game, with the captain, a headline, the payout and a button to
 * leave. It asks the game screen whether the duck got past the first race, and this one answer
 * picks the captain's act, the headline and its colour. The payout is shown either way.
 */
#pragma once
#include "bonus/pick/Amount.h"
#include "bonus/pick/CardEndScreen.h"
#include "bonus/pick/Figure.h"
#include "bonus/rurazazazude/ui/screens/Lettering.h"
#include "bonus/rurazazazude/ui/screens/game/GameScreen.h"

namespace bonus::rurazazazude::ui::screens::end {

// Whose duck has qualified at least once has won. The other one has his coins, too.
class EndScreen : public pick::CardEndScreen {
public:
    explicit EndScreen(const game::GameScreen& races) : CardEndScreen({"GameWin"}, {"GameLose"}), _races(races) {}

protected:
    // This is not GameScreen::didWin(), which asks for the first place in the last race run. A
    // duck that is second in the final has won here, too.
    bool didWin() const override { return _races.didQualify(); }
    std::string getShareLabelText() const override {
        return Core::localString->load("SHARE YOUR GOOD LUCK WITH YOUR FRIENDS");
    }
    std::vector<pick::Card::Piece> describe() const override {
        XMLLocalString& texts = *Core::localString;
        return {
            {.picture = "CardBg"},
            {.at = {-204, 98}, .animation = "Captain", .act = didWin() ? pick::Figure::CHEER : pick::Figure::SIGH},
            {.text = texts.load(didWin() ? "CONGRATULATIONS" : "GAME OVER"),
             .style = painted(38, didWin() ? GREEN : RED),
             .at = {96, -122},
             .width = 350},
            {.text = texts.load("YOU WON"), .style = painted(28), .at = {96, -76}, .width = 340},
            {.text = pick::amountText(_payout),
             .style = painted(68, YELLOW),
             .at = {104, -16},
             .width = 336,
             .id = WIN_ID},
            {.text = texts.load("COINS"), .style = painted(26), .at = {96, 38}, .width = 200},
            {"CardButton", base::text::toUpper(texts.load("Skip")), painted(30), {96, 100}, 150, false, SKIP_ID},
        };
    }

private:
    // Only a reference is held, so the game screen has to outlive this one.
    const game::GameScreen& _races;
};

}  // namespace bonus::rurazazazude::ui::screens::end
