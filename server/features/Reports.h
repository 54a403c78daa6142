#pragma once
#include <string_view>

namespace server {

struct Game;

namespace features {

void removeReportsOf(Game& game, std::string_view uid);

}  // namespace features
}  // namespace server
