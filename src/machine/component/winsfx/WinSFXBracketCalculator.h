#pragma once
#include "machine/BonusResult.h"

namespace machine::component::winsfx {

// The tunes of the base game or of free spins, and the brackets by which a win picks one.
struct WinBrackets {
    std::vector<std::shared_ptr<SoundItem>> tunes;                         // from the smallest
    std::vector<double> ratios{std::numeric_limits<double>::quiet_NaN()};  // of win to bet, ascending; never empty
    std::vector<double> durations;                                         // seconds, one for each ratio; or none
};

// Finds the bracket of a win. A view, made for one question.
class WinSFXBracketCalculator {
public:
    WinSFXBracketCalculator(const WinBrackets& brackets, const SpinResultComponent& result)
        : _brackets(brackets), _result(result) {}

    // The bonus gives the bet where no spin was made: one that is resumed. Null if the machine has no tunes.
    std::shared_ptr<SoundItem> getWinBracketSnd(std::int64_t win, const std::optional<BonusResult>& bonus) const;
    std::optional<double> getWinBracketedDurationSeconds(std::int64_t win,
                                                         const std::optional<BonusResult>& bonus) const;
    bool hasDurationBrackets() const { return !_brackets.durations.empty(); }

    const std::vector<std::shared_ptr<SoundItem>>& getWinSfxList() const { return _brackets.tunes; }
    const std::vector<double>& getWinRatioSndBrackets() const { return _brackets.ratios; }
    const std::vector<double>& getWinRatioSndDurationBrackets() const { return _brackets.durations; }

private:
    double getRatio(std::int64_t win, const std::optional<BonusResult>& bonus) const;
    std::size_t getBracket(double ratio) const;

    const WinBrackets& _brackets;
    const SpinResultComponent& _result;
};

}  // namespace machine::component::winsfx
