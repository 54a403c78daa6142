#pragma once
#include "bonus/africa/ui/screens/game/GameItem.h"
#include "bonus/africa/ui/screens/game/GameShaman.h"
#include "bonus/pick/PickGameScreen.h"

namespace bonus::africa::ui::screens::game {

// The clearing with its nine crates in three rows, and whoever is woken there.
class GameScreen : public pick::PickGameScreen {
public:
    GameScreen();

    void loadResources(BonusResources& resources) override;
    void init() override;
    void tick(double dt) override;

protected:
    void openItem(std::size_t item, const Entry& entry) override;
    void itemShown(const Entry& entry) override;
    void endingStarted() override;

private:
    void addRow(std::size_t row, const std::vector<int>& masks);
    void wake(GameItem& crate, Container2d& layer, bool toTheRight);

    std::vector<std::shared_ptr<GameShaman>> _shamans;
};

}  // namespace bonus::africa::ui::screens::game
