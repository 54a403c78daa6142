#pragma once
#include "Vocabulary.h"

namespace bonus::circus {

// One slot of the prize wheel.
struct SymbolData {
    // The letters of the wheel's patterns.
    enum class Type : char { COLLECT = 'c', SPIN_AGAIN = 's', HAT = 'h', NUMBER = 'n' };

    std::int64_t id = 0;
    std::int64_t value = 0;
    bool isHat = false;

    Type getType() const {
        return id == 0 ? Type::COLLECT : id == 1 ? Type::SPIN_AGAIN : isHat ? Type::HAT : Type::NUMBER;
    }
};

// What the server has settled for the three stages, with all values in coins. Whatever it sends, this can be played.
struct CircusResult {
    enum class Strength { WEAK, MEDIUM, STRONG, CLOWN };

    struct Hit {
        Strength strength = Strength::WEAK;
        std::int64_t value = 0;

        std::int64_t paid() const { return strength == Strength::WEAK ? 0 : value; }
    };

    struct Hats {
        std::int64_t prizeId = 0;
        std::optional<std::int64_t> amount;
        std::vector<std::int64_t> others;
    };

    static CircusResult read(const Value& result);

    std::vector<Hit> hits;
    std::vector<SymbolData> slots;   // in the wheel's order
    std::vector<std::size_t> rolls;  // the slots on which it stops; none if it is not played
    std::optional<Hats> hats;
};

}  // namespace bonus::circus
