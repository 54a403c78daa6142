#pragma once
#include "bonus/pick/PickGameScreen.h"

namespace bonus::sunkentreasure::ui::screens::game {

// The target with its seven balloons, and the knives that are left. Every throw wins something.
class GameScreen : public pick::PickGameScreen {
public:
    GameScreen();

    void loadResources(BonusResources& resources) override;
    void setResultObject(const Value& resultObject) override;
    void init() override;

protected:
    void openItem(std::size_t item, const Entry& entry) override;
    std::string getLifeText() const override;
    void showLives() override;

private:
    int knivesLeft() const { return _rules.stop.count - board().getPicks(); }

    std::vector<std::shared_ptr<Quad2d>> _ammo;
};

}  // namespace bonus::sunkentreasure::ui::screens::game
