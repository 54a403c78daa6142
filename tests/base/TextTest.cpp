/*
 * Checks that the text functions work on UTF-8 code points, not on bytes: "Été" has five bytes but
 * length 3, and cut starts counting at 1.
 */
#include "base/Text.h"

#include <gtest/gtest.h>

namespace {

using namespace base;

TEST(Text, CountsCutsAndCapitalisesByCodePoints) {
    EXPECT_EQ(text::length("Été"), 3u);
    EXPECT_EQ(text::cut("naïveté", 2, 3), "ïve");
    EXPECT_EQ(text::toUpper("garçon ÿ ș ế βίος дом"), "GARÇON Ÿ Ș Ế ΒΊΟΣ ДОМ");
    EXPECT_EQ(text::toLower("ŽÉΩЖ"), "žéωж");
}

TEST(Text, ReplacesInvalidBytes) {
    // A lead byte cut short by the end gives one replacement character. The surrogate ED A0 80 and
    // the overlong C0 AF give one for each of their bytes.
    const std::pair<std::string, std::string> cases[] = {{"a\xFFz", "a\uFFFDz"},
                                                         {"\xC3", "\uFFFD"},
                                                         {"\xED\xA0\x80", "\uFFFD\uFFFD\uFFFD"},
                                                         {"\xC0\xAF", "\uFFFD\uFFFD"}};
    for (const auto& [bytes, expected] : cases) EXPECT_EQ(text::sanitise(bytes), expected);
}

TEST(Text, SplitsAndJoins) {
    EXPECT_EQ(text::split("a,,b", ","), (std::vector<std::string>{"a", "", "b"}));
    EXPECT_EQ(text::split("né", ""), (std::vector<std::string>{"n", "é"}));
    EXPECT_EQ(text::join({"a", "b"}, ", "), "a, b");
    EXPECT_EQ(text::trim("\t\u00A0x y \n"), "x y");
}

}  // namespace
