#pragma once
#include "bonus/pick/PickGameScreen.h"

namespace bonus::floral::ui::screens::game {

// The glasshouse with its nine pots, and the gardener who follows what becomes of them.
class GameScreen : public pick::PickGameScreen {
public:
    GameScreen();

    void loadResources(BonusResources& resources) override;
    void init() override;

protected:
    std::string getLifeText() const override { return base::text::toLower(PickGameScreen::getLifeText()); }
};

}  // namespace bonus::floral::ui::screens::game
