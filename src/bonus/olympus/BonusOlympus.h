#pragma once
#include "bonus/BaseBonusGame.h"
#include "bonus/olympus/ui/screens/end/EndScreen.h"
#include "bonus/olympus/ui/screens/game/GameScreen.h"
#include "bonus/olympus/ui/screens/start/StartScreen.h"

namespace bonus::olympus {

// Nine vases with seven nymphs and two cyclopes. Zeus looks for the ones, and strikes the others.
class BonusOlympus : public BaseBonusGame {
protected:
    void setUp() override {
        const auto gameScreen = create<ui::screens::game::GameScreen>();
        setStartScreen(create<ui::screens::start::StartScreen>());
        setGameScreen(gameScreen);
        setEndScreen(create<ui::screens::end::EndScreen>(gameScreen));
    }
};

}  // namespace bonus::olympus
