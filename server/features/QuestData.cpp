// The record of boxes, cards and stickers. The client takes each one whole, and what it lacks for gone: so every reply
// that changes one of the three brings all, as `userQuestData`.
#include "server/Game.h"
#include "server/features/Features.h"

namespace server::features {

void addQuestData(Game& game) {
    const auto tell = [](Game& all, Player& player, Value& reply) {
        reply.set("userQuestData", all.questData.of(player));
    };
    game.initData.add(tell);
    game.atMachineOpening.add(
        [tell](Game& all, Player& player, const Machine&, Value& reply) { tell(all, player, reply); });
    game.afterSpin.add([tell](Game& all, Player& player, const Spin&, Value& reply) { tell(all, player, reply); });
}

}  // namespace server::features
