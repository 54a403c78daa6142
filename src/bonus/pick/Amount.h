#pragma once
#include "main/Core.h"

namespace bonus::pick {

enum class Digits { GROUPED, PLAIN };

inline std::string amountText(std::int64_t coins, Digits digits = Digits::GROUPED) {
    return Core::localString->calculateCurrency(static_cast<double>(coins), false, digits == Digits::GROUPED);
}

}  // namespace bonus::pick
