#pragma once
#include <string>

#include "server/Chance.h"
#include "server/Fields.h"
#include "server/features/Language.h"

namespace server::features {

// The house's own guests, who play by the clock alone. Whatever they win or lead, their names say what they are.
struct ComputerPlayer {
    static constexpr int COUNT = 60;

    int id = 1;  // up to COUNT; also that of his avatar

    static ComputerPlayer any(Chance& chance) { return {1 + chance.below(COUNT)}; }

    std::string uid() const { return "computer" + keyOf(id); }  // no player's: those are numbers
    std::string name(const Language& language) const;
};

}  // namespace server::features
