#pragma once
#include "bonus/BaseBonusGame.h"
#include "bonus/bridalbliss/ui/screens/end/EndScreen.h"
#include "bonus/bridalbliss/ui/screens/game/GameScreen.h"

namespace bonus::bridalbliss {

// Presents in a heap, with coins and factors for all of them; two wheels made of cake settle what some of them hold.
class BonusBridalBliss : public BaseBonusGame {
protected:
    void setUp() override {
        const auto presents = create<ui::screens::game::GameScreen>();
        setGameScreen(presents);
        setEndScreen(create<ui::screens::end::EndScreen>(*presents));
    }
};

}  // namespace bonus::bridalbliss
