#pragma once
#include "Vocabulary.h"

namespace machine::xpcalculator {

// The experience that a total bet is worth, by a factor for each place in a machine's list of bets.
class MachineBetXPCalculator {
public:
    void setSteps(std::vector<double> steps) { _steps = std::move(steps); }
    bool hasSteps() const { return !_steps.empty(); }

    std::int64_t xpForBet(int totalBetIdx, std::int64_t totalBet) const;  // without steps, the bet itself

private:
    std::vector<double> _steps;
};

}  // namespace machine::xpcalculator
