#pragma once
#include "bonus/dino/ui/screens/end/EndScreen.h"
#include "bonus/dino/ui/screens/game/GameScreen.h"
#include "bonus/dino/ui/screens/start/StartScreen.h"
#include "bonus/pick/PickBonus.h"

namespace bonus::dino {

// Fifteen eggs with five kinds of dinosaurs. The first kind that is found three times wins.
class BonusDino : public pick::PickBonus<ui::screens::start::StartScreen, ui::screens::game::GameScreen,
                                         ui::screens::end::EndScreen> {};

}  // namespace bonus::dino
