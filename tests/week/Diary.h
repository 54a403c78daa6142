#pragma once
#include <algorithm>
#include <cstdint>
#include <iomanip>
#include <sstream>
#include <string>
#include <vector>

namespace support {

// What a day of play was like.
struct Day {
    // A dialog that he had not asked for.
    struct Caller {
        std::string dialog;
        int spins = 0;  // that he had played by then
        bool isOverReels = false;

        // It shows what he has just won.
        bool isCelebration() const {
            constexpr const char* NAMES[] = {"Announce",  "LevelUp",        "FreeSpin",   "BonusSelect", "JackpotWin",
                                             "FiveRow",   "MultiXpSuccess", "MultiXpWin", "TierUp",      "Upgrade",
                                             "ChestOpen", "ResumeBonus",    "Scatter"};
            return std::ranges::any_of(NAMES, [this](const char* name) { return dialog.find(name) != dialog.npos; });
        }
    };

    int beforeFirstSpin() const { return static_cast<int>(std::ranges::count(callers, 0, &Caller::spins)); }
    int overReels() const {
        return static_cast<int>(std::ranges::count_if(
            callers, [](const Caller& caller) { return caller.isOverReels && !caller.isCelebration(); }));
    }
    // At most, beside celebrations.
    int within(int spinsInARow) const {
        int most = 0;
        for (const Caller& first : callers) {
            const auto follows = [&](const Caller& caller) {
                return caller.spins > 0 && !caller.isCelebration() && caller.spins >= first.spins &&
                       caller.spins < first.spins + spinsInARow;
            };
            most = std::max(most, static_cast<int>(std::ranges::count_if(callers, follows)));
        }
        return most;
    }

    int spins = 0;
    int brokeAfter = 0;  // spins: he could pay no bet any more; 0: never
    std::int64_t staked = 0;
    std::int64_t returned = 0;  // by all that play brings
    std::int64_t bet = 0;       // the last
    std::int64_t coins = 0;     // and the next: at its end
    std::int64_t gems = 0;
    int level = 0;
    std::vector<Caller> callers;
};

// One line for each day, then who called on him beside celebrations, and after how many spins.
inline std::string describe(const std::vector<Day>& days) {
    std::ostringstream table;
    std::ostringstream callers;
    const auto row = [&table](const auto&... cells) {
        constexpr int WIDTH = 12;
        (..., (table << std::setw(WIDTH) << cells));
        table << "\n";
    };
    table << "Of the dialogs that opened by themselves: those before the first spin, those over turning reels, and the "
             "most in 25 spins.\n";
    row("day", "spins", "broke at", "bet", "returns", "coins", "gems", "level", "at first", "over reels", "in 25");
    for (std::size_t i = 0; i < days.size(); ++i) {
        const Day& day = days[i];
        const std::int64_t percent = day.staked > 0 ? 100 * day.returned / day.staked : 0;
        row(i + 1, day.spins, day.brokeAfter, day.bet, std::to_string(percent) + " %", day.coins, day.gems, day.level,
            day.beforeFirstSpin(), day.overReels(), day.within(25));
        callers << "day " << i + 1 << ":";
        for (const Day::Caller& caller : day.callers) {
            if (caller.isCelebration()) continue;
            callers << " " << caller.dialog << "(" << caller.spins << (caller.isOverReels ? ", over reels)" : ")");
        }
        callers << "\n";
    }
    return table.str() + callers.str();
}

}  // namespace support
