#pragma once
#include "bonus/BaseBonusGame.h"
#include "bonus/dog/ui/screens/end/EndScreen.h"
#include "bonus/dog/ui/screens/game/GameScreen.h"
#include "bonus/dog/ui/screens/start/StartScreen.h"

namespace bonus::dog {

// Twelve mounds with five kinds of loot. The first kind that is dug up three times wins.
class BonusDog : public BaseBonusGame {
protected:
    void setUp() override {
        const auto gameScreen = create<ui::screens::game::GameScreen>();
        setStartScreen(create<ui::screens::start::StartScreen>());
        setGameScreen(gameScreen);
        setEndScreen(create<ui::screens::end::EndScreen>(gameScreen));
    }
};

}  // namespace bonus::dog
