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
        return {
            {.picture = "CardBg"},
            {.at = {-208, 144}, .animation = "Bride", .act = pick::Figure::CHEER, .scale = 1.02},
            {.text = texts.load("WIN") + ": " + pick::amountText(_presents.getwin()),
             .style = vowed(26),
             .at = {86, -122},
             .width = 360},
            {.text = texts.loadNumber("MULTIPLIER x{number}", _presents.getMultipliers()),
             .style = vowed(26, MINT),
             .at = {86, -86},
             .width = 360},
            {.text = texts.load("YOU WON"), .style = vowed(28, PEACH), .at = {86, -44}, .width = 340},
            {.text = pick::amountText(_payout), .style = vowed(62, GOLD), .at = {86, 10}, .width = 370, .id = WIN_ID},
            {.text = texts.load("COINS"), .style = vowed(24, PEACH), .at = {86, 56}, .width = 200},
            {"CardButton", base::text::toUpper(texts.load("Collect")), vowed(28), {86, 108}, 150, false, SKIP_ID},
        };
    }

private:
    const game::GameScreen& _presents;
};

}  // namespace bonus::bridalbliss::ui::screens::end
