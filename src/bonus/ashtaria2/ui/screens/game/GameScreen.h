#pragma once
#include "bonus/pick/PickGameScreen.h"

namespace bonus::ashtaria2::ui::screens::game {

// The row of gems, and the dragon behind it. He stirs at each that is taken, and wakes at the wrong one.
class GameScreen : public pick::PickGameScreen {
public:
    GameScreen();

    void loadResources(BonusResources& resources) override;
    void init() override;
    void tick(double dt) override;

protected:
    void openItem(std::size_t item, const Entry& entry) override;
    void itemShown(const Entry& entry) override;

private:
    void showCreature(const char* animation, void (GameScreen::*atItsEnd)() = nullptr);
    void sleep() { showCreature("GameSpiderIdle"); }
    void stirredH();

    const std::shared_ptr<Container2d> _creatureLayer = create<Container2d>();
    std::shared_ptr<AtlasAnimation2d> _creature;
    std::shared_ptr<UIText> _prompt;
};

}  // namespace bonus::ashtaria2::ui::screens::game
