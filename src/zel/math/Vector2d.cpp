#include "zel/math/Vector2d.h"

#include "base/Number.h"

namespace zel::math {

std::string Vector2d::toString() const {
    return "[" + base::number::toText(x) + "," + base::number::toText(y) + "]";
}

}  // namespace zel::math
