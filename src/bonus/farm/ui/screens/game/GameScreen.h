/*
 * Adapts the shared pick screen to the farm: its own loading and set-up, its own total, and its
 * own step once everything is revealed.
 */
#pragma once
#include "bonus/pick/PickGameScreen.h"

namespace bonus::farm::ui::screens::game {

// The meadow with its nine sheep.
class GameScreen : public pick::PickGameScreen {
public:
    GameScreen();

    void loadResources(BonusResources& resources) override;
    void init() override;

protected:
    std::string getTotalWinText() const override;
    void showTotal() override;
    void allRevealed() override;
};

}  // namespace bonus::farm::ui::screens::game
