#include "server/features/Features.h"
#include "server/features/Lobby.h"
#include "server/features/Recoup.h"

namespace server::features {

namespace {

// A symbol that pays nothing has no entry.
Value payTableOf(const slots::Tables& tables) {
    Value table = Value::list();
    for (const std::vector<int>& pays : tables.pays) table.push(pays.empty() ? Value(nullptr) : toValue(pays));
    return table;
}

Value scatterRewardsOf(const slots::FreeSpinRules& rules) {
    Value rewards = Value::list();
    for (int count = 0; count < std::ssize(rules.awards); ++count) {
        const int inPaid = rules.award(count, false);
        const int inFree = rules.award(count, true);
        const int spins = std::max(inPaid, inFree);
        rewards.push(spins > 0 ? Value::object({{"s", spins}, {"rs", int(inPaid > 0)}, {"fs", int(inFree > 0)}})
                               : Value(0));
    }
    return rewards;
}

void setBets(Value& reply, const Machine& machine) {
    const int lines = machine.tables.lineCount();
    Value totals = Value::list();
    Value levels = Value::list();
    for (const Machine::Bet& bet : machine.bets) {
        totals.push(bet.perLine * lines);
        levels.push(bet.level);
    }
    const std::int64_t least = machine.bets.front().perLine;
    reply.set("totalBetOpts", totals);
    reply.set("totalBetOptsLevels", levels);
    reply.set("defaultBetAmount", least);
    reply.set("absMinBetPerLine", least);
    reply.set("absMinTotalBet", least * lines);
    reply.set("betOptsMultiplier", least);
}

Value getMachine(Game& game, Player& player, const Value& message) {
    const Machine& machine = playableMachine(game, player, message);
    const slots::Tables& tables = machine.tables;
    Value reply = Value::object({
        {"reels", toValue(tables.reels)},
        {"maxLines", tables.lineCount()},
        {"lines", toValue(tables.lines)},
        {"xpLineLimits", Value::object()},
        {"payTable", payTableOf(tables)},
        {"scatterRules",
         Value::object({{"rewards", scatterRewardsOf(tables.freeSpins)}, {"multiplier", tables.freeSpins.multiplier}})},
        {"bonusRules", Value::object({{"anywhere", true}})},
        {"bwRules", Value::object({{"bw", Value::object({{"minCostMultiplier", slots::BIG_WIN_BETS}})}})},
    });
    if (!tables.freeSpinReels.empty()) reply.set("freeSpinReels", toValue(tables.freeSpinReels));
    setBets(reply, machine);
    game.atMachineOpening.run(game, player, machine, reply);
    return reply;
}

// The first machine of an evening opens at the bet that he played last, if his coins are still enough for some spins.
void configureFirstBet(Game&, Player& player, Value& configuration) {
    constexpr std::int64_t SPINS = 10;
    const std::int64_t last = player.record<Loss>().lastBet;
    const std::int64_t most = std::max(player.coins / SPINS, Machine::FIRST_BET);
    configuration.set("initial_bet_amount", last > 0 ? std::min(last, most) : Machine::FIRST_BET);
}

}  // namespace

void addMachines(Game& game) {
    game.messages.add("getMachine", getMachine);
    game.configuration.add(configureFirstBet);
}

}  // namespace server::features
