/*
 * Divides the win by the bet, finds the bracket of that ratio, and uses its index to pick a tune
 * or a duration. Both answers go through the same helpers, so they agree on the bracket.
 */
#include "machine/component/winsfx/WinSFXBracketCalculator.h"

#include "machine/component/spinresult/SpinResultComponent.h"

namespace machine::component::winsfx {

// The brackets are spread over the tunes, however many there are of each.
std::shared_ptr<SoundItem> WinSFXBracketCalculator::getWinBracketSnd(std::int64_t win,
                                                                     const std::optional<BonusResult>& bonus) const {
    if (_brackets.tunes.empty()) return nullptr;
    // With 4 ratios and 8 tunes, bracket 1 has a share of 0.5 and gets index 3. With 6 ratios and
    // 2 tunes, bracket 0 rounds to 0, which makes index -1 and is raised to 0.
    const auto share =
        static_cast<double>(getBracket(getRatio(win, bonus)) + 1) / static_cast<double>(_brackets.ratios.size());
    const long tune = std::lround(share * static_cast<double>(_brackets.tunes.size())) - 1;
    return _brackets.tunes[std::max(tune, 0L)];
}

std::optional<double> WinSFXBracketCalculator::getWinBracketedDurationSeconds(
    std::int64_t win, const std::optional<BonusResult>& bonus) const {
    const std::size_t bracket = getBracket(getRatio(win, bonus));
    // A duration that is NaN or infinite counts as none for its bracket.
    if (bracket >= _brackets.durations.size() || !std::isfinite(_brackets.durations[bracket])) return {};
    return _brackets.durations[bracket];
}

double WinSFXBracketCalculator::getRatio(std::int64_t win, const std::optional<BonusResult>& bonus) const {
    if (!_result.hasResult() && !bonus) return std::numeric_limits<double>::quiet_NaN();
    const std::int64_t bet = _result.hasResult() ? _result.getBetTotalAmount() : bonus->betAmount;
    return static_cast<double>(win) / static_cast<double>(bet);
}

// A boundary belongs to the bracket below it. What fits nowhere, NaN too, is in the last.
std::size_t WinSFXBracketCalculator::getBracket(double ratio) const {
    const std::vector<double>& bounds = _brackets.ratios;
    if (ratio < bounds.front()) return 0;
    // With bounds 1, 2 and 5, the ratio 2 is in bracket 0, 3 in bracket 1 and 9 in bracket 2.
    for (std::size_t bracket = 0; bracket + 1 < bounds.size(); ++bracket) {
        if (bounds[bracket] <= ratio && ratio <= bounds[bracket + 1]) return bracket;
    }
    return bounds.size() - 1;
}

}  // namespace machine::component::winsfx
