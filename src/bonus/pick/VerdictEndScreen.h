/*
 * Lets the end screen tell a win from a loss by asking the game screen it holds, overrides of
 * didWin() included.
 */
#pragma once
#include "bonus/pick/CardEndScreen.h"
#include "bonus/pick/PickGameScreen.h"

namespace bonus::pick {

// The end screen of a pick game that can be lost.
template <std::derived_from<PickGameScreen> GameScreen>
class VerdictEndScreen : public CardEndScreen {
public:
    explicit VerdictEndScreen(std::shared_ptr<GameScreen> gameScreen) : _gameScreen(std::move(gameScreen)) {}

protected:
    VerdictEndScreen(std::shared_ptr<GameScreen> gameScreen, SoundTable::Row won, SoundTable::Row lost)
        : CardEndScreen(std::move(won), std::move(lost)), _gameScreen(std::move(gameScreen)) {}

    bool didWin() const override { return _gameScreen->didWin(); }

    // Shared, so the game screen lives at least as long as this one. It must not be null, as
    // didWin() dereferences it unchecked.
    const std::shared_ptr<GameScreen> _gameScreen;
};

}  // namespace bonus::pick
