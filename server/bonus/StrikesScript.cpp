/*
 * Lays out a whole board at once and adds up the prizes that come before its last strike;
 * meanPoints gives the exact mean under the same rule.
 */
#include "server/bonus/StrikesScript.h"

#include "server/Fields.h"

namespace server::bonus {

Script::Drawn StrikesScript::draw(const Prizes& prizes, int, Chance& chance) const {
    // A prize's id is its distance from the start of prizes, so weighted must return a reference
    // into that very list.
    std::vector<int> ids(_strikes, STRIKE);
    while (std::ssize(ids) < _items) ids.push_back(int(&chance.weighted(prizes) - prizes.data()));
    // Shuffles again while all the strikes stand in front, so the board needs at least one prize
    // for this to end.
    do {
        chance.shuffle(ids);
    } while (std::count(ids.begin(), ids.begin() + _strikes, STRIKE) == _strikes);

    std::int64_t points = 0;
    for (int pick = 0, lives = _strikes; lives > 0; ++pick) {
        if (ids[pick] == STRIKE) {
            --lives;
        } else {
            points += prizes[ids[pick]].value;
        }
    }
    return {points, base::Value::object({{"symbols", toValue(ids)}, {"payTable", payTableOf(prizes)}})};
}

// A prize is missed only where it comes after all the strikes.
double StrikesScript::meanPoints(const Prizes& prizes, int) const {
    double onlyStrikes = 1;
    for (int pick = 0; pick < _strikes; ++pick) onlyStrikes *= double(_strikes - pick) / (_items - pick);
    const double found = double(_items - _strikes) * _strikes / (_strikes + 1);
    // The boards that draw rejects would have brought nothing, so the mean is spread over the
    // rest. With 9 items and 2 strikes, 14 / 3 prizes divided by 35 / 36 make 4.8.
    return meanOf(prizes) * found / (1 - onlyStrikes);
}

}  // namespace server::bonus
