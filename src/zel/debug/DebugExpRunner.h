#pragma once
#include "zel/expression/ExpRunner.h"

namespace zel::debug {

class Debugger;

// Runs the console's expressions: the debugger's registers are their variables. A command hides a register of its name.
class DebugExpRunner : public expression::ExpRunner {
public:
    explicit DebugExpRunner(Debugger& debugger) : _debugger(debugger) {}

protected:
    base::Value getVariable(std::string_view name, bool existing) override;
    base::Value setVariable(std::string_view name, const base::Value& value) override;

private:
    Debugger& _debugger;
};

}  // namespace zel::debug
