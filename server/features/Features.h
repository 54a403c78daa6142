#pragma once

namespace server {

struct Game;

namespace features {

void addStartUp(Game& game);
void addReports(Game& game);
void addStatistics(Game& game);

inline void addAll(Game& game) {
    addStartUp(game);
    addReports(game);
    addStatistics(game);
}

}  // namespace features
}  // namespace server
