#pragma once
#include "bonus/floral/ui/screens/end/EndScreen.h"
#include "bonus/floral/ui/screens/game/GameScreen.h"
#include "bonus/floral/ui/screens/start/StartScreen.h"
#include "bonus/pick/PickBonus.h"

namespace bonus::floral {

// Nine pots grow into flowers that pay, until the second one withers.
class BonusFloral : public pick::PickBonus<ui::screens::start::StartScreen, ui::screens::game::GameScreen,
                                           ui::screens::end::EndScreen> {};

}  // namespace bonus::floral
