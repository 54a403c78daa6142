/*
 * Checks that variables survive being coded and read back, and that broken percent signs are left
 * as they are instead of failing.
 */
#include "base/Url.h"

#include <gtest/gtest.h>

namespace {

using base::Value;

TEST(Url, VariablesComeBackWhateverTheyHold) {
    const Value variables = Value::object({{"a b", "1&2=3"}, {"é", "100% + more"}, {"none", nullptr}, {"empty", ""}});
    const std::string coded = base::url::encodeVariables(variables);
    EXPECT_EQ(coded, "a%20b=1%262%3D3&%C3%A9=100%25%20%2B%20more&none=null&empty=");
    const Value read = base::url::decodeVariables(coded);
    EXPECT_EQ(read["a b"].text(), "1&2=3");
    EXPECT_EQ(read["é"].text(), "100% + more");
}

TEST(Url, ReadsDamagedCodingAsItStands) {
    EXPECT_EQ(base::url::decode("%4a%zz%1 %4"), "J%zz%1 %4");
    // Empty parts between ampersands are dropped, which leaves three. Only the first equals sign
    // divides name from value, and a plus reads as a space.
    const Value read = base::url::decodeVariables("&flag&a=1=2&b=x+y&");
    EXPECT_EQ(read.size(), 3u);
    EXPECT_TRUE(read["flag"].isText());
    EXPECT_EQ(read["a"].text(), "1=2");
    EXPECT_EQ(read["b"].text(), "x y");
}

}  // namespace
