#pragma once
#include "server/Game.h"

namespace server::features {

// The hostess takes a new player by the hand: he picks a machine, wins a box with his third spin, and puts what it
// holds on his first card. He is learning until that card has paid. Meanwhile no spin drops a sticker, and nothing is
// offered.
//
// The game has no views for it yet, so nobody learns, and no voice is named, unless a test names the surprise or the
// command line says `--set tutorial=1`.
bool isLearning(Game& game, Player& player);

}  // namespace server::features
