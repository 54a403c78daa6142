/*
 * Lists what stands on the card after the game: the dragon, the verdict, the coins and the
 * buttons. It keeps nothing itself, and takes outcome and payout from what its base provides.
 */
#pragma once
#include "bonus/ashtaria2/ui/screens/Lettering.h"
#include "bonus/ashtaria2/ui/screens/game/GameScreen.h"
#include "bonus/pick/Amount.h"
#include "bonus/pick/Figure.h"
#include "bonus/pick/VerdictEndScreen.h"

namespace bonus::ashtaria2::ui::screens::end {

// What the thief has carried off. The dragon mourns his gems, or is proud of the rest.
class EndScreen : public pick::VerdictEndScreen<game::GameScreen> {
public:
    using VerdictEndScreen::VerdictEndScreen;

protected:
    // didWin() decides two pieces, which must agree: a win gives a sighing dragon and "Well
    // Done!", a loss a cheering one and "Game Over!".
    std::vector<pick::Card::Piece> describe() const override {
        XMLLocalString& texts = *Core::localString;
        // Number and word are joined into one text, so that they stay centred together however
        // long the number is, and share a width of 320. The word is translated before it is put in
        // lower case.
        const std::string coins = pick::amountText(_payout) + " " + base::text::toLower(texts.load("Coins"));
        return {
            {.picture = "EndBg"},
            {.at = {-186, 146},
             .animation = "Dragon",
             .act = didWin() ? pick::Figure::SIGH : pick::Figure::CHEER,
             .scale = 0.86},
            {.picture = "EndCloseButton", .at = {286, -158}, .id = CLOSE_ID},
            {.text = texts.load(didWin() ? "Well Done!" : "Game Over!"),
             .style = chronicled(46, GOLD),
             .at = {130, -128},
             .width = 256},
            {.text = texts.load("You Won:"), .style = chronicled(30), .at = {130, -72}, .width = 300},
            {.text = coins,
             .style = chronicled(60, GOLD, "center", FontCore::oldLondonFont),
             .at = {130, -8},
             .width = 320,
             .id = WIN_ID},
            {.picture = "EndCoinIcon", .at = {130, 46}},
            {"EndButton", base::text::toUpper(texts.load("Skip")), chronicled(28), {130, 108}, 130, false, SKIP_ID},
        };
    }
};

}  // namespace bonus::ashtaria2::ui::screens::end
