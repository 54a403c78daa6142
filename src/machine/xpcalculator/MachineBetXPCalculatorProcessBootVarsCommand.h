/*
 * Copies the list "xpSteps" from a start-up event into the shared calculator, which then uses its
 * factors in list order as the places of the bets.
 */
#pragma once
#include "machine/xpcalculator/MachineBetXPCalculator.h"
#include "main/common/bootvars/BootvarsEvent.h"

namespace machine::xpcalculator {

// Takes the factors from the start-up configuration.
class MachineBetXPCalculatorProcessBootVarsCommand : public Command {
public:
    MachineBetXPCalculatorProcessBootVarsCommand(const client::common::bootvars::BootvarsEvent& event,
                                                 MachineBetXPCalculator& calculator)
        : _vars(event.vars), _calculator(calculator) {}

    void execute() override {
        // Without the entry the calculator keeps what it has; an empty list, however, clears its
        // factors.
        if (!_vars.has("xpSteps")) return Log::debug(this, "no xpSteps");
        std::vector<double> steps;
        for (const Value& factor : _vars["xpSteps"].items()) steps.push_back(factor.number());
        _calculator.setSteps(std::move(steps));
    }

private:
    // Refers into the event, so the command must execute while the event is alive.
    const Value& _vars;
    MachineBetXPCalculator& _calculator;
};

}  // namespace machine::xpcalculator
