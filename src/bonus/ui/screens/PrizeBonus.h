#pragma once
#include "Vocabulary.h"

namespace bonus::ui::screens {

// By what a result multiplies the totals that are shown.
inline double prizeBonusFactorOf(const Value& resultObject) {
    const double factor = resultObject["tierRewardModifier"].number();
    return factor == 0 || std::isnan(factor) ? 1 : factor;
}

}  // namespace bonus::ui::screens
