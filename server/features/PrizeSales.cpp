/*
 * Sells prizes for money in two ways: deals that a player has won, and packs of prizes that belong
 * to a machine. The configuration offers both. For a payment, findPrizeProduct turns the id into a
 * product and takePrizeProduct decides whether it counts, using up a deal. payPrizePack, which
 * relies on that check, awards the prizes of a pack and queues them in the player's PrizeSales
 * record, from which tellPack hands them to the client.
 */
#include "server/features/PrizeSales.h"

#include <algorithm>
#include <set>

#include "base/Number.h"
#include "base/Text.h"
#include "server/features/Collections.h"
#include "server/features/Features.h"
#include "server/features/PrizeSystem.h"
#include "server/features/Purchases.h"
#include "server/features/StartUp.h"

namespace server::features {

namespace {

using economy::PRIZE_DEALS;
using economy::PRIZE_PACKS;
using economy::Product;

constexpr int PRICE_LIST = 66;  // the client shows this machine's prices for those of all
constexpr std::string_view OF_MACHINE = "_m";
constexpr std::size_t MAX_PACKS = 10;

// Reads the number after the last "_m": "prizes_15_m7" asks for machine 7. Null if the id has no
// such ending, or if the machine is gone or has no prize symbols.
const Machine* machineOf(Game& game, std::string_view productId) {
    const std::size_t end = productId.rfind(OF_MACHINE);
    if (end == std::string_view::npos) return nullptr;
    const Machine* machine = game.catalogue.find(base::number::toInt32(productId.substr(end + OF_MACHINE.size())));
    return machine && !machine->prizeSymbols.empty() ? machine : nullptr;
}

// Asked for by whoever has just won it.
void configureDeal(Game& game, Player& player, Value& configuration) {
    const std::vector<std::string>& deals = player.record<PrizeSales>().deals;
    if (deals.empty() || !configuration.has(IS_LATEST)) return;
    // The newest deal stands last, so this is the one just won. If its id no longer names a
    // product, nothing is offered.
    const Product* deal = findPrizeProduct(deals.back());
    if (deal) configuration.set("iapDetails", pricePointOf(game, player, *deal));
}

void configurePacks(Game& game, Player& player, Value& configuration) {
    if (!hasCollections(player)) return;
    // The price list is in even if its machine has no prizes of its own, and the set keeps it from
    // being listed twice if it has.
    std::set<int> machines{PRICE_LIST};
    for (const auto& [id, machine] : game.catalogue.all()) {
        if (!machine.prizeSymbols.empty()) machines.insert(id);
    }
    Value packs = Value::list();
    for (const int machine : machines) {
        for (int tier = 1; tier <= std::ssize(economy::COLLECTION_TIERS); ++tier) {
            for (const Product& pack : PRIZE_PACKS) {
                // The id names pack and machine but not the tier, so the same id and price come
                // back once for each tier.
                const std::string id = std::string(pack.id).append(OF_MACHINE) + keyOf(machine);
                packs.push(Value::object({{"sku", id},
                                          {"item_id", id},
                                          {"price", pack.cents / 100.0},
                                          {"machine_id", machine},
                                          {"tier", tier},
                                          {"prizes", pack.prizes}}));
            }
        }
    }
    configuration.set("prizePackIAPs", packs);
}

// The client counts them as it is told, so each pack is told once.
Value tellPack(Game&, Player& player, const Value&) {
    std::vector<std::string>& packs = player.record<PrizeSales>().packs;
    std::string prizes;
    if (!packs.empty()) {
        prizes = packs.front();
        packs.erase(packs.begin());
    }
    return Value::object({{"prize", prizes}});
}

}  // namespace

// The caller must pass a multiple that one of the deals has, since the result is dereferenced at
// once. A deal with 200 percent extra has 1 + 200 / 100 = 3 times.
const Product& dealOf(std::int64_t times) {
    return *std::ranges::find(PRIZE_DEALS, times, timesOf);
}

const Product* findPrizeProduct(std::string_view id) {
    const auto deal = std::ranges::find(PRIZE_DEALS, id, &Product::id);
    if (deal != std::end(PRIZE_DEALS)) return deal;
    const std::size_t end = id.rfind(OF_MACHINE);
    if (end == std::string_view::npos) return nullptr;
    // Looks up only what stands before the ending, "prizes_15" of "prizes_15_m7". Whether the
    // machine exists is left to takePrizeProduct.
    const auto pack = std::ranges::find(PRIZE_PACKS, id.substr(0, end), &Product::id);
    return pack == std::end(PRIZE_PACKS) ? nullptr : pack;
}

bool takePrizeProduct(Game& game, Player& player, const Product& product, std::string_view id) {
    // What is no deal passes if it holds no prizes; otherwise its machine must still have some to
    // give.
    if (!placeIn(PRIZE_DEALS, product)) return product.prizes == 0 || machineOf(game, id);
    std::vector<std::string>& deals = player.record<PrizeSales>().deals;
    const auto deal = std::ranges::find(deals, id);
    if (deal == deals.end()) return false;
    // Removes one entry only: a deal won twice can be bought twice, but no win pays for two
    // purchases.
    deals.erase(deal);
    return true;
}

void payPrizePack(Game& game, Player& player, const Product& pack, std::string_view id, Value& reply) {
    const Machine& machine = *machineOf(game, id);
    std::vector<std::string> prizes;
    for (const int symbol : awardPrizes(game, player, machine, pack.prizes)) prizes.push_back(keyOf(symbol));
    std::vector<std::string>& packs = player.record<PrizeSales>().packs;
    packs.push_back(base::text::join(prizes, ","));
    if (packs.size() > MAX_PACKS) packs.erase(packs.begin());  // his client asks after each
    reply.set("addedPrizes", pack.prizes);
    reply.set("machineId", machine.id);
    // The id as it was paid for, since pack.id lacks the machine.
    Value item = reply["item"];
    item.set("sku", id);
    item.set("item_id", id);
}

void addPrizeSales(Game& game) {
    game.messages.add("lastMysteryPrizePack", tellPack);
    game.configuration.add(configureDeal);
    game.configuration.add(configurePacks);
    // The client starts with all that he has.
    game.atLogIn.add([](Game&, Player& player) { player.record<PrizeSales>().packs.clear(); });
}

}  // namespace server::features
