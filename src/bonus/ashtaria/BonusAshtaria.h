#pragma once
#include "bonus/ashtaria/ui/screens/end/EndScreen.h"
#include "bonus/ashtaria/ui/screens/game/GameScreen.h"
#include "bonus/ashtaria/ui/screens/start/StartScreen.h"
#include "bonus/pick/PickBonus.h"

namespace bonus::ashtaria {

// Five merchants with five sacks each. A prize leads on to the next of them, and a cursed skull ends it.
class BonusAshtaria : public pick::PickBonus<ui::screens::start::StartScreen, ui::screens::game::GameScreen,
                                             ui::screens::end::EndScreen> {};

}  // namespace bonus::ashtaria
