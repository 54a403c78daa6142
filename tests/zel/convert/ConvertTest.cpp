#include <gtest/gtest.h>

#include <cmath>

#include "zel/convert/ColorConvert.h"
#include "zel/convert/CurrencyConvert.h"
#include "zel/convert/NumberConvert.h"
#include "zel/convert/NumberHelper.h"

namespace {

using zel::convert::ColorConvert;
using zel::convert::CurrencyConvert;
using zel::convert::NumberConvert;

TEST(NumberConvert, GroupsThousands) {
    const std::pair<double, const char*> cases[] = {
        {0, "0"},
        {100, "100"},
        {1000, "1,000"},
        {1234567, "1,234,567"},
        {-1234, "-1,234"},
        {-123, "-123"},
        {1234.5, "1234.5"},
        {0.123456, "0.123456"},
        {1e15, "1,000,000,000,000,000"},
        {INFINITY, "Infinity"},
    };
    for (const auto& [value, text] : cases) EXPECT_EQ(NumberConvert::thousandSeperator(value), text);
    EXPECT_EQ(NumberConvert::thousandSeperator(1234567, ""), "1234567");
    EXPECT_EQ(zel::convert::NumberHelper::padToLength(1234, 10), "0000001234");
}

TEST(CurrencyConvert, WritesAmounts) {
    const std::pair<double, const char*> cents[] = {
        {0, "0.00"}, {5, "0.05"}, {100, "1.00"}, {123456, "1,234.56"}, {-5, "-0.05"}};
    for (const auto& [amount, text] : cents) EXPECT_EQ(CurrencyConvert::centsToDollar(amount), text);
    EXPECT_EQ(CurrencyConvert::centsToDollar(123456, false), "123,456");
    EXPECT_EQ(CurrencyConvert::formatCurrency(1999), "$1,999.00");
    EXPECT_EQ(CurrencyConvert::formatCurrency(1999, false), "$1,999");
    EXPECT_EQ(CurrencyConvert::format(1999), "1,999");
    EXPECT_EQ(CurrencyConvert::format(4.99), "4.99");
    EXPECT_EQ(CurrencyConvert::dollarsToThousands(1234567, 1), 1234.5);
}

TEST(CurrencyConvert, KnowsSymbols) {
    const std::pair<const char*, const char*> cases[] = {{"USD", "$"}, {"GBP", "£"}, {"CHF", "CHF "}, {"ZWD", "Z$"},
                                                         {"XXX", ""},  {"", ""},     {"D A", ""}};
    for (const auto& [code, symbol] : cases) EXPECT_EQ(CurrencyConvert::codeToSymbol(code), symbol) << code;
}

TEST(ColorConvert, ReadsNames) {
    const std::pair<const char*, std::uint32_t> cases[] = {{"fuchsia", 0xFF00FF},  {"Red", 0},
                                                           {"0xff8000", 0xFF8000}, {"FF8000 and more", 0xFF8000},
                                                           {"#FF8000", 0},         {"", 0}};
    for (const auto& [name, color] : cases) EXPECT_EQ(ColorConvert::nameToColor(name), color) << name;
    EXPECT_EQ(ColorConvert::getColorValues("0000FF").b, 1);
}

TEST(ColorConvert, Tints) {
    EXPECT_EQ(ColorConvert::tintColor(0xFF8000, 0x0000FF, 0.5), 0x7F407Fu);
    EXPECT_EQ(ColorConvert::tintColor(0xFF8000, 0x123456), 0x123456u);
    const auto tint = ColorConvert::createTintTransform(0xFF8000, 0.25);
    EXPECT_EQ(tint, (platform::drawing::ColorTransform{0.75, 0.75, 0.75, 1, 63.75, 32, 0, 0}));
    EXPECT_NEAR(ColorConvert::getHue(0xFF0000), std::atan2(0.615, -0.14713769751693), 1e-12);
}

}  // namespace
