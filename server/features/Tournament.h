#pragma once
#include "server/Game.h"
#include "server/features/TournamentStage.h"

namespace server::features {

// Where the player stands on the tournament's ladder; whoever doesn't play in it is at its foot.
TournamentStage tournamentStageOf(Game& game, Player& player);

}  // namespace server::features
