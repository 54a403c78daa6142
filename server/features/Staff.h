#pragma once
#include "server/Player.h"

namespace server::features {

// Refuses anyone else.
void requireStaff(const Player& player);

}  // namespace server::features
