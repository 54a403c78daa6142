#pragma once
#include "base/Random.h"

namespace machine::component::spinmusic {

// One of `count` places, each as likely as the other.
inline int drawIndex(std::size_t count) {
    return static_cast<int>(base::random() * static_cast<double>(count));
}

// The same, but a repeat of `last` moves on to the next place.
inline int drawOtherIndex(std::size_t count, int last) {
    int draw = drawIndex(count);
    if (draw == last) ++draw;
    return static_cast<std::size_t>(draw) < count ? draw : 0;
}

}  // namespace machine::component::spinmusic
