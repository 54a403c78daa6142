#include "zel/data/ByteBlockCompression.h"

#include <gtest/gtest.h>

#include "base/Error.h"
#include "zel/data/BlockFile.h"

namespace {

using zel::data::ByteBlockCompression;

TEST(ByteBlockCompression, JoinsTheBlocksInTheirOrder) {
    const std::string large(300'000, 'x');
    EXPECT_EQ(ByteBlockCompression::uncompress(blockfile::of({"first ", "", large, " last"})),
              "first " + large + " last");
    EXPECT_EQ(ByteBlockCompression::uncompress(blockfile::of({})), "");
}

TEST(ByteBlockCompression, DamagedDataIsAnErrorOfItsOwnId) {
    const std::string good = blockfile::of({"some content"});
    std::string garbled = good;
    garbled[18] ^= 0x55;
    const struct {
        const char* what;
        std::string data;
        int id;
    } cases[] = {
        {"no header", good.substr(0, 7), base::Error::END_OF_DATA},
        {"cut block", good.substr(0, good.size() - 3), base::Error::END_OF_DATA},
        {"length beyond the end", good.substr(0, 12) + blockfile::u32(0xFFFFFFFF) + "abc", base::Error::END_OF_DATA},
        {"cut at a block's end", good.substr(0, 12), base::Error::END_OF_DATA},
        {"more than it declares", blockfile::u32(11) + good.substr(4), base::Error::DAMAGED_DATA},
        {"garbled stream", garbled, base::Error::DAMAGED_DATA},
        {"stream without its end", good.substr(0, 12) + blockfile::u32(4) + good.substr(16, 4),
         base::Error::DAMAGED_DATA},
    };
    for (const auto& c : cases) {
        try {
            ByteBlockCompression::uncompress(c.data);
            ADD_FAILURE() << c.what;
        } catch (const base::Error& error) {
            EXPECT_EQ(error.id(), c.id) << c.what;
        }
    }
}

}  // namespace
