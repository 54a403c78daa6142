#pragma once
#include "bonus/africa/ui/screens/end/EndScreen.h"
#include "bonus/africa/ui/screens/game/GameScreen.h"
#include "bonus/africa/ui/screens/start/StartScreen.h"
#include "bonus/pick/PickBonus.h"

namespace bonus::africa {

// Nine crates with seven masks. Two dancers sleep in the others, and waking both ends it.
class BonusAfrica : public pick::PickBonus<ui::screens::start::StartScreen, ui::screens::game::GameScreen,
                                           ui::screens::end::EndScreen> {};

}  // namespace bonus::africa
