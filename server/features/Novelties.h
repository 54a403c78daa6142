#pragma once
#include "server/Game.h"

namespace server::features {

// The old prize system, rating, news and the deletion of accounts. The game has no views for them yet, so its start-up
// configuration offers none unless a test or the command line sets `novelties`: `--set novelties=1`.
inline bool hasNovelties(const Game& game) {
    return game.configuration.isReplaced("novelties");
}

}  // namespace server::features
