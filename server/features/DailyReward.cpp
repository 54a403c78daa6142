#include <algorithm>
#include <optional>

#include "server/Economy.h"
#include "server/Game.h"
#include "server/features/Features.h"
#include "server/features/Language.h"
#include "server/features/Vip.h"

namespace server::features {

namespace {

// One day's turn of the wheel: on average it pays for some fifteen spins at a beginner's bet, and grows with the bets.
// It is stored whole, so that what is paid is what was shown.
struct Turn {
    Day day;
    std::int64_t scale = 1;
    std::int64_t coins = 0;
    int streak = 1;
    int vipPercent = 0;

    static int percentAt(int streak) {
        return std::min((streak - 1) * economy::STREAK_PERCENT_A_DAY, economy::MAX_STREAK_PERCENT);
    }
    std::int64_t streakCoins() const { return coins * percentAt(streak) / 100; }
    std::int64_t vipCoins() const { return coins * vipPercent / 100; }

    void fields(auto&& field) {
        field("day", day);
        field("scale", scale);
        field("coins", coins);
        field("streak", streak);
        field("vipPercent", vipPercent);
    }
};

struct DailyReward {
    static constexpr std::string_view KEY = "dailyReward";

    std::optional<Turn> offered;
    std::optional<Turn> claimed;  // the last one

    void fields(auto&& field) {
        field("offered", offered);
        field("claimed", claimed);
    }
};

void offerTodaysTurn(Game& game, Player& player) {
    auto& [offered, claimed] = player.record<DailyReward>();
    const std::int64_t today = game.clock.today();
    if ((offered && offered->day >= today) || (claimed && claimed->day >= today)) return;
    const std::int64_t scale = economy::scaleAt(player.level);
    offered = Turn{.day = today,
                   .scale = scale,
                   .coins = game.chance.among(economy::WHEEL) * scale,
                   .streak = claimed && claimed->day == today - 1 ? claimed->streak + 1 : 1,
                   .vipPercent = vipTierAt(player.vipPoints).extraDaily};
}

Value amountsOf(const Turn& turn) {
    return Value::object(
        {{"coins", turn.coins}, {"bonus_coins", turn.streakCoins()}, {"vip_bonus_coins", turn.vipCoins()}});
}

void tellDailyReward(Game& game, Player& player, Value& document) {
    if (!game.surprises.contains(Surprise::DAILY_REWARD)) return;
    offerTodaysTurn(game, player);
    const std::optional<Turn>& turn = player.record<DailyReward>().offered;
    if (!turn) return document.set("dailyReward", Value::object({{"ready", false}}));

    Value sectors = Value::list();
    for (const std::int64_t coins : economy::WHEEL) sectors.push(coins * turn->scale);
    Value reward = amountsOf(*turn);
    reward.set("ready", true);
    reward.set("values", sectors);
    reward.set("streak", turn->streak);
    reward.set("bonus", Turn::percentAt(turn->streak));
    reward.set("tomorrow_bonus", Turn::percentAt(turn->streak + 1));
    reward.set("vip_bonus", turn->vipPercent);
    document.set("dailyReward", reward);
}

// A wheel that was still turning at midnight is paid too.
Value claimDailyReward(Game&, Player& player, const Value&) {
    auto& [offered, claimed] = player.record<DailyReward>();
    if (!offered) {
        const std::string_view reason = player.record<Language>().choose("You have already collected today's reward.",
                                                                         "Vous avez déjà reçu le bonus du jour.");
        return Value::object({{"reward", Value::object({{"success", false}, {"msg", reason}})}});
    }
    claimed = std::exchange(offered, std::nullopt);
    player.coins.add(claimed->coins + claimed->streakCoins() + claimed->vipCoins());
    Value reward = amountsOf(*claimed);
    reward.set("success", true);
    return Value::object({{"reward", reward}});
}

}  // namespace

void addDailyReward(Game& game) {
    game.messages.add("claimDailyReward", claimDailyReward);
    game.initData.add(tellDailyReward);
    game.lobbyData.add(tellDailyReward);
}

}  // namespace server::features
