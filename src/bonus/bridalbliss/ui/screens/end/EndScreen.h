/*
 * Lists the pieces of the closing card, with the bride beside the sum won. The coins and
 * multipliers come from the game screen, which must outlive this one, as it keeps a reference.
 * describe() reads them when it is called, so they have to be final by then.
 */
#pragma once
#include "bonus/bridalbliss/ui/screens/Lettering.h"
#include "bonus/bridalbliss/ui/screens/game/GameScreen.h"
#include "bonus/pick/Amount.h"
#include "bonus/pick/CardEndScreen.h"
#include "bonus/pick/Figure.h"

namespace bonus::bridalbliss::ui::screens::end {

// The coins of all presents, times what was found beside them.
class EndScreen : public pick::CardEndScreen {
public:
    explicit EndScreen(const game::GameScreen& presents) : CardEndScreen({"BB_BonusGameEnd"}), _presents(presents) {}

protected:
    std::vector<pick::Card::Piece> describe() const override {
        XMLLocalString& texts = *Core::localString;
        // Called for what it leaves behind in texts: the next line fills the second placeholder
        // into that same text. No other text may be loaded between them, and the placeholder must
        // be spelled alike in both.
        texts.loadNumber("WIN: {number}   MULTIPLIER: x{mutiplierNumber}", static_cast<double>(_presents.getwin()));
        const std::string found = texts.replaceNumber(_presents.getMultipliers(), false, "{mutiplierNumber}");
        // Cuts the sentence around the number, so that the sum can stand large between its halves,
        // YOU WIN: above and COINS! below.
        auto words = texts.splitMessage("{number}", "YOU WIN: {number} COINS!");
        words.resize(3);  // a text that lacks the number has no parts
        return {
            {.picture = "CardBg"},
            {.at = {-200, 138}, .animation = "Bride", .act = pick::Figure::CHEER, .scale = 0.96},
            {.text = found, .style = vowed(26, MINT), .at = {108, -132}, .width = 360},
            {.text = std::string(base::text::trim(words.front())), .style = vowed(32), .at = {108, -84}, .width = 350},
            {.text = pick::amountText(_payout), .style = vowed(72, GOLD), .at = {108, -24}, .width = 330, .id = WIN_ID},
            {.text = std::string(base::text::trim(words.back())), .style = vowed(28), .at = {108, 36}, .width = 350},
            {"CardButton", base::text::toUpper(texts.load("Skip")), vowed(28), {102, 108}, 150, false, SKIP_ID},
        };
    }

private:
    const game::GameScreen& _presents;
};

}  // namespace bonus::bridalbliss::ui::screens::end
