#pragma once
#include "bonus/farm/ui/screens/end/EndScreen.h"
#include "bonus/farm/ui/screens/game/GameScreen.h"
#include "bonus/farm/ui/screens/start/StartScreen.h"
#include "bonus/pick/PickBonus.h"

namespace bonus::farm {

// Nine sheep to shear. One of them is a wolf, and ends it.
class BonusFarm : public pick::PickBonus<ui::screens::start::StartScreen, ui::screens::game::GameScreen,
                                         ui::screens::end::EndScreen> {};

}  // namespace bonus::farm
