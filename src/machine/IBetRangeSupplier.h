#pragma once
#include <cstdint>

namespace machine {

// The total bets between which the player may choose.
class IBetRangeSupplier {
public:
    virtual ~IBetRangeSupplier() = default;

    virtual std::int64_t getMinBet() const = 0;
    virtual std::int64_t getMaxBet() const = 0;  // that his level allows; 0: none
};

}  // namespace machine
