/*
 * Gives short access to the debugger's registers and commands. get() and set() both reach a
 * register through cell(), and both forms of addCommand() wrap their action with asFunction()
 * before they register it.
 */
#include "debug/Console.h"

#include "zel/debug/DebugRegister.h"
#include "zel/debug/Debugger.h"

namespace debug {

using zel::debug::Debugger;

namespace {

// Fits an action with one argument to the debugger's general form: further arguments are dropped,
// and the command's answer is an empty Value.
Value::Function asFunction(Console::Action action) {
    return [action = std::move(action)](std::span<const Value> arguments) {
        action(arguments.empty() ? Value() : arguments.front());
        return Value();
    };
}

}  // namespace

DebugRegister& Console::cell(std::string_view registerName) {
    return *Debugger::instance().getRegister(registerName);
}

const Value& Console::get(std::string_view registerName) {
    return cell(registerName).get();
}

void Console::set(std::string_view registerName, const Value& value) {
    cell(registerName).set(value);
}

void Console::addCommand(std::string_view name, Action action) {
    Debugger::instance().addCommand(name, asFunction(std::move(action)));
}

void Console::addCommand(std::string_view name, const Object& owner, Action action) {
    Debugger::instance().addCommand(name, owner, asFunction(std::move(action)));
}

std::string Console::quoted(std::string_view text) {
    // Single quotes within the text are removed, not escaped: it's becomes 'its'.
    return "'" + base::text::replaceAll(std::string(text), "'", "") + "'";
}

}  // namespace debug
