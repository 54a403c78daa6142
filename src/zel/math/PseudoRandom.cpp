/*
 * Draws numbers from a state of four words, which alone decides all that follow. setSeed() keeps
 * the start apart from the running state so that a sequence can be repeated. Each draw from an
 * object takes exactly one step through nextInt(), whatever its kind.
 */
#include "zel/math/PseudoRandom.h"

#include <cmath>

#include "base/Number.h"
#include "base/Random.h"

namespace zel::math {

namespace {

constexpr std::uint32_t START_X = 123456789;
constexpr std::uint32_t START_Y = 88675123;
constexpr std::uint32_t START_Z = 362436069;
constexpr std::uint32_t START_W = 521288629;

// Marsaglia's xorshift128: the new last word, from the first and the last.
std::uint32_t mix(std::uint32_t x, std::uint32_t w) {
    const std::uint32_t t = x ^ (x << 11);
    return w ^ (w >> 19) ^ t ^ (t >> 8);
}

std::uint32_t intoRange(std::uint32_t drawn, double min, double max) {
    // The 1 makes the upper end reachable: for 10 to 12, a drawn 7 leaves 1 when divided by 3 and
    // gives 11.
    return base::number::toUint32(min + std::fmod(drawn, max - min + 1));
}

}  // namespace

void PseudoRandom::setSeed(std::uint32_t startXT, std::uint32_t startWT, std::uint32_t startYT, std::uint32_t startZT) {
    // The arguments come as x, w, y, z but the state is x, y, z, w. The constants keep the default
    // seed from being all zeros, a state that xorshift never leaves; the sums may wrap around.
    _start = {startXT + START_X, startYT + START_Y, startZT + START_Z, startWT + START_W};
    resetSeed();
}

void PseudoRandom::randomise() {
    const auto word = [] { return base::number::toUint32(base::random() * START_X); };
    _seed = {word(), word(), word(), word()};
}

std::uint32_t PseudoRandom::nextInt() {
    // The new state is complete before it is assigned, so mix() still reads the old words.
    _seed = {_seed.y, _seed.z, _seed.w, mix(_seed.x, _seed.w)};
    return _seed.w;
}

double PseudoRandom::nextDouble() {
    constexpr std::uint32_t STEPS = 16777215;
    // The remainder is at most STEPS - 1, which keeps the result below 1.
    return static_cast<double>(nextInt() % STEPS) / STEPS;
}

std::uint32_t PseudoRandom::nextIntRange(double min, double max) {
    return intoRange(nextInt(), min, max);
}

double PseudoRandom::nextDoubleRange(double min, double max) {
    return min + (max - min) * nextDouble();
}

double PseudoRandom::nextDoubleOffset(double range, double offset) {
    return range * (nextDouble() - offset);
}

std::uint32_t PseudoRandom::quickIntRange(double min, double max, std::uint32_t quickX, std::uint32_t quickW) {
    return intoRange(mix(quickX + START_X, quickW + START_Y), min, max);
}

}  // namespace zel::math
