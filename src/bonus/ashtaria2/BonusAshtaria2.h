#pragma once
#include "bonus/BaseBonusGame.h"
#include "bonus/ashtaria2/ui/screens/end/EndScreen.h"
#include "bonus/ashtaria2/ui/screens/game/GameScreen.h"
#include "bonus/ashtaria2/ui/screens/start/StartScreen.h"

namespace bonus::ashtaria2 {

// Five gems, taken one by one from a dragon who may wake.
class BonusAshtaria2 : public BaseBonusGame {
protected:
    void setUp() override {
        const auto gameScreen = create<ui::screens::game::GameScreen>();
        setStartScreen(create<ui::screens::start::StartScreen>());
        setGameScreen(gameScreen);
        setEndScreen(create<ui::screens::end::EndScreen>(gameScreen));
    }
};

}  // namespace bonus::ashtaria2
