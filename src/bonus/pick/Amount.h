#pragma once
#include "main/Core.h"

namespace bonus::pick {

inline std::string amountText(std::int64_t coins) {
    return Core::localString->calculateCurrency(static_cast<double>(coins));
}

}  // namespace bonus::pick
