/*
 * Stretches random draws over a range and holds a value between two bounds.
 */
#include "zel/math/NumberUtils.h"

#include <algorithm>
#include <cmath>

#include "base/Number.h"
#include "base/Random.h"

namespace zel::math {

int NumberUtils::randRange(int minNum, int maxNum) {
    // Computed as a double, because the distance between two ints can exceed an int. From 1 to 6
    // the span is 6, and a draw of 0.5 gives 3 + 1 = 4.
    const double span = static_cast<double>(maxNum) - minNum + 1;
    return base::number::toInt32(std::floor(base::random() * span) + minNum);
}

double NumberUtils::randDecimalRange(double minNum, double maxNum) {
    return base::random() * (maxNum - minNum) + minNum;
}

double NumberUtils::clamp(int min, int max, double val) {
    return std::max<double>(min, std::min<double>(max, val));
}

}  // namespace zel::math
