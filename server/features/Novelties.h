#pragma once
#include "server/Game.h"

namespace server::features {

// The old prize system. The game has no views for it yet, so its start-up configuration offers it to nobody unless a
// test or the command line sets `novelties`: `--set novelties=1`.
inline bool hasNovelties(const Game& game) {
    return game.configuration.isReplaced("novelties");
}

}  // namespace server::features
