#pragma once
#include "bonus/olympus/ui/screens/end/EndScreen.h"
#include "bonus/olympus/ui/screens/game/GameScreen.h"
#include "bonus/olympus/ui/screens/start/StartScreen.h"
#include "bonus/pick/PickBonus.h"

namespace bonus::olympus {

// Nine vases with seven nymphs and two cyclopes. Zeus looks for the ones, and strikes the others.
class BonusOlympus : public pick::PickBonus<ui::screens::start::StartScreen, ui::screens::game::GameScreen,
                                            ui::screens::end::EndScreen> {};

}  // namespace bonus::olympus
