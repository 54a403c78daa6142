#pragma once
#include <cstdint>
#include <limits>

#include "base/Value.h"
#include "server/Clock.h"

namespace server {

// When a player is here. The computer's clock may be wrong for a visit: ahead by any time, or behind, as with a flat
// battery, where it begins in 2000. Once it goes back, nothing tells at first which of its times was wrong.
struct Present {
    std::int64_t now = std::numeric_limits<std::int64_t>::max();     // by the clock
    std::int64_t latest = std::numeric_limits<std::int64_t>::max();  // or the later time at which he was here, if that
                                                                     // may have been right
};

// A moment that a player's record keeps, and how far ahead of the present it may lie. The clock may have been ahead as
// it was noted, by a year: nothing must wait until that date has come. So once the record is read again, what was still
// to come is over, and what had been done was done now.
template <std::int64_t UNIT, std::int64_t AHEAD, std::int64_t Present::*PRESENT>
class Moment {
public:
    Moment(std::int64_t count = 0) : _count(count) {}
    operator std::int64_t() const { return _count; }
    operator base::Value() const { return _count; }

    void pullBack(const Present& at) {
        const std::int64_t present = at.*PRESENT / UNIT;
        if (_count - AHEAD > present) _count = AHEAD > 0 ? present - 1 : present;
    }

private:
    std::int64_t _count;
};

// In seconds since 1970. The first is for what a player waits for: it comes at once if there is any doubt. The second
// and the days are for what he would lose: it stays until the doubt is over.
template <std::int64_t SECONDS_AHEAD = 0>
using Time = Moment<1, SECONDS_AHEAD, &Present::now>;
template <std::int64_t SECONDS_AHEAD = 0>
using Deadline = Moment<1, SECONDS_AHEAD, &Present::latest>;
using Day = Moment<Clock::DAY, 0, &Present::latest>;  // since 1970: today at the latest

}  // namespace server
