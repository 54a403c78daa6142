#pragma once
#include <map>
#include <string_view>

#include "server/Player.h"

namespace server::features {

// The prize symbols that a player has collected on each machine, under the names by which the client reads them.
struct Collections {
    static constexpr std::string_view KEY = "collections";

    struct Symbol {
        int prizes = 0;  // of all tiers together
        int lastTierCollected = 0;

        void fields(auto&& field) {
            field("np", prizes);
            field("c", lastTierCollected);
        }
    };
    struct Progress {
        int tier = 0;
        std::map<int, Symbol> symbols;

        void fields(auto&& field) {
            field("ltc", tier);
            field("symbols", symbols);
        }
    };

    std::map<int, Progress> machines;

    void fields(auto&& field) { field("machines", machines); }
};

// Counts a prize; one beyond a complete set pays coins instead. The client does the same by itself.
void awardPrize(Player& player, int machineId, int symbol);

}  // namespace server::features
