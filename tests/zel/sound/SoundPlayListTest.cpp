/*
 * Checks in which order a play list fetches its tracks and what it plays meanwhile. The fixture
 * puts itself into the host as the file manager, so requests from the list end up in asked instead
 * of being served. A test then calls arrive to complete the newest request, after which the list
 * loads the file and asks for the next. The default item is handed out while nothing is loaded.
 */
#include "zel/sound/SoundPlayList.h"

#include <gtest/gtest.h>

#include "support/SoundFile.h"
#include "support/Waiting.h"
#include "zel/Host.h"
#include "zel/cache/loader/CacheLoader.h"
#include "zel/cache/request/SoundCacheRequest.h"
#include "zel/net/NetworkStatus.h"
#include "zel/sound/SoundEngine.h"

namespace {

namespace files = platform::files;
using zel::cache::loader::CacheLoader;
using zel::cache::request::CacheRequest;
using zel::cache::request::SoundCacheRequest;
using zel::sound::SoundItem;
using zel::sound::SoundPlayList;

// The file manager with every file in its cache, to be completed when the test says so.
struct SoundPlayListTest : testing::Test, zel::IFileManager {
    SoundPlayListTest() {
        zel::Host::fill(static_cast<zel::IFileManager*>(this));
        // The tracks tell each other apart by their length.
        for (const int track : {1, 2, 3}) {
            files::write(folder / ("track" + std::to_string(track)), support::tone({.milliseconds = track * 100.0}));
        }
        files::write(folder / "broken", "no sound");
    }
    ~SoundPlayListTest() override {
        // The host would otherwise keep a pointer to a fixture that is gone when the next test
        // starts.
        zel::Host::fill(static_cast<zel::IFileManager*>(nullptr));
        files::remove(folder);
    }

    void execute(const std::shared_ptr<CacheRequest>& request) override { asked.push_back(request); }
    void removeFile(const files::Path&) override { ++removed; }

    // The file asked for last is there, and gets loaded.
    void arrive() {
        const auto request = std::dynamic_pointer_cast<SoundCacheRequest>(asked.back());
        const auto loader = base::create<CacheLoader>(request->getUrl());
        loader->setTargetFile(folder / request->getUrl());
        request->setCacheLoader(loader);
        // Read before markComplete, so that a removal during that call counts too. The wait ends
        // either way: a good file becomes loaded, a damaged one is removed.
        const int before = removed;
        request->markComplete();
        EXPECT_TRUE(support::runUntil([&] { return request->isLoaded() || removed > before; }));
    }
    std::shared_ptr<SoundPlayList> make(std::vector<std::string> urls, int initialiser) {
        return base::create<SoundPlayList>(*engine, urls, standard, initialiser);
    }

    const files::Path folder = files::temporary();
    std::vector<std::shared_ptr<CacheRequest>> asked;
    int removed = 0;
    // Order matters from here: the engine is built on ticks and the default item by the engine,
    // and members are initialised as declared.
    zel::tick::TickProvider ticks;
    std::shared_ptr<zel::sound::SoundEngine> engine = base::create<zel::sound::SoundEngine>(ticks);
    std::shared_ptr<SoundItem> standard = engine->createItem(nullptr);
};

TEST_F(SoundPlayListTest, FetchesTrackAfterTrackAndHandsThemOutInTurn) {
    const auto list = make({"track1", "track2", "track3"}, 5);
    ASSERT_EQ(asked.size(), 1u);
    EXPECT_EQ(asked[0]->getTag(), "lobby_music");
    EXPECT_EQ(asked[0]->getDownloadSource(), zel::net::NetworkStatus::WIFI);
    EXPECT_TRUE(asked[0]->matchInWaitList({"machine_load"}));
    EXPECT_EQ(list->getNextSound(), standard);
    EXPECT_EQ(list->getNextSound(), standard);

    arrive();
    arrive();
    EXPECT_EQ(asked.size(), 3u);
    // Each call moves the list on, so the checks below depend on their order. With two tracks
    // loaded the start value 5 leaves index 1, which is track2 at 200 ms; then it wraps to track1.
    const auto next = [&] { return list->getNextSound()->getSoundLength().count(); };
    EXPECT_EQ(next(), 200) << "5 mod 2";
    EXPECT_EQ(next(), 100);
    EXPECT_EQ(next(), 200);
    arrive();
    EXPECT_EQ(next(), 300);
    EXPECT_EQ(next(), 100);
    EXPECT_EQ(list->current_snd()->getSoundLength().count(), 100);
}

TEST_F(SoundPlayListTest, ADamagedTrackIsFetchedOnceMoreAfterTheOthers) {
    const auto list = make({"broken", "track1"}, -7);
    // A track that fails goes behind those still waiting, and a second failure drops it: three
    // requests in all, two removals.
    for (const char* next : {"broken", "track1", "broken"}) {
        EXPECT_EQ(asked.back()->getUrl(), next);
        arrive();
    }
    EXPECT_EQ(removed, 2);
    EXPECT_EQ(asked.size(), 3u);
    // With one track loaded, even a negative start value has to land on it.
    EXPECT_EQ(list->getNextSound()->getSoundLength().count(), 100);
}

TEST_F(SoundPlayListTest, WithoutTracksTheDefaultPlays) {
    EXPECT_EQ(make({}, 1)->getNextSound(), standard);
    EXPECT_TRUE(asked.empty());
}

}  // namespace
