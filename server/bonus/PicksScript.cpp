/*
 * Fills a board with prizes drawn by weight and pays the first `choice` of them. The rest of the
 * board is listed too, but earns nothing.
 */
#include "server/bonus/PicksScript.h"

#include <numeric>

#include "server/Fields.h"

namespace server::bonus {

Script::Drawn PicksScript::draw(const Prizes& prizes, int, Chance& chance) const {
    const int choice = chance.among(_choices);
    std::vector<int> ids;
    std::int64_t points = 0;
    for (int pick = 0; pick < _items; ++pick) {
        const auto& prize = chance.weighted(prizes);
        // The prize's index in the table, which works because weighted returns a reference into
        // `prizes`.
        ids.push_back(int(&prize - prizes.data()));
        if (pick < choice) points += prize.value;
    }
    return {points, base::Value::object({{"choice", choice},
                                         {"choices", toValue(_choices)},
                                         {"symbols", toValue(ids)},
                                         {"payTable", payTableOf(prizes)}})};
}

// Choices of 3, 4 and 5 picks would make 4 mean prizes.
double PicksScript::meanPoints(const Prizes& prizes, int) const {
    return meanOf(prizes) * std::accumulate(_choices.begin(), _choices.end(), 0.0) / double(_choices.size());
}

}  // namespace server::bonus
