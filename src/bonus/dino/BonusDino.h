#pragma once
#include "bonus/BaseBonusGame.h"
#include "bonus/dino/ui/screens/end/EndScreen.h"
#include "bonus/dino/ui/screens/game/GameScreen.h"
#include "bonus/dino/ui/screens/start/StartScreen.h"

namespace bonus::dino {

// Fifteen eggs with five kinds of dinosaurs. The first kind that is found three times wins.
class BonusDino : public BaseBonusGame {
protected:
    void setUp() override {
        setStartScreen(create<ui::screens::start::StartScreen>());
        setGameScreen(create<ui::screens::game::GameScreen>());
        setEndScreen(create<ui::screens::end::EndScreen>());
    }
};

}  // namespace bonus::dino
