#pragma once
#include "bonus/BaseBonusGame.h"
#include "bonus/ashtaria/ui/screens/end/EndScreen.h"
#include "bonus/ashtaria/ui/screens/game/GameScreen.h"
#include "bonus/ashtaria/ui/screens/start/StartScreen.h"

namespace bonus::ashtaria {

// Five merchants with five sacks each. A prize leads on to the next of them, and a cursed skull ends it.
class BonusAshtaria : public BaseBonusGame {
protected:
    void setUp() override {
        const auto gameScreen = create<ui::screens::game::GameScreen>();
        setStartScreen(create<ui::screens::start::StartScreen>());
        setGameScreen(gameScreen);
        setEndScreen(create<ui::screens::end::EndScreen>(gameScreen));
    }
};

}  // namespace bonus::ashtaria
