#pragma once
#include <cstdint>

#include "base/Value.h"
#include "server/Economy.h"
#include "server/Player.h"

namespace server::features {

using economy::Level;

// Counts experience, and pays the prize of each level reached. Gives the `levelUps` of a reply: nothing if none was.
base::Value gainExperience(Player& player, std::int64_t xp);

}  // namespace server::features
