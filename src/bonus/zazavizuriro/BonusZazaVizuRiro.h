#pragma once
#include "bonus/pick/PickBonus.h"
#include "bonus/zazavizuriro/ui/screens/end/EndScreen.h"
#include "bonus/zazavizuriro/ui/screens/game/GameScreen.h"
#include "bonus/zazavizuriro/ui/screens/start/StartScreen.h"
#include "main/ui/dialogs/Anchor.h"

namespace bonus::zazavizuriro {

// A spinning revolver settles the number of bullets, and each of them hits a flying card that pays by its suit.
class BonusZazaVizuRiro : public pick::PickBonus<ui::screens::start::StartScreen, ui::screens::game::GameScreen,
                                                 ui::screens::end::EndScreen> {
protected:
    void setupBonusBg() override {
        const auto bgQuad = create<UIQuad>(_resources->createQuad("GameBg"));
        _ui->addChild(client::ui::dialogs::anchor({bgQuad}, {0, ui::screens::game::GameScreen::BACKGROUND_Y}));
    }
};

}  // namespace bonus::zazavizuriro
