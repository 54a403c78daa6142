#pragma once
#include "bonus/BaseBonusGame.h"
#include "bonus/africa/ui/screens/end/EndScreen.h"
#include "bonus/africa/ui/screens/game/GameScreen.h"
#include "bonus/africa/ui/screens/start/StartScreen.h"

namespace bonus::africa {

// Nine crates with seven masks. Two dancers sleep in the others, and waking both ends it.
class BonusAfrica : public BaseBonusGame {
protected:
    void setUp() override {
        const auto gameScreen = create<ui::screens::game::GameScreen>();
        setStartScreen(create<ui::screens::start::StartScreen>());
        setGameScreen(gameScreen);
        setEndScreen(create<ui::screens::end::EndScreen>(gameScreen));
    }
};

}  // namespace bonus::africa
