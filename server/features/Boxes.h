#pragma once
#include <algorithm>
#include <cstdint>
#include <map>
#include <string>
#include <string_view>
#include <vector>

#include "server/Economy.h"
#include "server/Time.h"

namespace server::features {

struct Loot {
    std::int64_t coins = 0;
    std::int64_t bonusCoins = 0;
    int gems = 0;
    std::vector<int> stickers;
    int tier = 0;  // of the tournament, which has decided how many those are

    void fields(auto&& field) {
        field("coins", coins);
        field("bonusCoins", bonusCoins);
        field("gems", gems);
        field("stickers", stickers);
        field("tier", tier);
    }
};

// The prize boxes that a player has won, and what leads to the next.
struct Boxes {
    static constexpr std::string_view KEY = "boxes";
    static constexpr int SLOTS = 4;
    static constexpr std::int64_t NOT_STARTED = -1;
    static constexpr std::int64_t LONGEST = std::ranges::max(economy::BOXES, {}, &economy::Box::seconds).seconds;
    static constexpr std::int64_t FREE =
        std::ranges::find(economy::BOXES, std::string_view("free"), &economy::Box::type)->seconds;

    struct Won {
        std::string type;
        std::int64_t seconds = 0;           // that it takes to unlock
        Time<LONGEST> ready = NOT_STARTED;  // when it will be
        bool isFree = false;                // can be opened at once
        Loot loot;                          // drawn when it was won

        std::int64_t secondsLeft(std::int64_t now) const { return ready == NOT_STARTED ? seconds : ready - now; }

        void fields(auto&& field) {
            field("type", type);
            field("seconds", seconds);
            field("ready", ready);
            field("isFree", isFree);
            field("loot", loot);
        }
    };

    std::map<int, Won> tray;  // by slot
    std::string next = "silver";
    int won = 0;
    int spins = 0;        // towards the next
    Time<FREE> freeFrom;  // when the free box can be opened

    void fields(auto&& field) {
        field("tray", tray);
        field("next", next);
        field("won", won);
        field("spins", spins);
        field("freeFrom", freeFrom);
    }
};

}  // namespace server::features
