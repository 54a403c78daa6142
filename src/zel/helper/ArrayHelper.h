#pragma once
#include <cstddef>
#include <utility>
#include <vector>

#include "base/Random.h"

namespace zel::helper {

// Shuffles lists and draws from them.
class ArrayHelper {
public:
    // Shuffles in place.
    template <class T>
    static void jumble(std::vector<T>& list) {
        for (std::size_t i = 0; i < list.size(); ++i) std::swap(list[i], list[base::randomBelow(list.size())]);
    }

    // Any element; an empty one for an empty list.
    template <class T>
    static T randomOne(const std::vector<T>& list) {
        return list.empty() ? T{} : base::randomOf(list);
    }
};

}  // namespace zel::helper
