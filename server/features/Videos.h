#pragma once
#include <string>

#include "server/Game.h"

namespace server::features {

// Counts a video towards those of the day: false if there may be no more, or it was counted before.
bool countVideo(Game& game, Player& player, const std::string& id);

}  // namespace server::features
