#pragma once
#include "bonus/BaseBonusGame.h"
#include "bonus/sunkentreasure/ui/screens/end/EndScreen.h"
#include "bonus/sunkentreasure/ui/screens/game/GameScreen.h"
#include "bonus/sunkentreasure/ui/screens/start/StartScreen.h"

namespace bonus::sunkentreasure {

// A knife spins for the number of throws, and each throw bursts one of seven balloons.
class BonusSunkenTreasure : public BaseBonusGame {
protected:
    void setUp() override {
        setStartScreen(create<ui::screens::start::StartScreen>());
        setGameScreen(create<ui::screens::game::GameScreen>());
        setEndScreen(create<ui::screens::end::EndScreen>());
    }
};

}  // namespace bonus::sunkentreasure
