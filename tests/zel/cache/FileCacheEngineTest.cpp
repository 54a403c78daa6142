/*
 * Checks how the cache engine names files, shares transfers between requests, decides which
 * downloads may run and guards the space on the disk. Requests go in through execute(), and the
 * tests then run the loop of the fixture until they complete or a span of time has passed. The
 * engine's signals are noted in lists, so that the order of events can be compared as a whole.
 * Requests for the same URL share one transfer, which much of what is checked here depends on.
 */
#include "zel/cache/FileCacheEngine.h"

#include "zel/cache/CacheTest.h"
#include "zel/cache/loader/CacheLoader.h"
#include "zel/cache/request/BinaryCacheRequest.h"
#include "zel/net/NetworkStatus.h"

namespace {

using zel::cache::FileCacheEngine;
using zel::cache::loader::CacheLoader;
using zel::cache::request::BinaryCacheRequest;
using zel::net::NetworkStatus;
namespace files = platform::files;

struct FileCacheEngineTest : cachetest::CacheTest {
    FileCacheEngineTest() {
        // Connected before a test makes its first request, so the list holds the engine's network
        // events from the beginning.
        engine->signalNetworkStart.add(engine.get(), [this] { network.push_back("start"); });
        engine->signalNetworkStop.add(engine.get(), [this] { network.push_back("stop"); });
    }
    std::shared_ptr<BinaryCacheRequest> binary(const std::string& path) {
        return request<BinaryCacheRequest>(server.url(path));
    }
    std::vector<std::string> network;
};

using Names = std::vector<std::string>;

TEST_F(FileCacheEngineTest, NamesFilesAfterTheirUrlAndNeverLeavesItsFolder) {
    const struct {
        const char* url;
        const char* name;  // null: a digest
    } cases[] = {
        {"http://a/b/pic.png?v=3", "pic.png"},
        {"http://c/pic.png", "pic.png"},
        {"http://a/b/", nullptr},
        {"http://a/..", nullptr},
        {"http://a/.", nullptr},
        {"http://a/cookie?x", nullptr},
        {"http://a/gui", nullptr},
    };
    for (const auto& c : cases) {
        const files::Path file = engine->getCacheFile(c.url);
        EXPECT_EQ(file.parent_path(), folder) << c.url;
        if (c.name) {
            EXPECT_EQ(file.filename(), c.name) << c.url;
        } else {
            // An empty last part, a dot name, and the names cookie and gui are replaced by a
            // digest of 32 characters.
            EXPECT_EQ(file.filename().string().size(), 32u) << c.url;
        }
    }
    // Just the last part of the override is used: "../x.png" and "/etc/x.png" both end up as x.png
    // in the cache folder.
    for (const char* outside : {"../x.png", "/etc/x.png", "logs/x.png", "a/../cookie/x.png"}) {
        const auto named = binary("/pic");
        named->setLocalNameOverride(outside);
        engine->execute(named);
        ASSERT_TRUE(runUntil([&] { return named->isComplete(); }));
        EXPECT_EQ(named->getFile(), folder / "x.png") << outside;
        // Without this the next round would find x.png present and complete without using its own
        // override.
        files::remove(named->getFile());
    }
}

TEST_F(FileCacheEngineTest, OneTransferServesAllWhoWaitForIt) {
    const auto first = binary("/a.bin");
    const auto second = binary("/a.bin");
    const auto inside = binary("/a.bin");
    second->setExpireTime(60s);
    first->setExpireTime(90s);
    platform::Seconds expires = 0s;
    // Two requests want 90 and 60 seconds, and the loader must report the smaller.
    engine->signalLoaderComplete.add(engine.get(), [&](CacheLoader& loader) { expires = loader.getMinExpireTime(); });
    // Asks for the same file while its completion is being told. This third request must be served
    // too, without a second transfer.
    first->signalLoadComplete.add(first.get(), [&] { engine->execute(inside); });
    engine->execute(first);
    engine->execute(second);
    // The second request joined the running transfer, so the network started just once.
    EXPECT_EQ(network, Names{"start"});
    ASSERT_TRUE(runUntil([&] { return completed.size() == 3; }));
    EXPECT_EQ(server.asked().size(), 1u);
    EXPECT_TRUE(first->isComplete() && second->isComplete() && inside->isComplete());
    EXPECT_EQ(expires.count(), 60);
    EXPECT_EQ(network, (Names{"start", "stop"}));
    EXPECT_EQ(files::read(first->getFile()), "content of /a.bin");
    EXPECT_EQ(files::list(folder).size(), 1u) << "nothing is left beside the file";

    // Another URL with the same file name counts as present. Nothing is loaded for it, so its
    // progress stays at 0.
    const auto present = binary("/other/a.bin");
    engine->execute(present);
    EXPECT_TRUE(present->isComplete()) << "at once";
    EXPECT_EQ(present->getLoadProgress(), 0);
}

TEST_F(FileCacheEngineTest, ShippedAndPlainFilesNeedNoDownload) {
    // The file lies in a folder below the cache, so the check of the parent folder further down
    // can tell a copy from the original. The space in its name has to survive the way into a URL
    // and back.
    const files::Path shipped = folder / "shipped" / "a file.bin";
    files::write(shipped, "shipped content");
    engine->registerLocalFile("machines/x.res", shipped);
    engine->setDownloadSource(NetworkStatus::LOCAL);
    // The registered name matches the end of the path; the leading folder and the query are left
    // out.
    const auto local = binary("/v1/machines/x.res?a=1");
    engine->execute(local);
    ASSERT_TRUE(runUntil([&] { return local->isComplete(); }));
    EXPECT_EQ(files::read(local->getFile()), "shipped content");
    EXPECT_EQ(local->getFile().parent_path(), folder);
    EXPECT_EQ(local->getDownloadSource(), NetworkStatus::LOCAL);

    // A file URL is not copied: the request points at the file itself and completes within
    // execute().
    const auto plain = request<BinaryCacheRequest>(files::toUrl(shipped));
    engine->execute(plain);
    EXPECT_EQ(plain->getFile(), shipped);
    EXPECT_TRUE(plain->isComplete());
    EXPECT_TRUE(server.asked().empty());
}

TEST_F(FileCacheEngineTest, HoldsDownloadsByTagWaitListAndNetwork) {
    // The server never answers, so the transfers stay open and only holding and freeing them is
    // seen.
    answer = [](const auto&) { return nettest::Reply{.silent = true}; };
    std::vector<std::string> held;
    const auto add = [&](const std::string& path, const std::string& tag, unsigned source, Names waitList = {}) {
        const auto made = binary(path);
        made->setDownloadParameters(tag, source, std::move(waitList));
        made->signalPause.add(made.get(), [&held, path] { held.push_back("hold " + path); });
        made->signalUnpause.add(made.get(), [&held, path] { held.push_back("free " + path); });
        engine->execute(made);
        return made;
    };
    // Empties the list as it compares, so each call covers what happened since the one before.
    const auto expect = [&](const Names& expected) { EXPECT_EQ(std::exchange(held, {}), expected); };

    const auto machine = add("/machine", "machine_load", NetworkStatus::REMOTE);
    // Music waits for requests tagged machine_load, so only the machine is freed; cancelling the
    // machine lets the music go.
    const auto music = add("/music", "lobby_music", NetworkStatus::WIFI, {"machine_preload", "machine_load"});
    expect({"free /machine"});
    machine->cancel(true);
    expect({"free /music"});
    // Music allows WIFI only, so a change to MOBILE holds it and the change back frees it.
    engine->setDownloadSource(NetworkStatus::MOBILE);
    expect({"hold /music"});
    engine->setDownloadSource(NetworkStatus::WIFI);
    expect({"free /music"});
    engine->pauseTag("lobby_music");
    expect({"hold /music"});
    const auto untagged = binary("/music");  // who doesn't carry the tag keeps the transfer going
    // One transfer serves both requests for /music, and it runs as long as one of them may. When
    // the untagged one is cancelled, the paused tag holds it again.
    engine->execute(untagged);
    expect({"free /music"});
    untagged->cancel();
    expect({"hold /music"});
    engine->unpauseTag("lobby_music");
    expect({"free /music"});

    music->pauseCancel();
    expect({"hold /music"});
    EXPECT_EQ(network, Names{"start"}) << "it stays listed, for whoever asks next";
    const auto later = binary("/music");
    engine->execute(later);
    EXPECT_FALSE(later->isComplete());
    // Cancelling the engine clears what is still listed, and only then does the network stop.
    engine->cancel(true);
    EXPECT_EQ(network, (Names{"start", "stop"}));
}

TEST_F(FileCacheEngineTest, KeepsAReserveAndAsksItsOwnerToMakeRoom) {
    engine->space = FileCacheEngine::RESERVE + 100;
    // 100 bytes lie above the reserve. Asking for exactly 100 fails and 99 passes, so at least one
    // byte beyond the request must stay free.
    EXPECT_FALSE(engine->checkFreeSpace(100, true));
    EXPECT_TRUE(engine->checkFreeSpace(99));
    engine->space = 0;
    // The result has to be signed: with an empty disk it is 0 minus the reserve.
    EXPECT_LT(engine->getAllocatedFreeSpaceAvailable(), 0);
    const auto stopped = binary("/a.bin");
    engine->execute(stopped);
    runFor(1s);
    EXPECT_FALSE(stopped->isComplete());

    // Nobody made room for the first try. Now the signal has a listener, and switching the source
    // off and on makes the engine try again.
    engine->signalLowSpace.add(engine.get(), [&] { engine->space = 1 << 30; });
    engine->setDownloadSource(0);
    engine->setDownloadSource(NetworkStatus::REMOTE);
    EXPECT_TRUE(runUntil([&] { return stopped->isComplete(); }));
}

}  // namespace
