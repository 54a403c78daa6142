#pragma once
#include "Vocabulary.h"

namespace bonus::rurazazazude {

// What the server has decided for one race.
struct Race {
    static constexpr std::size_t POOL[] = {5, 3, 2};  // ducks in each race; the next one's qualify

    // Switches of the staff, which change only what is shown.
    static constexpr const char* WIN_REGISTERS[] = {"dovadu_winstage1", "dovadu_winstage2", "dovadu_winstage3"};

    std::size_t place = 0;            // of the player's duck, from 0
    std::vector<std::int64_t> coins;  // by place

    // Those that are run: all up to the one in which the duck drops out.
    static std::vector<Race> read(const Value& result);
};

}  // namespace bonus::rurazazazude
