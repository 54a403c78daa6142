#pragma once
#include <cstdint>

namespace base {

// The one unseeded source of chance: a number from 0 up to, but never, 1.
double random();

// From here on the same numbers every time: for tests and pictures.
void seedRandom(std::uint64_t seed);

}  // namespace base
