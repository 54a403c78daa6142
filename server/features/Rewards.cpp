/*
 * Pays coins that a player can collect once, and tells the client which ones he has had. The
 * configuration lists the table's entries with a `given` flag; the page looks up the requested
 * type in the same table. Both go by the types in the player's record, so a type that players
 * already hold must keep its number.
 */
#include <algorithm>
#include <set>

#include "server/Economy.h"
#include "server/Game.h"
#include "server/features/Features.h"

namespace server::features {

namespace {

// Coins that a player can get once in his life.
struct Reward {
    const char* name;
    int type;
    std::int64_t coins;
};

constexpr Reward REWARDS[] = {{"firstShare", 1, economy::COINS_FOR_THE_FIRST_SHARE}};

struct GivenRewards {
    static constexpr std::string_view KEY = "rewards";

    std::set<int> types;

    void fields(auto&& field) { field("types", types); }
};

void configureRewards(Game&, Player& player, Value& configuration) {
    Value rewards = Value::object();
    for (const Reward& reward : REWARDS) {
        const bool isGiven = player.record<GivenRewards>().types.contains(reward.type);
        rewards.set(reward.name, Value::object({{"type", reward.type}, {"coins", reward.coins}, {"given", isGiven}}));
    }
    configuration.set("onceOffRewards", rewards);
}

Value collectReward(Game&, Player& player, const HttpRequest& request) {
    const Value form = request.form();
    const Reward* reward = std::ranges::find(REWARDS, form["type"].whole(), &Reward::type);
    if (reward == std::end(REWARDS)) throw Refusal("MSG_BAD_REQUEST", "No such reward");
    // `second` is true only if the type was not there yet, so check and note are one step. A
    // repeated request gets no error but `success` false and 0 coins.
    const bool isFirst = player.record<GivenRewards>().types.insert(reward->type).second;
    const std::int64_t coins = isFirst ? reward->coins : 0;
    player.coins.add(coins);
    return Value::object({{"success", isFirst}, {"coins", coins}});
}

}  // namespace

void addRewards(Game& game) {
    game.pages.add("remote/reward.php", collectReward);
    game.configuration.add(configureRewards);
}

}  // namespace server::features
