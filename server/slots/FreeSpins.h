#pragma once
#include <cstdint>

#include "server/slots/Symbols.h"

namespace server::slots {

// All that one spin of a machine leaves to the next.
struct FreeSpins {
    int left = 0;
    std::int64_t lineBet = 0;
    int multiplier = 1;
    std::uint32_t locked = 0;  // a bit for each cell that holds a wild

    bool isLocked(int reel, int row) const { return locked >> (reel * MAX_ROWS + row) & 1; }
    void lock(int reel, int row) { locked |= 1u << (reel * MAX_ROWS + row); }

    void fields(auto&& field) {
        field("left", left);
        field("lineBet", lineBet);
        field("multiplier", multiplier);
        field("locked", locked);
    }
};

}  // namespace server::slots
