#include "server/Game.h"
#include "server/features/Features.h"

namespace server::features {

namespace {

void tellBalances(Game&, Player& player, Value& udata) {
    udata.set("fid", player.session);
    udata.set("cr", toValue(player.coins));
    udata.set("gems", toValue(player.gems));
    udata.set("kc", toValue(player.keys));
    udata.set("xpc", 0);  // the client reads a missing number as NaN
}

Value answerUserData(Game& game, Player& player, const Value&) {
    return game.userData.of(player);
}

// His client has come to the lobby: he is no longer one of those accounts that are to be had for nothing.
Value answerInitData(Game& game, Player& player, const Value&) {
    player.isIdle = false;
    return game.initData.of(player);
}

}  // namespace

void addUserData(Game& game) {
    game.messages.add("uData", answerUserData, Messages::UserData::LEFT_OUT);
    game.messages.add("getInitData", answerInitData, Messages::UserData::LEFT_OUT);
    game.userData.add(tellBalances);
}

}  // namespace server::features
