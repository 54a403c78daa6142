/*
 * Runs the collections: spins drop prizes of a machine's symbols, enough of one symbol complete
 * its set, and all sets complete a tier, which pays coins and leads to the next. Progress is kept
 * by machine in the player's Collections record. A set must be collected with collectSet before it
 * counts towards the tier; collectTier then pays and moves on. Prize counts are never set back, so
 * what a set needs is summed over the tiers so far.
 */
#include "server/features/Collections.h"

#include <algorithm>
#include <iterator>

#include "server/Economy.h"
#include "server/Game.h"
#include "server/features/Features.h"
#include "server/features/PrizeSystem.h"
#include "server/features/Stickers.h"
#include "server/slots/Play.h"

namespace server::features {

namespace {

using economy::COLLECTION_TIERS;
using economy::CollectionTier;

// What a machine at `tier` works towards; the last one repeats.
const CollectionTier& tierAfter(int tier) {
    return COLLECTION_TIERS[std::min<std::size_t>(tier, std::size(COLLECTION_TIERS) - 1)];
}

// That a symbol has once its set at `tier` is complete.
int prizesUpTo(int tier) {
    int prizes = 0;
    for (int each = 0; each <= tier; ++each) prizes += tierAfter(each).prizes;
    return prizes;
}

bool hasAllSets(const Machine& machine, const Collections::Progress& progress) {
    // Without the first check a machine with no prize symbols would count as complete, since
    // all_of is true for an empty list.
    return !machine.prizeSymbols.empty() && std::ranges::all_of(machine.prizeSymbols, [&](int id) {
        const auto symbol = progress.symbols.find(id);
        return symbol != progress.symbols.end() && symbol->second.lastTierCollected > progress.tier;
    });
}

// Past the last tier there is only a next one.
Value collectTier(Game& game, Player& player, const Value& message) {
    const Machine& machine = game.catalogue.at(message["sm"].whole());
    Collections::Progress& progress = player.record<Collections>().machines[machine.id];
    if (!hasAllSets(machine, progress)) throw Refusal("MSG_BAD_REQUEST", "This tier is not complete");
    Value prizes = Value::list();
    if (progress.tier < std::ssize(COLLECTION_TIERS)) {
        // Worked out before the prizes and bets are set back below, as these are the bets it goes
        // by.
        const std::int64_t coins = progress.atHisBets(COLLECTION_TIERS[progress.tier].coins);
        player.coins.add(coins);
        prizes.push(Value::object({{"type", "coins"}, {"addedCredits", coins}, {"allowDoubleUp", false}}));
    }
    // This alone makes the sets open again: one collected at tier 0 holds 1, which is no longer
    // above the new tier 1. A repeated request is therefore refused.
    ++progress.tier;
    progress.prizes = 0;
    progress.bets = 0;
    return Value::object({{"prizes", prizes}});
}

void tellCollections(Game&, Player& player, Value& document) {
    Value tiers = Value::object();
    // The leading 0 fills place 0, so that the place in the list equals the tier number used as
    // key.
    Value askCosts = Value::list({0});  // by tier, from 1
    for (const CollectionTier& tier : COLLECTION_TIERS) {
        tiers.set(keyOf(tiers.size() + 1), Value::object({{"np", tier.prizes},
                                                          {"nc", tier.coins},
                                                          {"ts", tier.coinsForSharingTier},
                                                          {"ss", tier.coinsForSharingSet},
                                                          {"ppv", tier.coinsForSparePrize}}));
        askCosts.push(tier.askCost);
    }
    document.set("collections", Value::object({{"tiers", tiers},
                                               {"askCosts", askCosts},
                                               {"mysteryPacks", Value::list()},
                                               {"userProgress", toValue(player.record<Collections>())}}));
}

}  // namespace

void awardPrize(Player& player, int machineId, int symbol, std::int64_t bet) {
    Collections::Progress& progress = player.record<Collections>().machines[machineId];
    // Spare prizes count here too, with their bets.
    ++progress.prizes;
    progress.bets += bet;
    int& prizes = progress.symbols[symbol].prizes;
    // A symbol stops at what its set needs by now; a further prize is paid in coins instead.
    if (prizes < prizesUpTo(progress.tier)) {
        ++prizes;
    } else {
        player.coins.add(tierAfter(progress.tier).coinsForSparePrize);
    }
}

// The machine must have prize symbols if the count is above 0. Symbols may repeat, and those whose
// set is full pay as spares.
std::vector<int> awardPrizes(Game& game, Player& player, const Machine& machine, int count) {
    std::vector<int> prizes;
    while (std::ssize(prizes) < count) {
        prizes.push_back(game.chance.among(machine.prizeSymbols));
        awardPrize(player, machine.id, prizes.back());
    }
    return prizes;
}

std::int64_t priceOfAsking(Player& player, int machineId) {
    return tierAfter(player.record<Collections>().machines[machineId].tier).askCost;
}

// A reel that bumps redraws itself from its strip, and would lose it.
void dropPrize(Game& game, Player& player, Spin& spin) {
    const slots::Tables& tables = spin.machine.tables;
    if (!hasCollections(player) || spin.outcome.isFree || spin.machine.prizeSymbols.empty()) return;
    // One spin in SPINS_TO_PRIZE goes on from here. It may still get no prize if there is no room.
    if (game.chance.below(economy::SPINS_TO_PRIZE) > 0) return;
    if (!spin.outcome.beforeBump && hasRoomForSticker(tables, spin.outcome)) slots::putPrize(tables, spin.outcome);
}

CompleteSet collectSet(Game& game, Player& player, const Value& message) {
    const Machine& machine = game.catalogue.at(message["sm"].whole());
    Collections::Progress& progress = player.record<Collections>().machines[machine.id];
    const auto symbol = progress.symbols.find(int(message["symbol"].whole(-1)));
    // Enough prizes, and not yet collected at this tier: after a first request at tier 0 the mark
    // is 1, so a second one is refused.
    const bool isDue = symbol != progress.symbols.end() && symbol->second.prizes >= prizesUpTo(progress.tier) &&
                       symbol->second.lastTierCollected <= progress.tier;
    if (!isDue) throw Refusal("MSG_BAD_REQUEST", "This set is not complete");
    // Marked before hasAllSets is asked, so that this set counts in its answer. Nothing is paid
    // here; the caller gets the tier with its amounts.
    symbol->second.lastTierCollected = progress.tier + 1;
    return {machine, progress, tierAfter(progress.tier), hasAllSets(machine, progress)};
}

void addCollections(Game& game) {
    game.messages.add("collectTierReward", collectTier);
    game.configuration.add(tellCollections);
    game.initData.add(tellCollections);
    // A prize is credited after the spin, with the whole bet, which later weighs in what the tier
    // pays.
    game.afterSpin.add([](Game&, Player& player, const Spin& spin, Value&) {
        if (spin.prizeSymbol) awardPrize(player, spin.machine.id, *spin.prizeSymbol, spin.outcome.totalBet);
    });
}

}  // namespace server::features
