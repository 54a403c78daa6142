#pragma once
#include "bonus/pick/PickBonus.h"
#include "bonus/sunkentreasure/ui/screens/end/EndScreen.h"
#include "bonus/sunkentreasure/ui/screens/game/GameScreen.h"
#include "bonus/sunkentreasure/ui/screens/start/StartScreen.h"

namespace bonus::sunkentreasure {

// A knife spins for the number of throws, and each throw bursts one of seven balloons.
class BonusSunkenTreasure : public pick::PickBonus<ui::screens::start::StartScreen, ui::screens::game::GameScreen,
                                                   ui::screens::end::EndScreen> {};

}  // namespace bonus::sunkentreasure
