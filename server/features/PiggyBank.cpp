// The piggy bank saves for the player while he plays, and costs him nothing until he breaks it. Then it mends for a
// day.
#include "server/features/Features.h"
#include "server/features/Language.h"
#include "server/features/Purchases.h"

namespace server::features {

namespace {

constexpr const char* ACCOUNT = "spins";
constexpr const char* PIGGY_PICTURES = "piggy/externalassets/";  // below a version, as all content

struct Piggy {
    static constexpr std::string_view KEY = "piggy";

    int tier = 0;
    std::int64_t coins = 0;
    Time<economy::PIGGY_MENDING> mended;  // when it is whole again

    void fields(auto&& field) {
        field("tier", tier);
        field("coins", coins);
        field("mended", mended);
    }
};

int tierAt(int level) {
    return int(std::ranges::upper_bound(economy::PIGGY_LEVELS, level) - std::begin(economy::PIGGY_LEVELS)) - 1;
}

std::int64_t startOf(Game& game, Player& player, int tier) {
    return coinsOf(game, player, shopPackFor(economy::PIGGY_PACKS[tier]));
}

// What the shop sells grows with his level, and the bank never holds less.
void topUp(Game& game, Player& player) {
    Piggy& piggy = player.record<Piggy>();
    piggy.coins = std::max(piggy.coins, startOf(game, player, piggy.tier));
}

void save(Game& game, Player& player, const Spin& spin, Value& reply) {
    if (!game.surprises.contains(Surprise::BARGAINS)) return;
    topUp(game, player);
    Piggy& piggy = player.record<Piggy>();
    const std::int64_t cap = economy::PIGGY_FULL * startOf(game, player, piggy.tier);
    if (!spin.outcome.isFree && piggy.mended <= game.clock.now() && piggy.coins < cap) {
        piggy.coins = std::min(cap, piggy.coins + spin.outcome.totalBet * economy::PIGGY_PERCENT / 100);
    }
    reply.set("piggyBank", Value::object({{"balance", piggy.coins}}));
}

void tellAccount(const Piggy& piggy, Value& reply) {
    const Value account = Value::object({{"tier", piggy.tier}, {"pbMendDate", piggy.mended}, {"balance", piggy.coins}});
    reply.set("piggyBanks", Value::object({{ACCOUNT, account}}));
}

// One that is paid for while it mends, on another device, brings the coins with which the next one starts.
void breakOpen(Game& game, Player& player, int paidTier, Value& reply) {
    Piggy& piggy = player.record<Piggy>();
    // The game asks the price of his tier. Whoever pays less gets no more than that holds.
    if (paidTier < piggy.tier) {
        piggy.coins = std::min(piggy.coins, economy::PIGGY_FULL * startOf(game, player, paidTier));
    }
    player.coins.add(piggy.coins);
    reply.set("addedPbSpinsCoins", piggy.coins);
    piggy = {.tier = tierAt(player.level), .mended = game.clock.now() + economy::PIGGY_MENDING};
    topUp(game, player);
    reply.set("tier", piggy.tier);
    tellAccount(piggy, reply);
}

// Whoever buys coins while it mends has it back at once, with at least as many coins in it, even above its cap.
void refill(Game& game, Player& player, Value& reply) {
    Piggy& piggy = player.record<Piggy>();
    const std::int64_t coins = reply["addedCredits"].whole();
    if (coins == 0 || piggy.mended <= game.clock.now()) return;
    piggy.coins = coins;
    piggy.mended = 0;
    topUp(game, player);
    tellAccount(piggy, reply);
}

void configurePiggy(Game& game, Player& player, Value& configuration) {
    if (!game.surprises.contains(Surprise::BARGAINS)) return;
    Value tiers = Value::list();
    for (int place = 0; place < std::ssize(economy::PIGGY_PACKS); ++place) {
        const std::int64_t start = startOf(game, player, place);
        Value price = pricePointOf(game, player, economy::PIGGY_PACKS[place]);
        price.set("sale_type", "piggy");
        tiers.push(Value::object({{"pricePointToBreak", price},
                                  {"startingCoins", start},
                                  {"requiredLevel", economy::PIGGY_LEVELS[place]},
                                  {"coinCap", economy::PIGGY_FULL * start}}));
    }
    const std::string_view name = player.record<Language>().choose("Piggy Bank", "Tirelire");
    const Value theme = Value::object({{"id", "piggy"},
                                       {"name", name},
                                       {"shortName", name},
                                       {"iconUrl", "piggy.png"},
                                       {"smashUrl", "piggy_broken.png"}});
    const Piggy& piggy = player.record<Piggy>();
    const Value account = Value::object({{"theme", theme},
                                         {"tiers", tiers},
                                         {"tier", piggy.tier},
                                         {"balance", piggy.coins},
                                         {"isFirstView", false},
                                         {"pbMendDate", piggy.mended}});
    configuration.set("img_url", game.address().append(Pages::CONTENT).append(PIGGY_PICTURES));
    configuration.set("piggyBanks", Value::object({{ACCOUNT, account}}));
}

}  // namespace

void addPiggyBank(Game& game) {
    game.configuration.add(configurePiggy);
    game.atLogIn.add(topUp);
    game.afterSpin.add(save);
    game.afterPurchase.add([](Game& all, Player& player, const economy::Product& product, Value& reply) {
        if (const auto paidTier = placeIn(economy::PIGGY_PACKS, product)) {
            breakOpen(all, player, int(*paidTier), reply);
        } else {
            refill(all, player, reply);
        }
    });
}

}  // namespace server::features
