#pragma once
#include "base/geom/Rectangle.h"

namespace zel::helper {

// Changes rectangles in place.
class RectHelper {
public:
    static void roundUp(base::geom::Rectangle& rect);  // outwards, to whole numbers
    static void multiply(base::geom::Rectangle& rect, double multiplier);
};

}  // namespace zel::helper
