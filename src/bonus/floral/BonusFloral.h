#pragma once
#include "bonus/BaseBonusGame.h"
#include "bonus/floral/ui/screens/end/EndScreen.h"
#include "bonus/floral/ui/screens/game/GameScreen.h"
#include "bonus/floral/ui/screens/start/StartScreen.h"

namespace bonus::floral {

// Nine pots grow into flowers that pay, until the second one withers.
class BonusFloral : public BaseBonusGame {
protected:
    void setUp() override {
        setStartScreen(create<ui::screens::start::StartScreen>());
        setGameScreen(create<ui::screens::game::GameScreen>());
        setEndScreen(create<ui::screens::end::EndScreen>());
    }
};

}  // namespace bonus::floral
