#include <gtest/gtest.h>

#include <thread>

#include "base/Error.h"
#include "zel/Host.h"
#include "zel/data/BlockCompressionQueue.h"
#include "zel/data/BlockFile.h"

namespace {

using zel::data::BlockCompression;
using zel::data::BlockCompressionQueue;
namespace files = platform::files;

constexpr std::uint32_t CRC = 0xAABBCCDD;

struct BlockCompressionTest : testing::Test {
    ~BlockCompressionTest() override { files::remove(folder); }

    std::unique_ptr<BlockCompression> job(const std::string& name = "a") {
        return std::make_unique<BlockCompression>(folder / (name + ".ztex"), folder / (name + ".temp"),
                                                  folder / (name + ".tex"), fileManager);
    }

    const files::Path folder = files::temporary();
    const std::string first = "head" + blockfile::u32(CRC);
    zel::IFileManager fileManager;
};

TEST_F(BlockCompressionTest, PutsTheWholeInPlaceAtTheEnd) {
    files::write(folder / "a.ztex", blockfile::of({first, "two ", "three"}, CRC));
    files::write(folder / "a.tex", "old content");
    const auto fresh = job();
    EXPECT_EQ(BlockCompression::debugFileHistory.front(), folder / "a.ztex");
    EXPECT_EQ(fresh->getProgress(), 0);
    EXPECT_FALSE(fresh->uncompressNext());
    while (fresh->isBusy()) std::this_thread::yield();
    EXPECT_EQ(fresh->getProgress(), 1);
    EXPECT_EQ(files::read(folder / "a.tex"), "old content");
    EXPECT_FALSE(fresh->uncompressNext());
    EXPECT_EQ(files::read(folder / "a.tex"), first + "two three");
    EXPECT_FALSE(files::exists(folder / "a.temp"));
    EXPECT_TRUE(fresh->uncompressNext());

    const auto current = job();
    EXPECT_EQ(current->getProgress(), 1);
    EXPECT_TRUE(current->uncompressNext());

    files::write(folder / "a.tex", first);
    EXPECT_FALSE(job()->uncompressNext()) << "it had lost its end";
}

TEST_F(BlockCompressionTest, ADamagedFileLeavesTheOutputAndTheFlag) {
    std::string damaged = blockfile::of({first, "two"}, CRC);
    damaged.resize(damaged.size() - 4);
    files::write(folder / "a.ztex", damaged);
    files::write(folder / "a.tex", "old content");
    const auto broken = job();
    EXPECT_FALSE(broken->uncompressNext());
    EXPECT_FALSE(BlockCompression::debugErrorFlag);
    EXPECT_THROW(broken->uncompressNext(), base::Error);
    EXPECT_TRUE(std::exchange(BlockCompression::debugErrorFlag, false));
    EXPECT_EQ(files::read(folder / "a.tex"), "old content");
    EXPECT_FALSE(files::exists(folder / "a.temp"));
    EXPECT_THROW(job("missing"), base::Error);
}

TEST_F(BlockCompressionTest, AQueueEndsWithItsLastJob) {
    BlockCompressionQueue queue;
    EXPECT_TRUE(std::isnan(queue.getProgress()));
    EXPECT_TRUE(queue.uncompressNext());
    files::write(folder / "a.ztex", blockfile::of({first, "two"}, CRC));
    files::write(folder / "b.ztex", blockfile::of({}, CRC));
    queue.addItem(job("a"));
    queue.addItem(job("b"));
    EXPECT_FALSE(queue.uncompressNext());
    EXPECT_FALSE(queue.uncompressNext());
    EXPECT_EQ(queue.getProgress(), 1);
    EXPECT_TRUE(queue.uncompressNext());
    EXPECT_EQ(files::read(folder / "a.tex"), first + "two");
    EXPECT_EQ(files::read(folder / "b.tex"), "");
}

TEST_F(BlockCompressionTest, AFileMustHoldWhatItsHeaderDeclares) {
    const std::string whole = blockfile::of({first, std::string(100'000, 'x')}, CRC);
    const std::string oneBlock = blockfile::of({first}, CRC);
    for (const std::string& damaged : {blockfile::u32(16) + whole.substr(4), whole.substr(0, oneBlock.size()),
                                       whole.substr(0, 8) + blockfile::u32(1) + whole.substr(12)}) {
        files::write(folder / "a.ztex", damaged);
        files::write(folder / "a.tex", "old content");
        const auto broken = job();
        EXPECT_THROW(while (!broken->uncompressNext()) continue, base::Error);
        EXPECT_EQ(files::read(folder / "a.tex"), "old content");
    }
    BlockCompression::debugErrorFlag = false;
}

}  // namespace
