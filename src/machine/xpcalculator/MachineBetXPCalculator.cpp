/*
 * Turns a total bet into experience: the bet times the factor for its place in the list, rounded
 * to a whole number and, for large bets, down to a round one.
 */
#include "machine/xpcalculator/MachineBetXPCalculator.h"

namespace machine::xpcalculator {

namespace {

struct Rounding {
    std::int64_t aboveBet;
    std::int64_t multiple;
};

// Highest limit first, because the first match wins: a bet of 3,000,000 takes 50, but in rising
// order it would take 10.
constexpr Rounding ROUNDINGS[] = {{25'000'000, 100}, {2'500'000, 50}, {250'000, 10}};

}  // namespace

std::int64_t MachineBetXPCalculator::xpForBet(int totalBetIdx, std::int64_t totalBet) const {
    if (!hasSteps()) return totalBet;
    const bool isListed = totalBetIdx >= 0 && totalBetIdx < std::ssize(_steps);
    if (!isListed) Log::debug(this, "xpForBet totalBetIdx was invalid:" + std::to_string(totalBetIdx));

    // An unlisted index takes the last factor; the check for steps above keeps size() - 1 from
    // wrapping.
    const std::size_t step = isListed ? static_cast<std::size_t>(totalBetIdx) : _steps.size() - 1;
    std::int64_t xp = base::number::toInt64(std::floor(_steps[step] * static_cast<double>(totalBet) + 0.5));
    const auto rounding = std::ranges::find_if(ROUNDINGS, [totalBet](Rounding r) { return totalBet > r.aboveBet; });
    // With a factor of 0.5, a bet of 300,050 gives 150,025, which drops to 150,020.
    if (rounding != std::end(ROUNDINGS)) xp -= xp % rounding->multiple;
    Log::debug(this, "xp for bet step " + std::to_string(step) + " and total bet " + std::to_string(totalBet) + ": " +
                         std::to_string(xp) + " (" + base::number::toText(100. * xp / totalBet) + "%)");
    return xp;
}

}  // namespace machine::xpcalculator
