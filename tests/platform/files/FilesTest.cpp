/*
 * Writes, reads, lists, copies and removes real files and checks both the results and the
 * failures, which come back as false, an empty optional or an empty list. Each test works in a
 * temporary folder of its own, removed when the fixture ends. Paths and URLs are also checked as
 * mere text, without touching the disk.
 */
#include "platform/files/Files.h"

#include <gtest/gtest.h>

namespace {

namespace files = platform::files;

struct FilesTest : testing::Test {
    files::Path folder = files::temporary();
    ~FilesTest() override { files::remove(folder); }
};

TEST_F(FilesTest, WritesReadsAndListsWholeFiles) {
    // The length is given because the content has a zero byte, at which a plain literal would end.
    const std::string content("a\0b\r\n\xFF", 6);
    const files::Path file = folder / "deep" / "één.bin";
    EXPECT_TRUE(files::write(file, "an earlier and longer content"));
    // The shorter content must replace the longer one whole, with no tail of it left.
    EXPECT_TRUE(files::write(file, content));
    EXPECT_EQ(files::read(file), content);
    EXPECT_EQ(files::size(file), 6u);
    EXPECT_TRUE(files::write(folder / "deep" / "empty", ""));
    EXPECT_EQ(files::read(folder / "deep" / "empty"), "");
    // Nothing is left of the drafts.
    EXPECT_EQ(files::list(folder / "deep"), (std::vector<files::Path>{folder / "deep" / "empty", file}));
    EXPECT_TRUE(files::remove(folder));
    EXPECT_FALSE(files::exists(folder));
}

TEST_F(FilesTest, AnswersFailures) {
    ASSERT_TRUE(files::write(folder / "file", "x"));
    EXPECT_EQ(files::read(folder / "none"), std::nullopt);
    EXPECT_EQ(files::read(folder), std::nullopt);
    EXPECT_EQ(files::size(folder / "none"), std::nullopt);
    EXPECT_TRUE(files::list(folder / "none").empty());
    EXPECT_FALSE(files::write(folder / "file" / "below", "x"));
    EXPECT_FALSE(files::write(folder, "x"));
    // The failed writes above leave no draft behind either, so the first file is alone.
    EXPECT_EQ(files::list(folder).size(), 1u);
    // Removing what is not there succeeds, so the fixture can clean up after a test that removed
    // its folder itself.
    EXPECT_TRUE(files::remove(folder / "none"));
    EXPECT_EQ(files::temporary("txt").extension(), ".txt");
}

TEST_F(FilesTest, PathsOfOthersStayInsideTheFolderTheyAreGivenFor) {
    const struct {
        const char* relative;
        const char* inside;  // null: refused
    } cases[] = {
        {"a/b.txt", "a/b.txt"}, {"a/../b.txt", "b.txt"}, {"..a", "..a"},      {"", nullptr},          {".", nullptr},
        {"..", nullptr},        {"../a", nullptr},       {"/etc/a", nullptr}, {"a/../../b", nullptr},
    };
    // Dots are resolved first and judged afterwards: a/../b.txt stays inside, a/../../b climbs
    // out, and "..a" is an ordinary name. The folder itself, as "" or ".", is refused too.
    for (const auto& c : cases) {
        const auto path = files::below(folder, c.relative);
        EXPECT_EQ(path, c.inside ? std::optional(folder / c.inside) : std::nullopt) << c.relative;
    }
    // System calls end a path at a zero byte, so they would open another file than the one that
    // was checked.
    EXPECT_FALSE(files::below(folder, std::string_view("a\0b", 3)));
}

TEST_F(FilesTest, UrlsNameTheSameFile) {
    const files::Path file = "/a folder/50% é?#.txt";
    EXPECT_EQ(files::toUrl(file), "file:///a%20folder/50%25%20%C3%A9%3F%23.txt");
    EXPECT_EQ(files::fromUrl(files::toUrl(file)), file);
    // Without a scheme it is already a path, so %25 stays as it is.
    EXPECT_EQ(files::fromUrl("/plain/50%25.txt"), "/plain/50%25.txt");
}

TEST_F(FilesTest, ACopyEndsAndFollowsNoLinks) {
    files::write(folder / "a/sub/file", "new");
    std::filesystem::create_directory_symlink(folder / "a", folder / "a/loop");
    EXPECT_TRUE(files::copy(folder / "a", folder / "a/sub/copy"));
    // The original and its copy: the copy doesn't take itself in again, and the link is not
    // followed.
    EXPECT_EQ(files::listAll(folder).size(), 2u);
    EXPECT_EQ(files::read(folder / "a/sub/copy/sub/file"), "new");

    files::write(folder / "precious/file", "old");
    files::makeFolder(folder / "b");
    std::filesystem::create_directory_symlink(folder / "precious", folder / "b/sub");
    std::filesystem::create_symlink(folder / "precious/file", folder / "b/link");
    EXPECT_TRUE(files::copy(folder / "a", folder / "b"));
    EXPECT_TRUE(files::copy(folder / "a/sub/file", folder / "b/link"));
    EXPECT_EQ(files::read(folder / "b/link"), "new");
    // Both copies met links in b that lead here; they replaced the links instead of writing
    // through them.
    EXPECT_EQ(files::read(folder / "precious/file"), "old");
}

}  // namespace
