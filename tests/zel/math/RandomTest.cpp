/*
 * Checks the seeded generator, the range and clamp helpers and the weighted pick. Fixed seeds make
 * the drawn numbers repeatable, and a thousand draws are enough there to meet each value of a
 * small range. For the weighted pick a stub takes the generator's place, so that a case can name
 * the exact number drawn.
 */
#include <gtest/gtest.h>

#include <set>

#include "base/Error.h"
#include "base/Random.h"
#include "zel/math/NumberUtils.h"
#include "zel/math/PseudoRandom.h"
#include "zel/math/WeightedRandomiser.h"

namespace {

using namespace zel::math;

TEST(PseudoRandom, GivesTheSameNumbersForTheSameSeed) {
    PseudoRandom numbers;
    EXPECT_EQ(numbers.nextInt(), 3338169895u);
    // The copy carries the state reached so far, so both go on with the same second and third
    // numbers.
    PseudoRandom copy = numbers;
    for (PseudoRandom* each : {&numbers, &copy}) {
        EXPECT_EQ(each->nextInt(), 2338663744u);
        EXPECT_EQ(each->nextInt(), 1284994228u);
    }
    numbers.randomise();
    numbers.resetSeed();
    EXPECT_EQ(numbers.nextInt(), 3338169895u);
    EXPECT_EQ(PseudoRandom::quickIntRange(0, 99), 86u);
}

TEST(PseudoRandom, KeepsToItsRanges) {
    PseudoRandom numbers(7);
    std::set<std::uint32_t> drawn;
    for (int i = 0; i < 1000; ++i) {
        drawn.insert(numbers.nextIntRange(3, 6));
        const double real = numbers.nextDoubleRange(-2, 2);
        EXPECT_TRUE(real >= -2 && real < 2);
        const double around = numbers.nextDoubleOffset(4);
        EXPECT_TRUE(around >= -2 && around < 2);
    }
    EXPECT_EQ(drawn, (std::set<std::uint32_t>{3, 4, 5, 6}));
}

TEST(NumberUtils, DrawsBothEndsAndClamps) {
    base::seedRandom(1);
    std::set<int> drawn;
    for (int i = 0; i < 1000; ++i) drawn.insert(NumberUtils::randRange(-1, 2));
    EXPECT_EQ(drawn, (std::set<int>{-1, 0, 1, 2}));
    EXPECT_EQ(NumberUtils::clamp(0, 10, 12.5), 10);
    EXPECT_EQ(NumberUtils::clamp(0, 10, -3), 0);
    EXPECT_EQ(NumberUtils::clamp(0, 10, 2.5), 2.5);
    // The lower bound wins when it lies above the upper one.
    EXPECT_EQ(NumberUtils::clamp(5, 1, 3), 5);
}

struct FixedNumber : IRandomNumberGenerator {
    double next() override { return ++asked, number; }

    double number = 0;
    int asked = 0;
};

TEST(WeightedRandomiser, PicksByWeight) {
    // The drawn number is scaled by the sum of the weights: with 1, 2, 1 the sum is 4, so 0.24
    // gives 0.96 and stays in a, while 0.25 gives 1 and falls to b. With no weights, or when the
    // hit lies past the last item, the last item is taken.
    const struct {
        std::vector<std::int32_t> weights;
        double drawn;
        const char* picked;
    } cases[] = {
        {{0, 5, 0}, 0, "b"},    {{0, 5, 0}, 0.99, "b"}, {{5, 0, 0}, 0.99, "a"},
        {{1, 2, 1}, 0.24, "a"}, {{1, 2, 1}, 0.25, "b"}, {{1, 2, 1}, 0.75, "c"},
        {{5}, 0.99, "a"},       {{}, 0.5, "c"},         {{1, 1, 1, 97}, 0.99, "c"},
    };
    const std::vector<std::string> items = {"a", "b", "c"};
    FixedNumber generator;
    const WeightedRandomiser randomiser(generator);
    for (const auto& [weights, drawn, picked] : cases) {
        generator.number = drawn;
        EXPECT_EQ(randomiser.pick(items, weights), picked) << testing::PrintToString(weights) << " at " << drawn;
    }
    generator.asked = 0;
    // A single item is returned without a draw.
    EXPECT_EQ(randomiser.pick(std::vector<int>{7}, {}), 7);
    EXPECT_EQ(generator.asked, 0);
    EXPECT_THROW(randomiser.pick(std::vector<int>{}, {}), base::Error);
}

}  // namespace
