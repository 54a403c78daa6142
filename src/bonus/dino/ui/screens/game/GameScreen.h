#pragma once
#include "bonus/dino/ui/screens/game/GameItem.h"
#include "bonus/pick/PickGameScreen.h"

namespace bonus::dino::ui::screens::game {

// The nest with its fifteen eggs. Nothing is won before the third of a kind, so there is no running total.
class GameScreen : public pick::PickGameScreen {
public:
    GameScreen();

    void loadResources(BonusResources& resources) override;
    void init() override;

protected:
    void openItem(std::size_t item, const Entry& entry) override;

private:
    void highlightTimerH(std::int64_t kind);

    std::vector<std::shared_ptr<GameItem>> _eggs;
};

}  // namespace bonus::dino::ui::screens::game
