/*
 * Works on the caller's rectangle alone, replacing it whole and keeping nothing between calls.
 */
#include "zel/helper/RectHelper.h"

#include <cmath>

namespace zel::helper {

using base::geom::Rectangle;

// Edges are rounded, not the width: 1.2 to 3.5 becomes 1 to 4.
void RectHelper::roundUp(Rectangle& rect) {
    rect = Rectangle::between(std::floor(rect.left()), std::floor(rect.top()), std::ceil(rect.right()),
                              std::ceil(rect.bottom()));
}

void RectHelper::multiply(Rectangle& rect, double multiplier) {
    rect = {rect.x * multiplier, rect.y * multiplier, rect.width * multiplier, rect.height * multiplier};
}

}  // namespace zel::helper
