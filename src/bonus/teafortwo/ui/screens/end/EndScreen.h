/*
 * Describes the closing card of the tea party in two versions, for a win and for a loss. The
 * choice is not stored here: didWin() asks the game screen each time, and the texts, colours and
 * pictures follow from its answer. describeBehind() adds dishes that are the same in both cases.
 */
#pragma once
#include "bonus/pick/Amount.h"
#include "bonus/pick/CardEndScreen.h"
#include "bonus/pick/Figure.h"
#include "bonus/teafortwo/ui/screens/Lettering.h"
#include "bonus/teafortwo/ui/screens/game/GameScreen.h"

namespace bonus::teafortwo::ui::screens::end {

// Who has found all the coins has won. The other one keeps his, and the hostess is glad too.
class EndScreen : public pick::CardEndScreen {
public:
    // The table is held by reference, so it has to outlive this screen.
    explicit EndScreen(const game::GameScreen& table) : CardEndScreen({"GameWin"}, {"GameLose"}), _table(table) {}

protected:
    // Asked when needed rather than copied in the constructor, because the screens are created
    // together, before anything has been picked.
    bool didWin() const override { return _table.didWin(); }
    std::string getShareLabelText() const override {
        return Core::localString->load("Share your win to give free extra coins to your friends!");
    }
    std::vector<pick::Card::Piece> describeBehind() const override {  // tea is served
        // Plates and treats come in pairs at the same place, the plate first so that the treat
        // lies on it. Move both of a pair together.
        return {
            {.picture = "PlateBig", .at = {-406, 40}},    {.picture = "GamePrize0", .at = {-406, 40}},
            {.picture = "PlateSmall", .at = {402, 30}},   {.picture = "GamePrize1", .at = {402, 30}},
            {.picture = "PlateSmall", .at = {-290, 216}}, {.picture = "GamePrize3", .at = {-290, 216}},
            {.picture = "PlateBig", .at = {304, 212}},    {.picture = "GamePrize2", .at = {304, 212}},
        };
    }
    std::vector<pick::Card::Piece> describe() const override {
        XMLLocalString& texts = *Core::localString;
        // The outcome changes the hostess's act, the heading with its colour, and the heap of
        // coins. The payout is shown either way, since a lost game may have paid something too.
        return {
            {.picture = "DialogBg"},
            {.at = {-196, 128},
             .animation = "Teapot",
             .act = didWin() ? pick::Figure::CHEER : pick::Figure::IDLE,
             .scale = 1.25},
            {.text = base::text::toUpper(texts.load(didWin() ? "Well Done!" : "Game Over")),
             .style = iced(46, didWin() ? LEAF : ROSE),
             .at = {106, -118},
             .width = 370},
            {.text = texts.load("You Won:"), .style = iced(30), .at = {106, -66}, .width = 350},
            {.text = pick::amountText(_payout), .style = iced(66, HONEY), .at = {116, -8}, .width = 330, .id = WIN_ID},
            {.text = texts.load("Coins"), .style = iced(28, CREAM), .at = {106, 42}, .width = 200},
            {"ButtonBg", base::text::toUpper(texts.load("Skip")), iced(30), {106, 104}, 150, false, SKIP_ID},
            {.picture = didWin() ? "EndCoinsMany" : "EndCoinsFew", .at = {-150, 128}},
        };
    }

private:
    const game::GameScreen& _table;
};

}  // namespace bonus::teafortwo::ui::screens::end
