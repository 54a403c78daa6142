#include "server/features/Staff.h"

#include <cmath>

#include "server/Game.h"
#include "server/features/Features.h"

namespace server::features {

namespace {

void setBalance(Balance& balance, const Value& wanted) {
    if (wanted.isNothing()) return;
    const double amount = wanted.number(-1);
    if (amount < 0 || amount > double(Balance::MAX) || amount != std::floor(amount)) {
        throw Refusal("MSG_BAD_REQUEST", "A balance is a whole number, and not negative");
    }
    balance = wanted.whole();
}

Value updateUser(Game&, Player& player, const Value& message) {
    requireStaff(player);
    const Value& wanted = message["newVals"];
    setBalance(player.coins, wanted["cr"]);
    setBalance(player.gems, wanted["gems"]);
    setBalance(player.keys, wanted["kc"]);
    return {};
}

void configureAdminMode(Game&, Player& player, Value& configuration) {
    if (player.isStaff) configuration.set("globatriumvanex80617", 1);
}

}  // namespace

void requireStaff(const Player& player) {
    if (!player.isStaff) throw Refusal("MSG_NOT_STAFF");
}

void addStaff(Game& game) {
    game.messages.add("updateUser", updateUser);
    game.configuration.add(configureAdminMode);
}

}  // namespace server::features
