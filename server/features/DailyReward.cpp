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
    std::int64_t day = 0;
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

// Days in a row on which he turned the wheel, or played though it never came to him.
struct Streak {
    Day last;
    int days = 0;

    int daysOn(std::int64_t today) const { return last == today ? days : last == today - 1 ? days + 1 : 1; }

    void fields(auto&& field) {
        field("last", last);
        field("days", days);
    }
};

struct DailyReward {
    static constexpr std::string_view KEY = "dailyReward";
    static constexpr std::size_t KEPT_DAYS = 8;

    std::optional<Turn> offered;
    std::optional<Turn> claimed;     // the last one
    std::vector<std::int64_t> days;  // of the last ones. The clock may go back and forth: each date has its own
    Streak streak;
    Streak broken;  // the one before

    void fields(auto&& field) {
        field("offered", offered);
        field("claimed", claimed);
        field("days", days);
        field("streak", streak);
        field("broken", broken);
    }
};

// If the clock was ahead, he has missed no day. Yesterday he may have come by that date alone.
DailyReward& presentReward(Player& player) {
    DailyReward& reward = player.record<DailyReward>();
    Streak& streak = reward.streak;
    Streak& broken = reward.broken;
    const std::int64_t today = player.present.now / Clock::DAY;
    if (reward.days.empty() && reward.claimed) {  // of an older server
        streak = {reward.claimed->day, reward.claimed->streak};
        reward.days = {reward.claimed->day};
    }
    if (streak.last > today && streak.days == 1) {
        if (broken.last == today - 2) broken = {today - 1, broken.days + 1};
        if (broken.daysOn(today) > 1) streak = {today, broken.daysOn(today)};
    }
    return reward;
}

void countDay(Player& player, std::int64_t day) {
    DailyReward& reward = presentReward(player);
    if (reward.streak.last >= day) return;
    const int days = reward.streak.daysOn(day);
    if (days == 1) reward.broken = reward.streak;
    reward.streak = {day, days};
}

// Nobody can tell which day that was, so he has not missed yesterday.
void forgiveMissedDay(Player& player, std::int64_t) {
    Streak& streak = presentReward(player).streak;
    const std::int64_t yesterday = player.present.now / Clock::DAY - 1;
    if (streak.last < yesterday) streak = {yesterday, streak.days + 1};
}

void offerTodaysTurn(Game& game, Player& player) {
    const std::int64_t today = game.clock.today();
    DailyReward& reward = presentReward(player);
    if (std::ranges::count(reward.days, today) > 0) return countDay(player, today);
    if (reward.offered && reward.offered->day == today) return;
    const std::int64_t scale = economy::scaleAt(player.level);
    reward.offered = Turn{.day = today,
                          .scale = scale,
                          .coins = game.chance.among(economy::WHEEL) * scale,
                          .streak = reward.streak.daysOn(today),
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
    auto& [offered, claimed, days, streak, broken] = presentReward(player);
    if (!offered) {
        const std::string_view reason = player.record<Language>().choose("You have already collected today's reward.",
                                                                         "Vous avez déjà reçu le bonus du jour.");
        return Value::object({{"reward", Value::object({{"success", false}, {"msg", reason}})}});
    }
    claimed = std::exchange(offered, std::nullopt);
    if (days.size() == DailyReward::KEPT_DAYS) days.erase(days.begin());
    days.push_back(claimed->day);
    countDay(player, std::min(claimed->day, player.present.now / Clock::DAY));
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
    game.afterSpin.add([](Game& all, Player& player, const Spin&, Value&) { countDay(player, all.clock.today()); });
    game.atLogIn.add([](Game&, Player& player) { presentReward(player); });
    game.players.afterWrongVisit.add(forgiveMissedDay);
}

}  // namespace server::features
