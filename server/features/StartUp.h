#pragma once
#include <cstdint>
#include <string_view>

#include "base/Value.h"

namespace server::features {

constexpr const char* NEWEST_VERSION = "3.8.5";  // of the game

// Stands in a configuration that is made for a client that runs already, and reads only some members.
constexpr const char* IS_LATEST = "isLatest";

// Adds to what the player reads as he starts. The coins are only shown: he has them already.
void greet(base::Value& configuration, std::string_view message, std::int64_t coins = 0);

}  // namespace server::features
