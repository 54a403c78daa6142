#include "base/Random.h"

#include <random>

namespace base {

namespace {

std::mt19937_64& generator() {
    // A generator a thread: no lock, and no two threads share a sequence.
    thread_local std::mt19937_64 numbers{std::random_device{}()};
    return numbers;
}

}  // namespace

double random() {
    return static_cast<double>(generator()() >> 11) * 0x1p-53;
}

void seedRandom(std::uint64_t seed) {
    generator().seed(seed);
}

}  // namespace base
