#pragma once
#include "bonus/dog/ui/screens/end/EndScreen.h"
#include "bonus/dog/ui/screens/game/GameScreen.h"
#include "bonus/dog/ui/screens/start/StartScreen.h"
#include "bonus/pick/PickBonus.h"

namespace bonus::dog {

// Twelve mounds with five kinds of loot. The first kind that is dug up three times wins.
class BonusDog : public pick::PickBonus<ui::screens::start::StartScreen, ui::screens::game::GameScreen,
                                        ui::screens::end::EndScreen> {};

}  // namespace bonus::dog
