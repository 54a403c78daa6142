#pragma once
#include "bonus/BaseBonusGame.h"
#include "bonus/soundgirls/ui/screens/end/EndScreen.h"
#include "bonus/soundgirls/ui/screens/game/GameScreen.h"
#include "bonus/soundgirls/ui/screens/start/StartScreen.h"

namespace bonus::soundgirls {

// Fifteen records. Each good one pays, and adds a layer to the music; the third bad one ends the set.
class BonusSoundGirls : public BaseBonusGame {
protected:
    void setUp() override {
        setStartScreen(create<ui::screens::start::StartScreen>());
        setGameScreen(create<ui::screens::game::GameScreen>());
        setEndScreen(create<ui::screens::end::EndScreen>());
    }
};

}  // namespace bonus::soundgirls
