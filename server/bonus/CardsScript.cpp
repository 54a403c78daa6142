/*
 * Plays a round of shots, each worth a multiplier drawn by weight, and pays their sum in total
 * bets. draw returns the points in line bets, hence the factor of lines, and addCoins later turns
 * the stored multipliers into coins.
 */
#include "server/bonus/CardsScript.h"

#include <numeric>

namespace server::bonus {

using base::Value;

namespace {

constexpr int BULLET_COUNTS[] = {6, 9, 12};  // equally likely

}  // namespace

Script::Drawn CardsScript::draw(const Prizes& prizes, int lines, Chance& chance) const {
    const int bullets = BULLET_COUNTS[chance.below(std::size(BULLET_COUNTS))];
    Value multipliers = Value::list();
    std::int64_t bets = 0;
    for (int shot = 0; shot < bullets; ++shot) {
        const auto multiplier = chance.weighted(prizes).value;
        multipliers.push(multiplier);
        bets += multiplier;
    }
    return {bets * lines,
            Value::object({{"shootingBullets", bullets}, {"shootingMultipliers", multipliers}, {"payLines", lines}})};
}

// Six, nine and twelve shots average nine, so with 20 lines the mean is 180 mean prizes.
double CardsScript::meanPoints(const Prizes& prizes, int lines) const {
    const double bullets = std::accumulate(std::begin(BULLET_COUNTS), std::end(BULLET_COUNTS), 0.0);
    return meanOf(prizes) * lines * bullets / std::size(BULLET_COUNTS);
}

// Needs the members as draw made them. With a line bet of 10 and 20 lines the total bet is 200,
// and a multiplier of 3 shows as 600.
void CardsScript::addCoins(Value& members, std::int64_t lineBet) const {
    const std::int64_t totalBet = lineBet * members["payLines"].whole();
    Value coins = Value::list();
    for (const Value& multiplier : members["shootingMultipliers"].items()) coins.push(multiplier.whole() * totalBet);
    members.set("shootingPrizes", coins);
}

}  // namespace server::bonus
