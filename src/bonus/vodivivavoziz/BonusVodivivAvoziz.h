#pragma once
#include "bonus/pick/PickBonus.h"
#include "bonus/vodivivavoziz/ui/screens/end/EndScreen.h"
#include "bonus/vodivivavoziz/ui/screens/game/GameScreen.h"
#include "bonus/vodivivavoziz/ui/screens/start/StartScreen.h"

namespace bonus::vodivivavoziz {

// Twelve skeletons play hide and seek with a crossbow. A hit pays, and a miss costs one of three bolts.
class BonusVodivivAvoziz : public pick::PickBonus<ui::screens::start::StartScreen, ui::screens::game::GameScreen,
                                                  ui::screens::end::EndScreen> {};

}  // namespace bonus::vodivivavoziz
