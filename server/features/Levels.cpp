#include "server/features/Levels.h"

#include <algorithm>

#include "server/Game.h"
#include "server/features/Features.h"
#include "server/features/Vip.h"

namespace server::features {

namespace {

Value describeLevel(int number, std::int64_t vipPoints, std::int64_t multiplier = 1) {
    const Level level = Level::at(number);
    return Value::object({{"level", number},
                          {"xp", level.span},
                          {"prize", Value::object({{"cr", level.coins * multiplier}, {"gems", level.gems}})},
                          {"unlockKeys", level.keys},
                          {"vip", level.vipPoints},
                          {"vipTierId", vipTierAt(vipPoints).id}});
}

// The client's bar reads one level ahead, and a level that it lacks is fatal.
void addNextLevel(const Player& player, Value& levels) {
    const int next = player.level + 1;
    if (next <= Level::HIGHEST) levels.push(describeLevel(next, player.vipPoints + Level::at(next).vipPoints));
}

void tellNearbyLevels(Game&, Player& player, Value& initData) {
    Value levels = Value::list({describeLevel(player.level, player.vipPoints)});
    addNextLevel(player, levels);
    initData.set("nearbyLevels", levels);
}

void tellExperience(Game&, Player& player, Value& udata) {
    udata.set("xpl", player.level);
    udata.set("xp", player.xp);
    udata.set("xps", 0);
    udata.set("xpe", Level::at(player.level).span);
}

void countBet(Game&, Player& player, const Spin& spin, Value& reply) {
    if (spin.outcome.isFree) return;
    reply.set("levelUps", gainExperience(player, spin.outcome.totalBet * (spin.hasDoubleXp ? 2 : 1)));
}

}  // namespace

Value gainExperience(Player& player, std::int64_t xp) {
    Value levelUps = Value::list();
    player.xp += xp;
    while (player.level < Level::HIGHEST && player.xp >= Level::at(player.level).span) {
        player.xp -= Level::at(player.level).span;
        const Level reached = Level::at(++player.level);
        const std::int64_t multiplier = std::exchange(player.record<LevelCoins>().multiplier, 1);
        player.coins.add(reached.coins * multiplier);
        player.gems.add(reached.gems);
        player.keys.add(reached.keys);
        player.vipPoints += reached.vipPoints;
        levelUps.push(describeLevel(player.level, player.vipPoints, multiplier));
    }
    player.xp = std::min(player.xp, Level::at(player.level).span - 1);  // the highest level never fills
    if (levelUps.size() == 0) return {};
    addNextLevel(player, levelUps);
    return levelUps;
}

// A level is told one ahead, so the dialog stands wherever that does.
void openAtLevel(Game& game, int level, const char* dialog) {
    const auto add = [=](const Game& all, const Value& levels) {
        if (!all.surprises.contains(Surprise::OFFERS)) return;
        for (Value each : levels.items()) {
            if (each["level"].whole() == level) each.set("dlg", dialog);
        }
    };
    game.afterSpin.add([add](Game& all, Player&, const Spin&, Value& reply) { add(all, reply["levelUps"]); });
    game.initData.add([add](Game& all, Player&, Value& initData) { add(all, initData["nearbyLevels"]); });
}

void addLevels(Game& game) {
    game.initData.add(tellNearbyLevels);
    game.userData.add(tellExperience);
    game.afterSpin.add(countBet);
    game.configuration.add(
        [](Game&, Player&, Value& configuration) { configuration.set("fsxp", 0); });  // free spins bring none
}

}  // namespace server::features
