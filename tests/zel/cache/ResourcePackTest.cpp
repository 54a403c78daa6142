/*
 * Builds resource packs byte by byte, serves them whole, cut, damaged or to a full disk, and
 * checks what is unpacked. A pack is read while it arrives, so files may already be on disk when
 * something goes wrong. A request must not complete unless its whole pack has been unpacked, and
 * nothing may be written outside of the pack's own folder. The tests build their packs with pack()
 * and compare files on disk, or bytes in memory for the loader that writes nothing.
 */
#include "zel/cache/CacheTest.h"
#include "zel/cache/loader/ResourceByteCacheLoader.h"
#include "zel/cache/loader/ResourceFileCacheLoader.h"
#include "zel/cache/request/ResourceCacheRequest.h"

namespace {

using nettest::Asked;
using nettest::Reply;
using zel::cache::loader::CacheLoader;
using zel::cache::loader::ResourceByteCacheLoader;
using zel::cache::loader::ResourceFileCacheLoader;
using zel::cache::request::ResourceCacheRequest;
namespace files = platform::files;

std::string number(std::size_t value, int bytes) {
    std::string coded;
    // The highest byte comes first: number(258, 2) gives the bytes 1 and 2.
    for (int i = bytes - 1; i >= 0; --i) coded += static_cast<char>(value >> (8 * i) & 0xFF);
    return coded;
}

struct Packed {
    std::string folder;
    std::string name;
    std::string content;
};

std::string pack(const std::vector<Packed>& packed) {
    std::string blocks;
    for (const auto& [folder, name, content] : packed) {
        // The header holds the name and the folder, each after a length of two bytes, then the
        // size of the content and four zero bytes. For "a", "b.txt" and "content" that is 2 + 5 +
        // 2 + 1 + 4 + 4 = 18 bytes.
        const std::string header = number(name.size(), 2) + name + number(folder.size(), 2) + folder +
                                   number(content.size(), 4) + number(0, 4);
        blocks += number(header.size(), 4) + header + content;
    }
    // The leading number counts the blocks but not itself. The example above gives a block of 4 +
    // 18 + 7 = 29 bytes and a pack of 33.
    return number(blocks.size(), 4) + blocks;
}

struct ResourcePackTest : cachetest::CacheTest {
    ResourcePackTest() {
        // A million bytes are enough for a cut to fall inside the content of a single file.
        for (int i = 0; large.size() < 1'000'000; ++i) large += std::to_string(i) + ",";
    }
    std::shared_ptr<ResourceCacheRequest> execute(const std::string& path = "/machines/m1.res?v=2") {
        const auto made = request<ResourceCacheRequest>(server.url(path));
        engine->execute(made);
        return made;
    }
    std::string large;
};

TEST_F(ResourcePackTest, UnpacksWhileItArrivesAndGoesOnAfterALoss) {
    // The content of machine.ztex starts at byte 39, so the cut at 400'000 falls in the middle of
    // it and unpacking must go on there. Empty files, one of them at the very end, have no content
    // bytes that could cause them to be created.
    const std::string content = pack({{"machine", "machine.ztex", large},
                                      {"sfx/deep", "win.mp3", "ding"},
                                      {"machine", "empty.txt", ""},
                                      {"", "top.txt", "top"},
                                      {"sfx", "last.txt", ""}});
    answer = [&](const Asked& asked) {
        return file(asked, content, server.asked().size() < 2 ? 400'000 : std::string::npos);
    };
    const auto machine = execute();
    EXPECT_EQ(machine->noExtensionName, "m1");
    ASSERT_TRUE(runUntil([&] { return machine->isComplete(); }));
    EXPECT_EQ(rangeOf(1), 400'000u);
    EXPECT_TRUE(files::read(machine->getContentFile("machine/machine.ztex")) == large);
    // The packed win.mp3 is asked for as win.somesfx; the memory loader lists it under that name
    // too.
    EXPECT_EQ(files::read(files::fromUrl(machine->getContentUrl("sfx/deep/win.somesfx"))), "ding");
    EXPECT_EQ(files::read(folder / "m1" / "top.txt"), "top");
    EXPECT_TRUE(machine->hasContentFile("machine/empty.txt"));
    EXPECT_TRUE(machine->hasContentFile("sfx/last.txt"));
    EXPECT_FALSE(machine->hasContentFile("machine/other"));
    // This loader unpacks to disk, so it has no bytes in memory to offer.
    EXPECT_FALSE(machine->hasContentByte("machine/empty.txt"));
    EXPECT_EQ(machine->getFileList("machine"), (std::vector<std::string>{"machine/empty.txt", "machine/machine.ztex"}));
    EXPECT_EQ(machine->getLoadProgress(), 1);

    // The second request finds the unpacked pack and completes within execute().
    const auto again = execute();
    EXPECT_TRUE(again->isComplete());
    EXPECT_TRUE(again->hasContentFile("machine/machine.ztex"));
}

TEST_F(ResourcePackTest, AnEmptyPackIsWholeAtOnce) {
    // The whole pack is four zero bytes: a length of 0 and no block after it.
    answer = [&](const Asked& asked) { return file(asked, pack({})); };
    const auto empty = execute();
    EXPECT_TRUE(runUntil([&] { return empty->isComplete(); }));
    EXPECT_EQ(files::list(folder).size(), 1u);
}

TEST_F(ResourcePackTest, ADamagedPackIsNeverTakenForWhole) {
    const std::string good = pack({{"a", "b.txt", "content"}});
    std::string negative = good;
    // The content takes the last 7 bytes, with 4 zeros and the 4 bytes of its size before it. In a
    // pack of 33 bytes, index 18 is therefore the highest byte of the size, and 0xFF there makes
    // it negative as a signed number.
    negative[good.size() - 15] = '\xFF';
    const struct {
        const char* what;
        const char* path;
        std::string content;
    } cases[] = {
        {"leads out of its folder", "/m.res", pack({{"..", "x.txt", "bad"}})},
        {"leads out by its name", "/m.res", pack({{"a", "../../x.txt", "bad"}})},
        {"unpacks over the settings", "/cookie.res", good},
        {"shorter than it says", "/m.res", good.substr(0, good.size() - 3)},
        {"ends inside of a header", "/m.res", good.substr(0, 12)},
        {"ends inside of its first number", "/m.res", good.substr(0, 3)},
        {"no pack at all", "/m.res", "<html><body>not found, but friendly</body></html>"},
        {"a file of less than no bytes", "/m.res", negative},
        {"nothing", "/m.res", ""},
    };
    // Makes the count of fails readable for the test.
    struct Loader : ResourceFileCacheLoader {
        using ResourceFileCacheLoader::fails;
        using ResourceFileCacheLoader::ResourceFileCacheLoader;
    };
    struct Once : ResourceCacheRequest {
        using ResourceCacheRequest::ResourceCacheRequest;
        std::shared_ptr<CacheLoader> createLoader(const std::string& url) override {
            // No retries are allowed, so the first fail is the last. The loader is kept so that
            // the test can ask for its fails.
            return loader = base::create<Loader>(url, 0);
        }
        std::shared_ptr<Loader> loader;
    };
    for (const auto& c : cases) {
        answer = [&](const Asked& asked) { return file(asked, c.content); };
        const auto before = server.asked().size();
        const auto damaged = request<Once>(server.url(c.path));
        engine->execute(damaged);
        EXPECT_TRUE(runUntil([&] { return damaged->loader->fails() == 1; })) << c.what;
        // Leaves time for another request, which must not come.
        runFor(6s);
        EXPECT_FALSE(damaged->isComplete()) << c.what;
        EXPECT_EQ(server.asked().size(), before + 1) << c.what << ": that was its only try";
        // m.res unpacks into the folder m, so both "m/../x.txt" and "m/a/../../x.txt" would lead
        // to x.txt in the cache folder. Neither that place nor the one above it may hold the file.
        EXPECT_FALSE(files::exists(folder.parent_path() / "x.txt")) << c.what;
        EXPECT_FALSE(files::exists(folder / "x.txt")) << c.what;
        EXPECT_FALSE(files::exists(folder / "cookie")) << c.what;
        // Several cases use the same URL. A request still listed would be joined by the next one,
        // which then would not get a loader of its own.
        damaged->cancel(true);
    }
}

TEST_F(ResourcePackTest, AFullDiskIsToldAndThePackNotTakenForWhole) {
    answer = [&](const Asked& asked) { return file(asked, pack({{"a", "b.txt", large}})); };
    // Only 1000 bytes lie above the reserve, far fewer than the large file needs, and nobody
    // listens to the signal to make room.
    engine->space = zel::cache::FileCacheEngine::RESERVE + 1000;
    struct Watched : ResourceCacheRequest {
        using ResourceCacheRequest::ResourceCacheRequest;
        std::shared_ptr<CacheLoader> createLoader(const std::string& url) override {
            // Keeps the usual loader and only listens to it, so the real behaviour on a full disk
            // is tested.
            const auto loader = ResourceCacheRequest::createLoader(url);
            loader->signalError.add(this, [this] { ++errors; });
            return loader;
        }
        int errors = 0;
    };
    const auto watched = request<Watched>(server.url("/m.res"));
    engine->execute(watched);
    ASSERT_TRUE(runUntil([&] { return watched->errors > 0; }));
    runFor(6s);
    // One message, even after six more seconds without room.
    EXPECT_EQ(watched->errors, 1);
    EXPECT_FALSE(watched->isComplete());
    EXPECT_FALSE(files::exists(folder / "m.res"));
}

TEST_F(ResourcePackTest, APackThatLostFilesWhileRoomWasMadeIsFetchedAgain) {
    answer = [&](const Asked& asked) { return file(asked, pack({{"a", "first.txt", "1"}, {"a", "b.txt", large}})); };
    engine->space = zel::cache::FileCacheEngine::RESERVE + 1000;
    engine->signalLowSpace.add(engine.get(), [&] {
        // Making room deletes the cache folder while the pack is being unpacked, and first.txt,
        // which came before the large file, goes with it. Going on from the same place would leave
        // it missing, so the pack has to be read from its start again.
        ASSERT_TRUE(files::remove(folder));
        engine->space = 1 << 30;
    });
    const auto machine = execute("/m.res");
    ASSERT_TRUE(runUntil([&] { return machine->isComplete(); }));
    EXPECT_EQ(files::read(machine->getContentFile("a/first.txt")), "1");
    EXPECT_TRUE(files::read(machine->getContentFile("a/b.txt")) == large);
}

TEST_F(ResourcePackTest, TheMemoryLoaderHoldsTheSameFiles) {
    answer = [&](const Asked& asked) { return file(asked, pack({{"a", "b.txt", large}, {"sfx", "win.mp3", "ding"}})); };
    const auto loader = base::create<ResourceByteCacheLoader>(server.url("/m.res"));
    bool isComplete = false;
    loader->signalComplete.add(loader.get(), [&] { isComplete = true; });
    loader->unpause();
    ASSERT_TRUE(runUntil([&] { return isComplete; }));
    EXPECT_TRUE(loader->getRelativeBytes("a/b.txt") == large);
    EXPECT_EQ(loader->getRelativeBytes("sfx/win.somesfx"), "ding");
    EXPECT_EQ(loader->getFileList("sfx", ""), std::vector<std::string>{"sfx/win.somesfx"});
    EXPECT_FALSE(files::exists(folder));
}

TEST_F(ResourcePackTest, ADownloadThatGivesUpSaysSoAndStartsAnewForTheNextRequest) {
    using zel::cache::request::CacheRequest;
    const std::string good = pack({{"a", "b.txt", "content"}});
    // Two downloads fail for lack of space, one by status 404 and one by a pack that ends too
    // soon.
    const struct {
        const char* path;
        bool hasSpace;
    } cases[] = {{"/full.bin", false}, {"/full.res", false}, {"/missing.bin", true}, {"/short.res", true}};
    for (const auto& c : cases) {
        const bool isPack = std::string_view(c.path).ends_with(".res");
        // The return type is written out because the two branches return pointers to different
        // types.
        const auto ask = [&]() -> std::shared_ptr<CacheRequest> {
            if (isPack) return request<ResourceCacheRequest>(server.url(c.path));
            return request<CacheRequest>(server.url(c.path));
        };
        engine->space = c.hasSpace ? 1 << 30 : 0;
        answer = [&](const Asked&) {
            // The short pack has 30 of its 33 bytes, so the last file lacks 3 bytes.
            return !c.hasSpace ? Reply{200, "", good} : Reply{isPack ? 200 : 404, "", good.substr(0, 30)};
        };
        const auto first = ask();
        int errors = 0;
        first->signalLoadError.add(first.get(), [&] { ++errors; });
        engine->execute(first);
        ASSERT_TRUE(runUntil([&] { return errors > 0; })) << c.path;

        // What caused the failure is gone now: there is room, and the server sends the whole file.
        engine->space = 1 << 30;
        answer = [&](const Asked& asked) { return file(asked, good); };
        const auto second = ask();
        engine->execute(second);
        // The first request was not cancelled and still waits, so the transfer started by the
        // second must complete both, with no further error told to the first.
        EXPECT_TRUE(runUntil([&] { return first->isComplete() && second->isComplete(); })) << c.path;
        EXPECT_EQ(errors, 1) << c.path;
    }
}

}  // namespace
