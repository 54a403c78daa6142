/*
 * Turns a list of allowed bets into one opening bet in two steps. First it works out a target,
 * which need not be on offer, from the first source that has an answer; then it picks the option
 * closest to that target. The result is therefore an entry of the list, or 0 when the list is
 * empty.
 */
#include "main/ui/panels/machine/InitialBet.h"

namespace client::ui::panels::machine {

namespace {

constexpr double BALANCE_TO_BET_FACTOR = 0.1;
constexpr std::int64_t MODEST_BET_LIMIT = 100'000;

double targetAmount(const InitialBet& player, const std::vector<std::int64_t>& options, const Value& vars) {
    const double lines = std::max(player.lines, 1);
    if (Value forced = vars["forcedSpin"]; player.isAdmin && forced["tbet"].toBool()) {
        const double bet = forced["tbet"].toNumber();
        forced.set("tbet", nullptr);
        return std::trunc(bet / lines);
    }
    if (player.savedBet != 0) return static_cast<double>(player.savedBet);
    if (const double configured = vars["initial_bet_amount"].toNumber(); configured > 0) return configured;
    if (player.followsBalance) {
        const double factor = vars["balance_to_bet_factor"].toNumber();
        return std::floor(player.balance * (factor > 0 ? factor : BALANCE_TO_BET_FACTOR) / lines);
    }
    // Needs the options in ascending order. With 50'000, 100'000 and 200'000 the target is 50'000,
    // since the limit itself is excluded; if even the first option reaches the limit, a target of
    // 0 selects the smallest.
    const auto beyond = std::ranges::lower_bound(options, MODEST_BET_LIMIT);
    return beyond == options.begin() ? 0 : static_cast<double>(*std::prev(beyond));
}

}  // namespace

std::int64_t InitialBet::determine(const std::vector<std::int64_t>& options, Value bootVars) const {
    if (options.empty()) return 0;
    const double target = targetAmount(*this, options, bootVars);
    return std::ranges::min(options, {}, [&](std::int64_t bet) { return std::abs(static_cast<double>(bet) - target); });
}

}  // namespace client::ui::panels::machine
