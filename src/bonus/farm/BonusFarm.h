#pragma once
#include "bonus/BaseBonusGame.h"
#include "bonus/farm/ui/screens/end/EndScreen.h"
#include "bonus/farm/ui/screens/game/GameScreen.h"
#include "bonus/farm/ui/screens/start/StartScreen.h"

namespace bonus::farm {

// Nine sheep to shear. One of them is a wolf, and ends it.
class BonusFarm : public BaseBonusGame {
protected:
    void setUp() override {
        const auto gameScreen = create<ui::screens::game::GameScreen>();
        setStartScreen(create<ui::screens::start::StartScreen>());
        setGameScreen(gameScreen);
        setEndScreen(create<ui::screens::end::EndScreen>(gameScreen));
    }
};

}  // namespace bonus::farm
