#pragma once
#include "Vocabulary.h"

namespace bonus {

// What points of a result are worth at its bet. Whatever the server sends, it is an amount that a game can show.
inline std::int64_t coinsFor(const Value& points, double bet) {
    return std::max<std::int64_t>(base::number::toInt64(static_cast<double>(points.whole()) * bet), 0);
}

}  // namespace bonus
