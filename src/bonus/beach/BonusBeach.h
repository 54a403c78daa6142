#pragma once
#include "bonus/BaseBonusGame.h"
#include "bonus/beach/ui/screens/end/EndScreen.h"
#include "bonus/beach/ui/screens/game/GameScreen.h"
#include "bonus/beach/ui/screens/start/StartScreen.h"

namespace bonus::beach {

// A metal detector settles how many of twelve heaps of sand may be dug, and each holds a treasure.
class BonusBeach : public BaseBonusGame {
public:
    void tick(double dt) override {
        if (_surf) _surf->tick(dt);
        BaseBonusGame::tick(dt);
    }

protected:
    void setUp() override {
        const auto start = create<ui::screens::start::StartScreen>();
        setStartScreen(start);
        setGameScreen(create<ui::screens::game::GameScreen>(*start));
        setEndScreen(create<ui::screens::end::EndScreen>());
    }

    void setupBonusBg() override {
        const auto box = create<UIBox>();
        box->setFixedSize(0, 0);
        _ui->addChild(box);
        _surf = _resources->createAnimation("Surf");
        box->getContainer()->addChild(_surf);
    }

private:
    std::shared_ptr<AtlasAnimation2d> _surf;  // and what stands on the shore
};

}  // namespace bonus::beach
