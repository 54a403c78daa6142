/*
 * Resolves names in console expressions, first through the base runner and then among the
 * debugger's registers. Assignments go straight to a register.
 */
#include "zel/debug/DebugExpRunner.h"

#include "zel/debug/Debugger.h"
#include "zel/expression/ExpError.h"

namespace zel::debug {

base::Value DebugExpRunner::getVariable(std::string_view name, bool existing) {
    base::Value known = ExpRunner::getVariable(name, existing);
    // The name null is meant to be missing, so it must not create a register.
    if (!known.isMissing() || name == "null") return known;
    const DebugRegister* variable = _debugger.getRegister(name, existing);
    if (!variable) throw expression::ExpError("Variable '" + std::string(name) + "' doesn't exist");
    return variable->get();
}

base::Value DebugExpRunner::setVariable(std::string_view name, const base::Value& value) {
    _debugger.setRegister(name, value);
    return value;
}

}  // namespace zel::debug
