#pragma once
#include "server/Game.h"

namespace server::features {

// Special offers, the piggy bank, videos and adverts. The game has no views for them yet, so nobody gets any unless a
// test names the surprise, or the command line says `--set bargains=1`.
inline bool hasBargains(const Game& game) {
    return game.surprises.contains(Surprise::BARGAINS) || game.configuration.isReplaced("bargains");
}

}  // namespace server::features
