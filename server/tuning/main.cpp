/*
 * Reads a whole design from standard input, lets the Tuner work on it, and writes the resulting
 * tables to standard output with the figures they reach. The figures come from the finished
 * tables, not from the design's targets. Errors go to standard error, so that the output holds
 * JSON or nothing.
 */
#include <cmath>
#include <cstdio>
#include <exception>
#include <iostream>
#include <iterator>

#include "base/Json.h"
#include "server/Fields.h"
#include "server/tuning/Tuner.h"

namespace {

using base::Value;
using server::toValue;

constexpr int QUIET_STOPS = 4;

Value figuresOf(const server::tuning::Expectation& expected) {
    // In per cent with two decimals: 0.95327 becomes 9533, then 95.33.
    const auto percent = [](double share) { return std::round(share * 10000) / 100; };
    // A chance of 0.0079 becomes once in 127 spins. A chance of 0 has no such number and gives an
    // empty value.
    const auto every = [](double chance) { return chance > 0 ? Value(std::round(1 / chance)) : Value(); };
    return Value::object({{"total", percent(expected.total())},
                          {"lines", percent(expected.lines)},
                          {"freeSpins", percent(expected.freeSpins)},
                          {"bonus", percent(expected.bonus)},
                          {"bags", percent(expected.bags)},
                          {"freeSpinsEvery", every(expected.freeSpinChance)},
                          {"bonusEvery", every(expected.bonusChance)}});
}

}  // namespace

// Reads a design and writes what the tuner made of it, both as JSON. content/tune calls it.
int main() {
    try {
        const Value design = base::json::parse(std::string(std::istreambuf_iterator<char>(std::cin), {})).value();
        const server::tuning::Tuner tuner(server::fromValue<server::tuning::Design>(design));
        const server::slots::Tables& tables = tuner.tables();
        // The object is complete before anything is written. If quietStops() finds too few sets
        // and throws, no half of a result is left behind.
        std::cout << base::json::write(Value::object({{"figures", figuresOf(tuner.expectation())},
                                                      {"pays", toValue(tables.pays)},
                                                      {"bonus", toValue(tables.bonus)},
                                                      {"reels", toValue(tables.reels)},
                                                      {"freeSpinReels", toValue(tables.freeSpinReels)},
                                                      {"quietStops", toValue(tuner.quietStops(QUIET_STOPS))}}));
    } catch (const std::exception& error) {
        std::fprintf(stderr, "%s\n", error.what());
        return 1;
    }
}
