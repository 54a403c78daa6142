#pragma once
#include "bonus/beach/ui/screens/end/EndScreen.h"
#include "bonus/beach/ui/screens/game/GameScreen.h"
#include "bonus/beach/ui/screens/start/StartScreen.h"
#include "bonus/pick/PickBonus.h"

namespace bonus::beach {

// A metal detector settles how many of twelve spots in the sand may be dug, and each holds a treasure.
class BonusBeach : public pick::PickBonus<ui::screens::start::StartScreen, ui::screens::game::GameScreen,
                                          ui::screens::end::EndScreen> {};

}  // namespace bonus::beach
