/*
 * Checks capitalising with accents and blanks, and which values count as empty.
 */
#include "zel/string/StringUtils.h"

#include <gtest/gtest.h>

namespace {

using zel::string::StringUtils;

TEST(StringUtils, CapitalisesWordsAndKeepsBlanks) {
    EXPECT_EQ(StringUtils::capitalise("éTOILE  du nORD "), "Étoile  Du Nord ");
    EXPECT_EQ(StringUtils::capitalise(""), "");
}

TEST(StringUtils, OnlyNoTextIsEmpty) {
    EXPECT_TRUE(StringUtils::IsNullOrEmpty({}) && StringUtils::IsNullOrEmpty(nullptr) &&
                StringUtils::IsNullOrEmpty(""));
    // A blank and the number 0 are both something, though 0 might pass for null.
    EXPECT_FALSE(StringUtils::IsNullOrEmpty(" ") || StringUtils::IsNullOrEmpty(0));
}

}  // namespace
