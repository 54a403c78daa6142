#pragma once
#include "bonus/egypt/ui/screens/end/EndScreen.h"
#include "bonus/egypt/ui/screens/game/GameScreen.h"
#include "bonus/egypt/ui/screens/start/StartScreen.h"
#include "bonus/pick/PickBonus.h"

namespace bonus::egypt {

// Eleven statues of cats. Most free a ghost that leaves a jewel, and three let a cat escape.
class BonusEgypt : public pick::PickBonus<ui::screens::start::StartScreen, ui::screens::game::GameScreen,
                                          ui::screens::end::EndScreen> {};

}  // namespace bonus::egypt
