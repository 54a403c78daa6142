#pragma once

namespace server {

struct Game;
class Player;

namespace features {

bool isLeaving(Player& player);  // unless he plays again

// Removes the accounts whose time is up, with all that belongs to them. Comes before each log-in, so that a player who
// returns too late begins anew.
void removeLeavers(Game& game);

}  // namespace features
}  // namespace server
