#pragma once
#include "bonus/BaseBonusGame.h"

namespace bonus::pick {

// A bonus game of three screens. An end screen that tells how the game went is given the game screen.
template <class StartScreen, class GameScreen, class EndScreen>
class PickBonus : public BaseBonusGame {
protected:
    void setUp() override {
        const auto gameScreen = create<GameScreen>();
        setStartScreen(create<StartScreen>());
        setGameScreen(gameScreen);
        if constexpr (std::is_constructible_v<EndScreen, std::shared_ptr<GameScreen>>) {
            setEndScreen(create<EndScreen>(gameScreen));
        } else {
            setEndScreen(create<EndScreen>());
        }
    }
};

}  // namespace bonus::pick
