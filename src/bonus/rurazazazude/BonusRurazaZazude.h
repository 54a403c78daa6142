#pragma once
#include "bonus/BaseBonusGame.h"
#include "bonus/rurazazazude/ui/screens/end/EndScreen.h"
#include "bonus/rurazazazude/ui/screens/game/GameScreen.h"
#include "bonus/rurazazazude/ui/screens/start/StartScreen.h"

namespace bonus::rurazazazude {

// Rubber ducks race across the pool. The first three meet again, and the first two of those swim the final.
class BonusRurazaZazude : public BaseBonusGame {
protected:
    void setUp() override {
        const auto race = create<ui::screens::game::GameScreen>();
        setStartScreen(create<ui::screens::start::StartScreen>());
        setGameScreen(race);
        setEndScreen(create<ui::screens::end::EndScreen>(*race));
    }
};

}  // namespace bonus::rurazazazude
