/*
 * Settles a whole ladder of races at once: draw rolls a place in each and counts only those the
 * player gets to, and meanPoints works out the mean of that same ladder from the same table.
 */
#include "server/bonus/RacesScript.h"

#include <numeric>

#include "server/Fields.h"

namespace server::bonus {

using base::Value;

namespace {

// What the places pay, in units that are drawn for the whole game. The best of them go on.
struct Race {
    std::vector<int> factors;
    int qualifiers;
};

const std::vector<Race> RACES{{{8, 5, 3, 2, 1}, 3}, {{16, 10, 6}, 2}, {{40, 20}, 0}};

}  // namespace

Script::Drawn RacesScript::draw(const Prizes& prizes, int, Chance& chance) const {
    const std::int64_t unit = chance.weighted(prizes).value;
    Value stages = Value::list();
    std::int64_t points = 0;
    bool isIn = true;
    for (const auto& [factors, qualifiers] : RACES) {
        const int place = chance.below(factors.size());
        std::vector<std::int64_t> amounts;
        for (const int factor : factors) amounts.push_back(factor * unit);
        // Counted before isIn changes, since the race that puts him out still pays. Later races
        // are drawn and told all the same, but add nothing.
        if (isIn) points += amounts[place];
        isIn = isIn && place < qualifiers;
        stages.push(Value::object({{"place", place + 1}, {"winAmounts", toValue(amounts)}}));
    }
    return {points, Value::object({{"stages", stages}})};
}

double RacesScript::meanPoints(const Prizes& prizes, int) const {
    double factor = 0;
    double chance = 1;
    for (const auto& [factors, qualifiers] : RACES) {
        const double places = double(factors.size());
        // Each race counts by the chance of getting to it: 19 / 5 = 3.8, then 0.6 * 32 / 3 = 6.4,
        // then 0.4 * 30 = 12, which is 22.2 units in all.
        factor += chance * std::accumulate(factors.begin(), factors.end(), 0.0) / places;
        chance *= qualifiers / places;
    }
    return meanOf(prizes) * factor;
}

}  // namespace server::bonus
