/*
 * Ends the show with a card that has a title, the coins won and a button to skip. Both didWin and
 * describe rest on how the game screen says its last stage ended. Title and payout are
 * independent, so a lost last stage reads GAME OVER even when earlier stages have paid.
 */
#pragma once
#include "bonus/circus/ui/screens/Lettering.h"
#include "bonus/circus/ui/screens/game/GameScreen.h"
#include "bonus/pick/CardEndScreen.h"
#include "main/Core.h"

namespace bonus::circus::ui::screens::end {

// The win, under a title that tells how the last stage went.
class EndScreen : public pick::CardEndScreen {
public:
    explicit EndScreen(const game::GameScreen& gameScreen)
        : CardEndScreen({.name = "GameWin", .isMusic = true}, {.name = "GameLose", .isMusic = true}),
          _gameScreen(gameScreen) {}

protected:
    // Meaningful once the game has completed, for the answer comes from the stage that was played
    // last.
    bool didWin() const override { return _gameScreen.endedWell(); }
    bool showersCoins() const override { return false; }
    std::vector<pick::Card::Piece> describe() const override {
        XMLLocalString& texts = *Core::localString;
        const std::string title = didWin() ? texts.load("CONGRATULATIONS") : texts.load("GAME OVER");
        const std::string coins = texts.loadNumber("{number} coins", static_cast<double>(_payout));
        std::vector<pick::Card::Piece> pieces{
            {.picture = "EndBgA"},
            {.text = title, .style = kabel(44, GOLDEN), .at = {0, -172}, .width = 370},
            {.text = texts.load("You Won:"), .style = kabel(45), .at = {0, -62}, .width = 400},
            {.text = coins, .style = kabel(45, GOLDEN), .at = {0, 18}, .width = 330, .id = WIN_ID},
            {"SkipButtonA", texts.load("Skip"), kabel(32), {0, 152}, 150, false, SKIP_ID},
        };
        if (didWin()) pieces.push_back({.animation = "Confetti", .loops = false});
        return pieces;
    }

private:
    // Not owned, so the game screen must outlive this one.
    const game::GameScreen& _gameScreen;
};

}  // namespace bonus::circus::ui::screens::end
