// Coins for gems, and coins for keys.
#include <algorithm>

#include "server/Economy.h"
#include "server/Game.h"
#include "server/features/Features.h"

namespace server::features {

namespace {

void tellRates(Game&, Player&, Value& initData) {
    Value coinsByGems = Value::object();
    for (const int gems : economy::COIN_PACKS_IN_GEMS) coinsByGems.set(keyOf(gems), gems * economy::COINS_FOR_A_GEM);
    // The client sends these amounts back as expectedCoins, and buyCoins compares them with the
    // same rate.
    initData.set("coinGemPrices", coinsByGems);
    initData.set("keyTradeIns",
                 Value::list({Value::object({{"keys", economy::KEYS_TO_TRADE_IN}, {"cr", economy::COINS_FOR_KEYS}})}));
}

Value buyCoins(Game&, Player& player, const Value& message) {
    const std::int64_t gems = message["numGems"].whole();
    // Both the pack and the coins that the client showed must match, so a player never pays at a
    // rate that he was not shown. This comes before anything is spent.
    if (std::ranges::count(economy::COIN_PACKS_IN_GEMS, gems) == 0 ||
        message["expectedCoins"].whole() != gems * economy::COINS_FOR_A_GEM) {
        throw Refusal("MSG_BAD_REQUEST", "No such offer");
    }
    // Too few gems is no error: the reply says that none were spent, and both balances stay as
    // they are.
    if (player.gems < gems) return Value::object({{"gemsSpent", 0}});  // a box that opened meanwhile took them
    player.gems.spend(gems);
    player.coins.add(gems * economy::COINS_FOR_A_GEM);
    return Value::object({{"gemsSpent", gems}});
}

Value tradeInKeys(Game&, Player& player, const Value& message) {
    // There is one trade only, of a fixed number of keys, so any other count is refused.
    if (message["numKeys"].whole() != economy::KEYS_TO_TRADE_IN ||
        message["expectedCoins"].whole() != economy::COINS_FOR_KEYS) {
        throw Refusal("MSG_BAD_REQUEST", "No such offer");
    }
    if (player.keys < economy::KEYS_TO_TRADE_IN) return Value::object({{"keysSpent", 0}});  // a lock took them
    player.keys.spend(economy::KEYS_TO_TRADE_IN);
    player.coins.add(economy::COINS_FOR_KEYS);
    // An empty reply means that the trade went through; a keysSpent of 0 means that it did not.
    return {};
}

}  // namespace

void addExchange(Game& game) {
    game.messages.add("purchaseCoinsWithGems", buyCoins);
    game.messages.add("tradeInMachineKeys", tradeInKeys);
    game.initData.add(tellRates);
}

}  // namespace server::features
