#pragma once
#include <algorithm>
#include <cstdint>
#include <stdexcept>

#include "server/Refusal.h"

namespace server {

// What a player holds of one currency: never below 0, and never more than a client can count exactly.
class Balance {
public:
    static constexpr std::int64_t MAX = (std::int64_t{1} << 53) - 1;

    Balance(std::int64_t amount = 0) { add(amount); }
    operator std::int64_t() const { return _amount; }

    void add(std::int64_t amount) { _amount += std::min(checked(amount), MAX - _amount); }
    void spend(std::int64_t amount) {
        if (checked(amount) > _amount) throw Refusal("MSG_INSUFFICIENT_FUNDS");
        _amount -= amount;
    }

private:
    static std::int64_t checked(std::int64_t amount) {
        if (amount < 0) throw std::logic_error("A negative amount was booked");
        return amount;
    }

    std::int64_t _amount = 0;
};

}  // namespace server
