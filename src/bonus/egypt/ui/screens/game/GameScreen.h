#pragma once
#include "bonus/egypt/ui/screens/game/GameItem.h"
#include "bonus/egypt/ui/screens/game/GameJewel.h"
#include "bonus/pick/PickGameScreen.h"

namespace bonus::egypt::ui::screens::game {

// The chamber with the eleven statues, three lives, and the jewels that drop to its floor.
class GameScreen : public pick::PickGameScreen {
public:
    GameScreen();

    void loadResources(BonusResources& resources) override;
    void init() override;
    void tick(double dt) override;

protected:
    void showLives() override;

private:
    void addStatue(Point at, double scale);
    void dropJewel(Point statue, const Entry& entry);

    std::vector<std::shared_ptr<Container2d>> _lives;
    std::vector<std::shared_ptr<GameJewel>> _jewels;
    const std::shared_ptr<Container2d> _catLayer = create<Container2d>();
};

}  // namespace bonus::egypt::ui::screens::game
