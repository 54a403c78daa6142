#pragma once
#include "bonus/BaseBonusGame.h"
#include "bonus/beach/ui/screens/end/EndScreen.h"
#include "bonus/beach/ui/screens/game/GameScreen.h"
#include "bonus/beach/ui/screens/start/StartScreen.h"

namespace bonus::beach {

// A metal detector settles how many of twelve spots in the sand may be dug, and each holds a treasure.
class BonusBeach : public BaseBonusGame {
protected:
    void setUp() override {
        setStartScreen(create<ui::screens::start::StartScreen>());
        setGameScreen(create<ui::screens::game::GameScreen>());
        setEndScreen(create<ui::screens::end::EndScreen>());
    }
};

}  // namespace bonus::beach
