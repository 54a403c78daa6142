#pragma once
#include <string>

#include "server/Game.h"

namespace server::features {

// Whether the local store wrote this text of an order.
bool isSignedByStore(Game& game, const std::string& data, const std::string& signature);

}  // namespace server::features
