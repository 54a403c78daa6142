#include "server/Game.h"
#include "server/features/Features.h"

namespace server::features {

namespace {

constexpr int PRIZE_BOX_COHORT = 2;

void tellBalances(Game&, Player& player, Value& udata) {
    udata.set("fid", player.session);
    udata.set("cr", toValue(player.coins));
    udata.set("gems", toValue(player.gems));
    udata.set("kc", toValue(player.keys));
    udata.set("psc", PRIZE_BOX_COHORT);
    // The client reads a missing number as NaN. A feature that keeps one of these writes over it.
    for (const char* name : {"lpscs", "xpc"}) udata.set(name, 0);
}

Value answerUserData(Game& game, Player& player, const Value&) {
    return game.userData.of(player);
}

Value answerInitData(Game& game, Player& player, const Value&) {
    return game.initData.of(player);
}

}  // namespace

void addUserData(Game& game) {
    game.messages.add("uData", answerUserData, Messages::UserData::LEFT_OUT);
    game.messages.add("getInitData", answerInitData, Messages::UserData::LEFT_OUT);
    game.userData.add(tellBalances);
}

}  // namespace server::features
