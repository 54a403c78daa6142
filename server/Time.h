#pragma once
#include <cstdint>

#include "base/Value.h"
#include "server/Clock.h"

namespace server {

// A moment that a player's record keeps, and how far ahead of the present it may lie. The computer's clock may have
// been ahead as it was noted, by a year: nothing must wait until that date has come. So once the record is read again,
// what was still to come is over, and what had been done was done now.
template <std::int64_t UNIT, std::int64_t AHEAD>
class Moment {
public:
    Moment(std::int64_t count = 0) : _count(count) {}
    operator std::int64_t() const { return _count; }
    operator base::Value() const { return _count; }

    void pullBack(std::int64_t now) {
        const std::int64_t present = now / UNIT;
        if (_count - AHEAD > present) _count = AHEAD > 0 ? present - 1 : present;
    }

private:
    std::int64_t _count;
};

template <std::int64_t SECONDS_AHEAD = 0>
using Time = Moment<1, SECONDS_AHEAD>;  // in seconds since 1970
using Day = Moment<Clock::DAY, 0>;      // in days since then: today at the latest

}  // namespace server
