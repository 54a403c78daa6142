#pragma once
#include <algorithm>
#include <cstddef>
#include <numeric>
#include <utility>
#include <vector>

#include "base/Random.h"

namespace zel::helper {

// Makes lists, shuffles them and draws from them.
class ArrayHelper {
public:
    static std::vector<int> createSequence(int length) {  // from 0 on
        std::vector<int> list(static_cast<std::size_t>(std::max(length, 0)));
        std::iota(list.begin(), list.end(), 0);
        return list;
    }
    template <class T>
    static std::vector<T> createFilled(const T& value, std::size_t length) {
        return std::vector<T>(length, value);
    }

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
