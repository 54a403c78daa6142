#pragma once
#include "bonus/BaseBonusGame.h"
#include "bonus/vodivivavoziz/ui/screens/end/EndScreen.h"
#include "bonus/vodivivavoziz/ui/screens/game/GameScreen.h"
#include "bonus/vodivivavoziz/ui/screens/start/StartScreen.h"

namespace bonus::vodivivavoziz {

// Twelve skeletons play hide and seek with a crossbow. A hit pays, and a miss costs one of three bolts.
class BonusVodivivAvoziz : public BaseBonusGame {
protected:
    void setUp() override {
        const auto gameScreen = create<ui::screens::game::GameScreen>();
        setStartScreen(create<ui::screens::start::StartScreen>());
        setGameScreen(gameScreen);
        setEndScreen(create<ui::screens::end::EndScreen>(gameScreen));
    }
};

}  // namespace bonus::vodivivavoziz
