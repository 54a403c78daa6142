#pragma once
#include "Vocabulary.h"

namespace client::ui::dialogs::dailyreward {

// One day's turn of the wheel, as the server has rolled it.
struct DailyReward {
    static constexpr int SECTORS = 16;

    explicit DailyReward(const Value& record);

    std::int64_t total() const { return coins + streakCoins + vipCoins; }
    std::optional<int> wonSector() const;  // none: the wheel lacks the amount

    std::int64_t coins;
    std::int64_t streakCoins;
    std::int64_t vipCoins;
    double streak;  // days
    double streakPercent;
    double tomorrowPercent;
    double vipPercent;
    std::vector<std::int64_t> sectors;  // clockwise from the largest; all sixteen, or none
};

}  // namespace client::ui::dialogs::dailyreward
