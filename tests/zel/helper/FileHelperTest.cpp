/*
 * Checks reading and writing of files, taking paths apart and work on whole folders, all on a real
 * file system. GoogleTest makes a new fixture object for each test, so each gets its folder from
 * files::temporary() and removes it in the destructor. Raw contents are compared through
 * platform::files, so that a writer and its reader cannot hide a mistake they share.
 */
#include "zel/helper/FileHelper.h"

#include <gtest/gtest.h>

#include "base/Error.h"

namespace {

using zel::helper::FileHelper;
namespace files = platform::files;

struct FileHelperTest : testing::Test {
    files::Path folder = files::temporary();
    ~FileHelperTest() override { files::remove(folder); }

    // The name doubles as the contents, so a copied file can be told from the one it replaced. A
    // failed ASSERT_TRUE ends fill, not the test that called it.
    void fill(std::initializer_list<const char*> names) {
        for (const char* name : names) ASSERT_TRUE(files::write(folder / name, name));
    }
};

TEST_F(FileHelperTest, WritesItsForms) {
    const files::Path file = folder / "file";
    EXPECT_TRUE(FileHelper::writeString(file, "né"));
    // Two length bytes, high byte first, then UTF-8, where é takes two bytes: hence 3. The
    // explicit 5 keeps the leading zero from ending the literal.
    EXPECT_EQ(files::read(file), std::string("\0\3n\xC3\xA9", 5));
    EXPECT_EQ(FileHelper::readString(file), "né");
    // Two bytes count up to 65535, so this text is one too long, and the old contents must
    // survive.
    EXPECT_FALSE(FileHelper::writeString(file, std::string(65536, 'x')));
    EXPECT_EQ(FileHelper::readString(file), "né");

    EXPECT_TRUE(FileHelper::writeUInt(file, 0xFFFE0102u));
    EXPECT_EQ(files::read(file), "\xFF\xFE\1\2");
    EXPECT_EQ(FileHelper::readUInt(file), 0xFFFE0102u);
    EXPECT_EQ(FileHelper::readUInt(file, 1), std::nullopt);
    EXPECT_EQ(FileHelper::readString(file), std::nullopt);  // it promises 65534 bytes

    EXPECT_EQ(FileHelper::readStringBytes(folder / "none"), "");
    EXPECT_EQ(FileHelper::readByteString(folder / "none"), std::nullopt);
}

TEST_F(FileHelperTest, NamesFiles) {
    const std::tuple<const char*, const char*, const char*> cases[] = {{"a/b/c.png", "c.png", "c"},
                                                                       {"c", "c", "c"},
                                                                       {"a\\b\\c.d.e", "c.d.e", "c.d"},
                                                                       {"a.b/c", "c", "c"},
                                                                       {"a/", "", ""}};
    // Both kinds of slash separate, the last dot alone cuts, and a dot in a folder's name does not
    // count.
    for (const auto& [path, name, bare] : cases) {
        EXPECT_EQ(FileHelper::getFileNameFromPath(path), name);
        EXPECT_EQ(FileHelper::getFileNameFromPath(path, false), bare);
    }
}

TEST_F(FileHelperTest, MakesTemporaryFiles) {
    const auto file = FileHelper::getTempFile("pngs");
    ASSERT_TRUE(file);
    EXPECT_EQ(file->extension(), ".pngs");
    EXPECT_EQ(FileHelper::readBytes(*file), "");
    EXPECT_FALSE(files::exists(FileHelper::getTempFileLocation()));
    EXPECT_EQ(FileHelper::getFilenameWithoutExtension("a/my.pngs.png"), "my.pngs");
    files::remove(*file);
}

TEST_F(FileHelperTest, WorksOnWholeFolders) {
    fill({"from/a", "from/deep/b", "to/a", "to/deep/c"});
    ASSERT_TRUE(files::write(folder / "from/a", "new"));
    // Without overwriting, the existing to/a makes the copy fail and keeps its contents.
    EXPECT_FALSE(FileHelper::copyContents(folder / "from", folder / "to", false));
    EXPECT_EQ(files::read(folder / "to/a"), "to/a");
    EXPECT_TRUE(FileHelper::overlay(folder / "from", folder / "to"));
    EXPECT_TRUE(FileHelper::areEqual(folder / "from/a", folder / "to/a"));
    EXPECT_FALSE(FileHelper::areEqual(folder / "from/a", folder / "to/deep/c"));
    EXPECT_THROW(FileHelper::overlay(folder / "from", folder / "none"), base::Error);

    std::vector<files::Path> found;
    FileHelper::appendFileList(folder / "to", found);
    EXPECT_EQ(found, (std::vector<files::Path>{folder / "to/a", folder / "to/deep/b", folder / "to/deep/c"}));

    // One missing folder makes clean leave the other alone, so a and deep are still there.
    FileHelper::clean({folder / "none", folder / "to"});
    EXPECT_EQ(files::list(folder / "to").size(), 2u);
    FileHelper::clean({folder / "to"});
    EXPECT_TRUE(files::isFolder(folder / "to"));
    EXPECT_TRUE(files::list(folder / "to").empty());
}

TEST_F(FileHelperTest, AFileDoesNotSlipIntoAFolderOfItsName) {
    fill({"from/x", "to/x/kept"});
    // x is a file in one folder and a folder in the other; the copy must fail rather than put x
    // beside kept.
    EXPECT_FALSE(FileHelper::copyContents(folder / "from", folder / "to"));
    EXPECT_EQ(files::list(folder / "to/x").size(), 1u);
}

}  // namespace
