#pragma once
#include "bonus/BaseBonusGame.h"
#include "bonus/egypt/ui/screens/end/EndScreen.h"
#include "bonus/egypt/ui/screens/game/GameScreen.h"
#include "bonus/egypt/ui/screens/start/StartScreen.h"

namespace bonus::egypt {

// Eleven statues of cats. Most free a ghost that leaves a jewel, and three let a cat escape.
class BonusEgypt : public BaseBonusGame {
protected:
    void setUp() override {
        const auto gameScreen = create<ui::screens::game::GameScreen>();
        setStartScreen(create<ui::screens::start::StartScreen>());
        setGameScreen(gameScreen);
        setEndScreen(create<ui::screens::end::EndScreen>(gameScreen));
    }
};

}  // namespace bonus::egypt
