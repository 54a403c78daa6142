#pragma once
#include <cstdint>
#include <map>
#include <string_view>

#include "server/slots/FreeSpins.h"

namespace server::features {

// A round of free spins, with what its end tells of it: that is only shown, for each spin has paid its win.
struct FreeSpinRound : slots::FreeSpins {
    int played = 0;
    std::int64_t won = 0;

    void fields(auto&& field) {
        FreeSpins::fields(field);
        field("played", played);
        field("won", won);
    }
};

struct Spins {
    static constexpr std::string_view KEY = "spins";

    std::int64_t count = 0;
    std::map<int, FreeSpinRound> freeSpins;  // by machine

    void fields(auto&& field) {
        field("count", count);
        field("freeSpins", freeSpins);
    }
};

}  // namespace server::features
