/*
 * Breaks downloads in different ways and checks that the loader ends with the right bytes, or
 * gives up after the right number of tries. The server's handler decides for each request whether
 * to cut, refuse, stay silent or send a changed file, and the list of requests shows where the
 * loader went on. A loader may join new bytes to old ones only while the server still has the same
 * file. The last test runs the variant that keeps its bytes in memory, without the engine.
 */
#include "zel/cache/loader/FileCacheLoader.h"

#include "zel/cache/CacheTest.h"
#include "zel/cache/loader/ByteCacheLoader.h"
#include "zel/cache/request/BinaryCacheRequest.h"

namespace {

using nettest::Asked;
using nettest::Reply;
using zel::cache::loader::ByteCacheLoader;
using zel::cache::loader::FileCacheLoader;
using zel::cache::request::BinaryCacheRequest;
namespace files = platform::files;

struct FileCacheLoaderTest : cachetest::CacheTest {
    FileCacheLoaderTest() {
        // More than 900'000 bytes of running numbers, so that bytes missing, doubled or out of
        // place make the result differ.
        for (int i = 0; content.size() < 900'000; ++i) content += std::to_string(i) + ",";
    }
    // The file as it arrived, or what went wrong.
    std::string download() {
        const auto binary = request<BinaryCacheRequest>(server.url("/a.bin"));
        engine->execute(binary);
        // A download that doesn't complete in two minutes of the held clock gives a word that
        // can't equal the content, so the comparison fails instead of value() throwing.
        return runUntil([&] { return binary->isComplete(); }) ? files::read(binary->getFile()).value() : "incomplete";
    }
    std::string content;
};

TEST_F(FileCacheLoaderTest, GoesOnWhereALostConnectionStopped) {
    answer = [&](const Asked& asked) {
        // The request being answered is already counted. Requests 1 and 2 are cut after 300'000
        // bytes each, and the third sends the rest from 600'000 on.
        return file(asked, content, server.asked().size() < 3 ? 300'000 : std::string::npos);
    };
    EXPECT_TRUE(download() == content);
    EXPECT_EQ(server.asked().size(), 3u);
    EXPECT_EQ(rangeOf(1), 300'000u);
    EXPECT_EQ(rangeOf(2), 600'000u);
}

TEST_F(FileCacheLoaderTest, StartsAgainWhereTheServerCannotGoOn) {
    bool announces = false;
    answer = [&](const Asked&) {
        // Without Accept-Ranges the loader can't expect the server to go on, so the second request
        // must ask from byte 0.
        return Reply{200, announces ? "Accept-Ranges: bytes\r\n" : "", content,
                     server.asked().size() < 2 ? 300'000 : std::string::npos};
    };
    EXPECT_TRUE(download() == content);
    EXPECT_EQ(rangeOf(1), 0u);

    // Otherwise the next download would find a.bin present and ask for nothing.
    files::remove(folder);
    announces = true;  // and yet sends all of it
    // The list of requests keeps growing over the whole test, so a flag of its own marks the first
    // answer of this round.
    answer = [&, first = true](const Asked&) mutable {
        return Reply{200, "Accept-Ranges: bytes\r\n", content,
                     std::exchange(first, false) ? 300'000 : std::string::npos};
    };
    EXPECT_TRUE(download() == content);
    // It asked for the rest, but status 200 means the whole file from its start. Appending that
    // would double the first 300'000 bytes.
    EXPECT_EQ(rangeOf(3), 300'000u);

    files::remove(folder);
    const std::string changed = std::string(1000, 'x') + content;  // another file by the time of the second request
    answer = [&, first = true](const Asked& asked) mutable {
        // The rest comes from a file that is 1000 bytes longer. Added to the old beginning it
        // would give a mixture.
        return std::exchange(first, false) ? file(asked, content, 300'000) : file(asked, changed);
    };
    EXPECT_TRUE(download() == changed);

    files::remove(folder);
    const std::string alike(content.size(), 'y');  // changed, and as long as before
    answer = [&, first = true](const Asked& asked) mutable {
        const std::string headers = "Accept-Ranges: bytes\r\nETag: ";
        if (std::exchange(first, false)) return Reply{200, headers + "\"old\"\r\n", content, 300'000};
        // The length can't show this change, so the loader must send the old tag as If-Range. The
        // server then answers with the whole new file; without the header it would send just the
        // tail and the result would be mixed.
        return asked.header("If-Range") == "\"old\"" ? Reply{200, headers + "\"new\"\r\n", alike} : file(asked, alike);
    };
    EXPECT_TRUE(download() == alike);
}

TEST_F(FileCacheLoaderTest, APauseKeepsWhatHasCome) {
    const auto binary = request<BinaryCacheRequest>(server.url("/a.bin"));
    answer = [&](const Asked& asked) { return file(asked, content); };
    engine->execute(binary);
    ASSERT_TRUE(runUntil([&] { return binary->getLoadProgress() > 0; }));
    const double progress = binary->getLoadProgress();
    // If the file were already whole, the pause below would prove nothing.
    ASSERT_LT(progress, 1);
    // No source is allowed now, so the progress must stand still for the next second.
    engine->setDownloadSource(0);
    runFor(1s);
    EXPECT_EQ(binary->getLoadProgress(), progress);
    engine->setDownloadSource(3);
    ASSERT_TRUE(runUntil([&] { return binary->isComplete(); }));
    EXPECT_TRUE(files::read(binary->getFile()) == content);
    // Two requests in all: the first until the pause, the second for what was missing.
    EXPECT_EQ(server.asked().size(), 2u);
}

TEST_F(FileCacheLoaderTest, BadAnswersUseUpTheRetriesAndLostConnectionsDoNot) {
    int asked = 0;
    // Odd requests lose their connection after 10 bytes and even ones get a 404. With 3 tries
    // allowed, the three 404s end it at request 6; if lost connections counted too, it would end
    // sooner.
    answer = [&](const Asked&) { return ++asked % 2 == 0 ? Reply{404} : Reply{200, "", content, 10}; };
    struct Limited : BinaryCacheRequest {
        using BinaryCacheRequest::BinaryCacheRequest;
        std::shared_ptr<zel::cache::loader::CacheLoader> createLoader(const std::string& url) override {
            // Replaces the usual loader by one with a small number of tries and notes when it
            // gives up.
            const auto loader = base::create<FileCacheLoader>(url, 3);
            loader->signalRetryFail.add(loader.get(), [this] { hasFailed = true; });
            return loader;
        }
        bool hasFailed = false;
    };
    const auto limited = request<Limited>(server.url("/a.bin"));
    engine->execute(limited);
    EXPECT_TRUE(runUntil([&] { return limited->hasFailed; }));
    // Time enough for a seventh request to show, if the loader had not really stopped.
    runFor(6s);
    EXPECT_EQ(asked, 6);
    EXPECT_FALSE(files::exists(folder));
}

TEST_F(FileCacheLoaderTest, ASilentServerIsAskedAgain) {
    answer = [&, first = true](const Asked& asked) mutable {
        return std::exchange(first, false) ? Reply{.silent = true} : file(asked, content);
    };
    EXPECT_TRUE(download() == content);
    // The held clock has to show at least 20'500 ms, so the silent request was given up by time
    // and not at once.
    EXPECT_GE(platform::Clock::now().count(), 20'500);
}

TEST_F(FileCacheLoaderTest, TheMemoryLoaderWritesNothing) {
    answer = [&](const Asked& asked) {
        return file(asked, content, server.asked().size() < 2 ? 500'000 : std::string::npos);
    };
    const auto loader = base::create<ByteCacheLoader>(server.url("/a.bin"));
    bool isComplete = false;
    loader->signalComplete.add(loader.get(), [&] { isComplete = true; });
    // No engine is involved, so the test must start the loader itself.
    loader->unpause();
    ASSERT_TRUE(runUntil([&] { return isComplete; }));
    EXPECT_TRUE(loader->getBytes() == content);
    EXPECT_FALSE(files::exists(folder));
}

}  // namespace
