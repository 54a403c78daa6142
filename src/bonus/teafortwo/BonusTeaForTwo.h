#pragma once
#include "bonus/BaseBonusGame.h"
#include "bonus/teafortwo/ui/screens/end/EndScreen.h"
#include "bonus/teafortwo/ui/screens/game/GameScreen.h"

namespace bonus::teafortwo {

// Nine covered dishes and three picks; some dishes bring more. The invitation lies over the laid table, so there is no
// start screen.
class BonusTeaForTwo : public BaseBonusGame {
protected:
    void setUp() override {
        const auto table = create<ui::screens::game::GameScreen>();
        setGameScreen(table);
        setEndScreen(create<ui::screens::end::EndScreen>(*table));
    }
};

}  // namespace bonus::teafortwo
