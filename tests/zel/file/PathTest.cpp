/*
 * Runs a table of addresses through getFilenameWithoutExtension and compares each result with the
 * expected name or nullopt.
 */
#include "zel/file/Path.h"

#include <gtest/gtest.h>

namespace {

TEST(Path, NamesAFileOnlyWhenItIsOneWordWithOneExtension) {
    // A query doesn't count, even with a slash and a dot of its own: "pic.png?v=2/x.y" gives
    // "pic". A bare "pic.png" has no slash before it and gives none.
    const struct {
        const char* url;
        const char* name;  // null: none
    } cases[] = {
        {"http://a.b/gui/externalMachines_xhdpi_1.ztex", "externalMachines_xhdpi_1"},
        {"http://a.b/a/pic.png?v=2/x.y", "pic"},
        {"http://a.b/a/my-pic.png", nullptr},
        {"http://a.b/a/pic.old.png", nullptr},
        {"http://a.b/a/pic", nullptr},
        {"http://a.b/a/.png", nullptr},
        {"pic.png", nullptr},
        {"", nullptr},
    };
    for (const auto& c : cases) {
        EXPECT_EQ(zel::file::Path::getFilenameWithoutExtension(c.url),
                  c.name ? std::optional<std::string>(c.name) : std::nullopt)
            << c.url;
    }
}

}  // namespace
