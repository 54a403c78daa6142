/*
 * Reads the server's record into plain numbers and lays out the wheel's sectors, in which
 * wonSector later looks up the day's coins.
 */
#include "main/ui/dialogs/dailyreward/DailyReward.h"

namespace client::ui::dialogs::dailyreward {

DailyReward::DailyReward(const Value& record)
    : coins(record["coins"].whole()),
      streakCoins(record["bonus_coins"].whole()),
      vipCoins(record["vip_bonus_coins"].whole()),
      streak(record["streak"].number()),
      streakPercent(record["bonus"].number()),
      tomorrowPercent(record["tomorrow_bonus"].number()),
      vipPercent(record["vip_bonus"].number()) {
    if (!record["vip_bonus"].isNumber()) Log::debug(this, "_dailyReward.vip_bonus isNaN!");
    std::vector<std::int64_t> values;
    for (const Value& value : record["values"].items()) values.push_back(value.whole());
    // Returning here also keeps the modulo below from dividing by zero.
    if (values.empty()) return;
    // Keeps the cyclic order: 5, 100, 20 becomes 100, 20, 5, and the next line repeats that until
    // sixteen sectors are filled.
    std::rotate(values.begin(), std::ranges::max_element(values), values.end());
    for (std::size_t i = 0; i < SECTORS; ++i) sectors.push_back(values[i % values.size()]);
}

// If several sectors hold the amount, the first one counts.
std::optional<int> DailyReward::wonSector() const {
    const auto found = std::ranges::find(sectors, coins);
    if (found == sectors.end()) return std::nullopt;
    return static_cast<int>(found - sectors.begin());
}

}  // namespace client::ui::dialogs::dailyreward
