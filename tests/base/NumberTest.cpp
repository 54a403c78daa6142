/*
 * Pins down how numbers are read from text, written, rounded and wrapped to 32 bits. The tables
 * pair an input with its expected result, and unreadable text is expected as NaN, not as an error.
 */
#include "base/Number.h"

#include <gtest/gtest.h>

#include <clocale>
#include <cmath>

namespace {

using namespace base;

TEST(Number, ReadsWholeTextsAsNumbers) {
    const std::pair<const char*, double> cases[] = {
        {"", 0},
        {"  12\n", 12},
        {"0x1F", 31},
        {"2e3", 2000},
        {".5", 0.5},
        {"5.", 5},
        {"-3", -3},
        {"+4", 4},
        {"-Infinity", -INFINITY},
        {"1e400", INFINITY},
        {"1e-400", 0},
        {"12px", NAN},
        {"0x", NAN},
        {"e5", NAN},
        {"nan", NAN},
        {"1,5", NAN},
        {"-", NAN},
        {"\u00A07", 7},
        {"inf", NAN},
    };
    for (const auto& [text, expected] : cases) {
        const double read = number::fromText(text);
        // NaN equals nothing, itself included, so an expected NaN needs a test of its own.
        EXPECT_TRUE(std::isnan(expected) ? std::isnan(read) : read == expected) << '"' << text << "\" read as " << read;
    }
}

TEST(Number, WritesTheShortestTextThatReadsBack) {
    const std::pair<double, const char*> cases[] = {
        {0.1, "0.1"},
        {-0.0, "0"},
        {100, "100"},
        {1e21, "1e+21"},
        {123456789012345680000.0, "123456789012345680000"},
        {1e-6, "0.000001"},
        {1.5e-7, "1.5e-7"},
        {-1234.5, "-1234.5"},
        {5e-324, "5e-324"},
        {NAN, "NaN"},
        {-INFINITY, "-Infinity"},
    };
    for (const auto& [value, expected] : cases) EXPECT_EQ(number::toText(value), expected);
}

TEST(Number, RoundsExactHalvesAwayFromZero) {
    EXPECT_EQ(number::toFixed(2.5, 0), "3");
    EXPECT_EQ(number::toFixed(-0.5, 0), "-1");
    EXPECT_EQ(number::toFixed(1.005, 2), "1.00");  // the number lies just below
    EXPECT_EQ(number::toFixed(-0.001, 2), "0.00");
    // A double holds 0.125 exactly, so this is a true half and goes up to 0.13, unlike 1.005
    // above.
    EXPECT_EQ(number::toFixed(0.125, 2), "0.13");
    EXPECT_EQ(number::toFixed(12, 2), "12.00");
}

TEST(Number, WrapsTo32Bits) {
    // The value is taken modulo 2^32: 4294967296 + 5 leaves 5, and 2147483648 lands on the lowest
    // int. That one is written as -2147483647 - 1 because 2147483648 does not fit into an int
    // before the minus is applied.
    EXPECT_EQ(number::toInt32(4294967296.0 + 5), 5);
    EXPECT_EQ(number::toInt32(2147483648.0), -2147483647 - 1);
    EXPECT_EQ(number::toInt32(-1.9), -1);
    EXPECT_EQ(number::toInt32(NAN), 0);
    EXPECT_EQ(number::toUint32(-1), 4294967295u);
}

TEST(Number, ParsesWhatATextBeginsWith) {
    EXPECT_EQ(number::parseInt("42px"), 42);
    EXPECT_EQ(number::parseInt("ff", 16), 255);
    EXPECT_EQ(number::parseFloat("3.5em"), 3.5);
    EXPECT_TRUE(std::isnan(number::parseInt("px")));
}

}  // namespace
