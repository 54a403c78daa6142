#pragma once
#include "bonus/ashtaria2/ui/screens/end/EndScreen.h"
#include "bonus/ashtaria2/ui/screens/game/GameScreen.h"
#include "bonus/ashtaria2/ui/screens/start/StartScreen.h"
#include "bonus/pick/PickBonus.h"

namespace bonus::ashtaria2 {

// Five gems, taken one by one from a dragon who may wake.
class BonusAshtaria2 : public pick::PickBonus<ui::screens::start::StartScreen, ui::screens::game::GameScreen,
                                              ui::screens::end::EndScreen> {};

}  // namespace bonus::ashtaria2
