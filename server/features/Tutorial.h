#pragma once
#include "server/Game.h"

namespace server::features {

// The hostess takes a new player by the hand: he picks a machine, wins a box with his third spin, and puts what it
// holds on his first card. He is learning until he plays on after that card has paid. Meanwhile no spin drops a
// sticker, and nothing is offered.
bool isLearning(Game& game, Player& player);

}  // namespace server::features
