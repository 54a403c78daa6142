#pragma once
#include "base/Random.h"

namespace machine::component::spinmusic {

// One of `count` places by chance, but a repeat of `last` moves on to the next place.
inline int drawOtherIndex(std::size_t count, int last) {
    int draw = base::randomBelow(count);
    if (draw == last) ++draw;
    return static_cast<std::size_t>(draw) < count ? draw : 0;
}

}  // namespace machine::component::spinmusic
