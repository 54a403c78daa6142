#pragma once
#include "bonus/bridalbliss/ui/screens/Lettering.h"
#include "bonus/bridalbliss/ui/screens/game/GameScreen.h"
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
        texts.loadNumber("WIN: {number}   MULTIPLIER: x{mutiplierNumber}", static_cast<double>(_presents.getwin()));
        const std::string found = texts.replaceNumber(_presents.getMultipliers(), false, "{mutiplierNumber}");
        const std::string won = texts.loadCurrency("YOU WIN: {number} COINS!", static_cast<double>(_payout));
        return {
            {.picture = "CardBg"},
            {.at = {-194, 138}, .animation = "Bride", .act = pick::Figure::CHEER, .scale = 0.96},
            {.text = found, .style = vowed(28, MINT), .at = {102, -92}, .width = 370},
            {.text = won, .style = vowed(62, GOLD), .at = {102, -14}, .width = 380, .id = WIN_ID},
            {"CardButton", base::text::toUpper(texts.load("Skip")), vowed(28), {102, 108}, 150, false, SKIP_ID},
        };
    }

private:
    const game::GameScreen& _presents;
};

}  // namespace bonus::bridalbliss::ui::screens::end
