#pragma once
#include <cstddef>
#include <cstdint>
#include <iterator>

namespace base {

// The one unseeded source of chance: a number from 0 up to, but never, 1.
double random();

// One of `count` places from 0, each as likely as the other; 0 where there are none.
inline int randomBelow(std::size_t count) {
    return static_cast<int>(random() * static_cast<double>(count));
}

// Any element of a list that has some.
const auto& randomOf(const auto& list) {
    return list[randomBelow(std::size(list))];
}

// From here on the same numbers every time: for tests and pictures.
void seedRandom(std::uint64_t seed);

}  // namespace base
