#pragma once
#include "bonus/pick/PickBonus.h"
#include "bonus/soundgirls/ui/screens/end/EndScreen.h"
#include "bonus/soundgirls/ui/screens/game/GameScreen.h"
#include "bonus/soundgirls/ui/screens/start/StartScreen.h"

namespace bonus::soundgirls {

// Fifteen records. Each good one pays, and adds a layer to the music; the third bad one ends the set.
class BonusSoundGirls : public pick::PickBonus<ui::screens::start::StartScreen, ui::screens::game::GameScreen,
                                               ui::screens::end::EndScreen> {};

}  // namespace bonus::soundgirls
