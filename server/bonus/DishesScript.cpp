/*
 * Fills nine dishes and opens them in order while picks are left. draw settles which dishes count
 * and what they pay, in line bets; addCoins turns the wins into coins. meanPoints follows the same
 * rules through a recursion over the kinds of dish, so both depend on kindsOf and the same
 * weights.
 */
#include "server/bonus/DishesScript.h"

#include <algorithm>
#include <iterator>

namespace server::bonus {

using base::Value;

namespace {

constexpr int DISHES = 9;
constexpr int FIRST_PICKS = 3;

struct Kind {
    bool hasCoins;
    int extraPicks;
    int weight;
};

// The weights add up to 20, so half of the ordinary dishes hold coins alone. For the sure pick
// only the two kinds with coins remain, at 10 to 3.
constexpr Kind KINDS[] = {{false, 0, 5}, {true, 0, 10}, {false, 2, 2}, {true, 1, 3}};

// One of the first picks is sure to find coins.
std::vector<Kind> kindsOf(bool isSure) {
    std::vector<Kind> kinds;
    std::ranges::copy_if(KINDS, std::back_inserter(kinds),
                         [isSure](const Kind& kind) { return kind.hasCoins || !isSure; });
    return kinds;
}

// The mean number of dishes with coins that are opened from this one on, with so many picks left.
// Each kind uses up one pick and may add some; the recursion ends when the picks or the dishes run
// out.
double expectedPrizes(int pick, int left, int surePick) {
    if (pick == DISHES || left == 0) return 0;
    double sum = 0;
    double weights = 0;
    for (const Kind& kind : kindsOf(pick == surePick)) {
        sum += kind.weight * (kind.hasCoins + expectedPrizes(pick + 1, left - 1 + kind.extraPicks, surePick));
        weights += kind.weight;
    }
    return sum / weights;
}

}  // namespace

Script::Drawn DishesScript::draw(const Prizes& prizes, int, Chance& chance) const {
    const int surePick = chance.below(FIRST_PICKS);
    Value entries = Value::list();
    int picks = 0;
    int left = FIRST_PICKS;
    std::int64_t points = 0;
    for (int dish = 0; dish < DISHES; ++dish) {
        const std::vector<Kind> kinds = kindsOf(dish == surePick);
        // Refers into `kinds`, which therefore has to outlive it.
        const Kind& kind = chance.weighted(kinds);
        const std::int64_t win = kind.hasCoins ? chance.weighted(prizes).value : 0;
        entries.push(Value::object({{"win", win}, {"extraPicks", kind.extraPicks}}));
        // Dishes beyond the last pick are still filled and listed, but neither pay nor count.
        if (left == 0) continue;
        points += win;
        left += kind.extraPicks - 1;
        ++picks;
    }
    return {points, Value::object({{"picks", picks}, {"picksMade", entries}})};
}

// Prizes are drawn independently of the kinds, so the mean number of dishes with coins, averaged
// over the three places of the sure pick, is simply multiplied by the mean prize.
double DishesScript::meanPoints(const Prizes& prizes, int) const {
    double sum = 0;
    for (int surePick = 0; surePick < FIRST_PICKS; ++surePick) sum += expectedPrizes(0, FIRST_PICKS, surePick);
    return meanOf(prizes) * sum / FIRST_PICKS;
}

void DishesScript::addCoins(Value& members, std::int64_t lineBet) const {
    for (Value entry : members["picksMade"].items()) entry.set("win", entry["win"].whole() * lineBet);
}

}  // namespace server::bonus
