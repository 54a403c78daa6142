/*
 * Checks that a class name comes from the object's real type with its package, and that the short
 * form drops the package.
 */
#include "base/ClassName.h"

#include <gtest/gtest.h>

namespace zel::debug {
struct Storage {
    // Without a virtual member, typeid on the reference would give Storage.
    virtual ~Storage() = default;
};
struct FileStorage : Storage {};
}  // namespace zel::debug
namespace client::shop {
struct ShopDialog {};
}  // namespace client::shop

TEST(ClassName, NamesTheFinalClassWithItsPackage) {
    const zel::debug::FileStorage file;
    const zel::debug::Storage& storage = file;
    EXPECT_EQ(base::className(storage), "zel.debug::FileStorage");
    EXPECT_EQ(base::className(typeid(client::shop::ShopDialog)), "main.shop::ShopDialog");
    EXPECT_EQ(base::shortClassName(typeid(storage)), "FileStorage");
}
