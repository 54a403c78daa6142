#include "server/features/Collections.h"

#include <algorithm>
#include <iterator>

#include "server/Economy.h"
#include "server/Game.h"
#include "server/features/Features.h"

namespace server::features {

namespace {

using economy::COLLECTION_TIERS;
using economy::CollectionTier;

// What a machine at `tier` works towards; the last one repeats.
const CollectionTier& tierAfter(int tier) {
    return COLLECTION_TIERS[std::min<std::size_t>(tier, std::size(COLLECTION_TIERS) - 1)];
}

void tellCollections(Game&, Player& player, Value& document) {
    Value tiers = Value::object();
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

void awardPrize(Player& player, int machineId, int symbol) {
    Collections::Progress& progress = player.record<Collections>().machines[machineId];
    int complete = 0;
    for (int tier = 0; tier <= progress.tier; ++tier) complete += tierAfter(tier).prizes;
    int& prizes = progress.symbols[symbol].prizes;
    if (prizes < complete) {
        ++prizes;
    } else {
        player.coins.add(tierAfter(progress.tier).coinsForSparePrize);
    }
}

void addCollections(Game& game) {
    game.configuration.add(tellCollections);
    game.initData.add(tellCollections);
    game.afterSpin.add([](Game&, Player& player, const Spin& spin, Value&) {
        if (spin.prizeSymbol) awardPrize(player, spin.machine.id, *spin.prizeSymbol);
    });
}

}  // namespace server::features
