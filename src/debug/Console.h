#pragma once
#include "Vocabulary.h"

namespace debug {

// The debugger's registers and commands, as the staff's tools use them.
struct Console {
    using Action = std::function<void(const Value& argument)>;  // nothing where the command was given none

    static DebugRegister& cell(std::string_view registerName);
    static const Value& get(std::string_view registerName);
    static void set(std::string_view registerName, const Value& value);

    // Each replaces an earlier command of its name. The second ends with its owner.
    static void addCommand(std::string_view name, Action action);
    static void addCommand(std::string_view name, const Object& owner, Action action);

    static std::string quoted(std::string_view text);  // as a command has to write it
};

}  // namespace debug
