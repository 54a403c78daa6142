/*
 * Lets the manager work on real files in a temporary folder, with two pretended disks and a local
 * HTTP server, and checks where the cache is placed, what a checksum list leaves in it, which
 * deletions are refused and what goes when space runs short. The fixture sets the global folders
 * and the Core values. A test calls init before it uses put, has or Core::cookie, because names
 * are resolved against the base location chosen by then. Changing a disk after init is how a test
 * makes space run out.
 */
#include "main/managers/files/RtFileManager.h"

#include <gtest/gtest.h>
#include <unistd.h>

#include <filesystem>
#include <fstream>

#include "main/Core.h"
#include "main/app/settings/AppSettings.h"
#include "main/common/machines/MachinesHelpers.h"
#include "main/common/machines/MachinesModel.h"
#include "platform/Clock.h"
#include "platform/files/Folders.h"
#include "platform/net/TestServer.h"
#include "theme/settings/ThemeSettings.h"
#include "zel/cache/request/BinaryCacheRequest.h"
#include "zel/data/Cookie.h"
#include "zel/data/CookieData.h"
#include "zel/debug/Debugger.h"

namespace {

using base::Value;
using client::Core;
using client::managers::files::RtFileManager;
using zel::cache::request::BinaryCacheRequest;
namespace files = platform::files;

// 50 * 1024 * 1024 bytes, and the exact limit: a card with this much is chosen, one with a single
// byte less is passed over.
constexpr std::uint64_t ENOUGH = 52'428'800;

// On a device whose disks are as full as a test says: emptying one gives `freed` bytes back.
struct Manager : RtFileManager {
    struct Disk {
        std::uint64_t space = ENOUGH;
        std::uint64_t freed = 0;
    };

    using RtFileManager::RtFileManager;
    // The answer grows when the file named by `large` disappears from the folder asked about, so
    // space comes from a real deletion. With {0, ENOUGH} it is 0 while old.res lies there and
    // 52,428,800 once it is gone. A folder below the shared one counts as the card, any other as
    // internal.
    std::uint64_t freeSpace(const Path& folder) const override {
        const Disk& disk = folder.string().starts_with(files::Folders::shared().string()) ? card : internal;
        return disk.space + (files::exists(folder / large) ? 0 : disk.freed);
    }

    Disk card;
    Disk internal;
    std::string large = "old.res";  // the file that takes up what is freed
};

struct RtFileManagerTest : testing::Test {
    RtFileManagerTest() {
        files::Folders::setStorage(root / "private");
        files::Folders::setShared(root / "card");
        files::Folders::setApplication(root / "installed");
        Core::settings = &settings;
        Core::cdnAssetPath = server.url("/cdn/");
        manager = base::create<Manager>(theme, machines);
    }
    // The manager goes first, while the settings lent to Core and the files under root are still
    // there. The shared folder is global and would otherwise name a removed directory in the next
    // test.
    ~RtFileManagerTest() override {
        if (Core::cookie) manager->cancelAll();
        manager.reset();
        Core::settings = nullptr;
        Core::cdnAssetPath.clear();
        files::Folders::setShared({});
        files::remove(root);
    }

    void put(const std::string& name) { files::write(manager->getBaseLocation() / name, "content"); }
    bool has(const std::string& name) { return files::exists(manager->getBaseLocation() / name); }
    std::shared_ptr<BinaryCacheRequest> download(const std::string& path, Seconds expireTime = 0s) {
        const auto request = base::create<BinaryCacheRequest>(Core::getAssetUrl(path));
        request->setExpireTime(expireTime);
        manager->execute(request);
        nettest::runUntil([&] { return request->isComplete(); });
        return request;
    }

    zel::debug::Debugger debugger;
    // Stands above onCard and inside, as members are initialised in order of declaration and both
    // are built from it.
    const files::Path root = files::temporary();
    const files::Path onCard = root / "card/Android/data/app.velvetqueensapp";
    const files::Path inside = root / "private/velvetqueensapp";
    // Answers with the path it was asked for, so the content of a downloaded file tells which
    // address was fetched.
    nettest::HttpServer server{[](const nettest::Asked& asked) { return nettest::Reply{200, "", asked.path()}; }};
    client::app::settings::AppSettings settings;
    theme::settings::ThemeSettings theme;
    MachinesModel machines;
    std::shared_ptr<Manager> manager;
};

// In the third case the card is one byte short and has nothing to give back: it is emptied in the
// attempt, yet the cache goes inside. In the fourth the inside is no better but is still taken,
// and the low storage flag says so.
TEST_F(RtFileManagerTest, TheCacheLiesWhereThereIsRoom) {
    const struct {
        const char* what;
        Manager::Disk card;
        Manager::Disk internal;
        files::Path chosen;
        bool isLow = false;
        bool isOldCardGone = false;
    } cases[] = {
        {"the card has just enough", {ENOUGH}, {ENOUGH}, onCard},
        {"the card has enough once it is empty", {0, ENOUGH}, {ENOUGH}, onCard, false, true},
        {"the card is full", {ENOUGH - 1}, {ENOUGH}, inside, false, true},
        {"both are full", {0}, {0}, inside, true, true},
    };
    for (const auto& c : cases) {
        // Written anew for each case, since three of the four delete it and the pretended card
        // counts `freed` as soon as it is missing.
        files::write(onCard / "old.res", "");
        files::write(inside / "cookie/keep", "");
        manager = base::create<Manager>(theme, machines);
        manager->card = c.card;
        manager->internal = c.internal;
        manager->init("");
        EXPECT_EQ(manager->getBaseLocation(), c.chosen) << c.what;
        EXPECT_EQ(manager->usingApplicationStorageWithLowStorage(), c.isLow) << c.what;
        EXPECT_EQ(files::exists(onCard / "old.res"), !c.isOldCardGone) << c.what;
        EXPECT_TRUE(files::exists(inside / "cookie/keep")) << c.what;
    }
    // He has made room, and starts again.
    manager->card.space = ENOUGH;
    // There is no second init: the manager that had to go inside looks at the disks again, and the
    // card wins once it has room.
    EXPECT_FALSE(manager->usingApplicationStorageWithLowStorage());
    EXPECT_EQ(manager->getBaseLocation(), onCard);

    std::filesystem::remove_all(root / "card");
    // Nothing can be created below a plain file, so the card is passed over although its pretended
    // space is ENOUGH.
    std::ofstream(root / "card") << "no folder";
    manager = base::create<Manager>(theme, machines);
    manager->init("");
    EXPECT_EQ(manager->getBaseLocation(), inside);
}

TEST_F(RtFileManagerTest, TheNewestCopyOfTheSettingsComesHome) {
    // Writes a settings file in the form the manager reads: JSON with each byte XORed with one
    // constant, which a second XOR undoes. The file name contains the word later given to init.
    const auto settingsFrom = [&](const files::Path& folder, const std::string& player, int minutesAgo) {
        std::string tree = R"({"uid":")" + player + "\"}";
        for (char& byte : tree) byte ^= 0x5B;
        const files::Path file = folder / "cookie/velvetqueensapp_host.edat";
        files::write(file, tree);
        const auto time = std::filesystem::file_time_type::clock::now() - std::chrono::minutes(minutesAgo);
        std::filesystem::last_write_time(file, time);
    };
    // The ages of one and two minutes change places between the rounds, so neither folder can win
    // by its position. The card's copy must be gone both times, even when it was the older one.
    for (const bool isCardNewer : {true, false}) {
        files::remove(files::Folders::records());
        settingsFrom(onCard, "card", isCardNewer ? 1 : 2);
        settingsFrom(inside, "inside", isCardNewer ? 2 : 1);
        manager = base::create<Manager>(theme, machines);
        manager->init("host");
        EXPECT_EQ(Core::cookie->getData("uid")->get().text(), isCardNewer ? "card" : "inside");
        EXPECT_FALSE(files::exists(onCard / "cookie"));
    }
}

TEST_F(RtFileManagerTest, KeepsWhatTheServerStillHas) {
    manager->init("");
    const double now = platform::Clock::epoch().count();
    const auto expires = [&](const std::string& name, double time) {
        Core::cookie->getGroup("cache_expiretime")->getData(files::toUrl(manager->getBaseLocation() / name))->set(time);
    };
    const auto list = Value::object({{"machines/same.res", "1"},
                                     {"machines/changed.res", "2"},
                                     {"machines/new.res", "1"},
                                     {"gui/tiles_large.ztex", "1"},
                                     {"music/same.ogg", "1"},
                                     {"vodivivavoziz_symbols.png", "1"}});
    // Each base location has its own group of checksums, named after it, so init has to come
    // first.
    const auto stored = Core::cookie->getGroup("cache_" + manager->getBaseLocation().string());
    for (const char* key : {"machines/same.res", "gui/tiles_large.ztex", "machines/changed.res", "music/same.ogg",
                            "vodivivavoziz_symbols.png"}) {
        stored->getData(key)->set("1");
    }

    // A listed file stays if the stored checksum equals the listed one, and the folder of the same
    // stem shares its fate: same/a.tex stays with 1 against 1, changed/a.tex goes with 1 against
    // 2. An unlisted picture lives until its expiry time, but fresh.xml and the symbols pictures
    // get no such grace, even the one that is listed with an equal checksum. The logs, bin_logs,
    // gui and cookie folders are left alone.
    const struct {
        const char* name;
        bool stays;
        double expires = 0;
    } cases[] = {
        {"same.res", true},
        {"same/a.tex", true},
        {"same.part", false},
        {"tiles_large.ztex", true},
        {"tiles_large/tiles.tex", true},
        {"changed.res", false},
        {"changed/a.tex", false},
        {"new.res", false},
        {"unlisted.png", false},
        {"fresh.png", true, now + 60'000},
        {"stale.png", false, now - 1},
        {"fresh.xml", false, now + 60'000},
        {"vodivivavoziz_symbols.png", false, now + 60'000},
        {"x_symbols.png", false, now + 60'000},
        {"logs/session.log", true},
        {"bin_logs/a", true},
        {"gui/gui.tex", true},
        {"cookie/settings", true},
    };
    for (const auto& c : cases) {
        put(c.name);
        if (c.expires != 0) expires(c.name, c.expires);
    }
    manager->updateCache(list);
    for (const auto& c : cases) EXPECT_EQ(has(c.name), c.stays) << c.name;
    EXPECT_EQ(stored->getData("machines/changed.res")->get().text(), "2");

    put("late.res");
    manager->updateCache(Value::object({{"machines/same.res", "3"}}));
    EXPECT_TRUE(has("late.res") && has("same.res")) << "only the first list of a run counts";
}

TEST_F(RtFileManagerTest, AnEntryThatCannotBeDeletedIsSkippedAndTriedAtTheNextStart) {
    manager->init("");
    for (const char* name : {"a/locked/file", "z.png"}) put(name);
    // A missing value is not taken for an empty list, which would have cleared z.png. Nor does it
    // use up the one update of a run, since the next call, with checksums, does delete.
    manager->updateCache({});
    EXPECT_TRUE(has("z.png")) << "no list, no change";

    using std::filesystem::perms;
    const files::Path locked = manager->getBaseLocation() / "a/locked";
    const Value checksums = Value::object({{"machines/a.res", "new"}});
    std::filesystem::permissions(manager->getBaseLocation(), perms::all);
    // Removing an entry needs write permission on the folder that holds it, so `file` cannot go,
    // while z.png lies directly in the open base folder.
    std::filesystem::permissions(locked, perms::owner_read | perms::owner_exec);
    constexpr uid_t NOBODY = 65534;  // root may delete anything
    const uid_t user = geteuid();
    // For anyone but root this sets the identity he already has. It is put back right after the
    // update, because the owner's rights are needed to unlock the folder below.
    ASSERT_EQ(seteuid(user == 0 ? NOBODY : user), 0);
    EXPECT_NO_THROW(manager->updateCache(checksums));
    ASSERT_EQ(seteuid(user), 0);
    EXPECT_TRUE(has("a/locked/file"));
    EXPECT_FALSE(has("z.png"));

    std::filesystem::permissions(locked, perms::owner_all);
    // Makes the manager accept a list once more, as at a new start; now the whole unlisted tree
    // `a` can go.
    manager->setCacheCleared(false);
    manager->updateCache(checksums);
    EXPECT_FALSE(has("a"));
}

TEST_F(RtFileManagerTest, DeletesNothingBesideTheCachedFiles) {
    manager->init("");
    for (const char* name : {"logs/a", "gui/gui.tex", "cookie/a", "pack/a", "pack.res", "a.png"}) put(name);
    files::write(root / "outside.png", "");
    const files::Path& base = manager->getBaseLocation();
    // Refused are a file outside, the base folder itself, protected folders and an empty path. The
    // way through x/.. ends in cookie, so looking at the first folder name alone would not be
    // enough.
    for (const files::Path& file : {root / "outside.png", base / "../../../../../outside.png", base, base / "logs/a",
                                    base / "x/../cookie/a", files::Path()}) {
        manager->removeFile(file);
    }
    // An empty name joined to the base means the base itself, and joining "/" replaces the whole
    // path by the root.
    for (const char* folder : {"..", "", "logs", "gui", "../../../..", "x/../cookie", "/"}) {
        manager->removeFolder(folder);
    }
    for (const char* name : {"logs/a", "gui/gui.tex", "cookie/a", "pack/a", "a.png"}) EXPECT_TRUE(has(name)) << name;
    EXPECT_TRUE(files::exists(root / "outside.png"));

    manager->removeFile(base / "a.png");
    manager->removeFolder("pack");
    EXPECT_FALSE(has("a.png") || has("pack") || has("pack.res"));

    put("a.png");
    manager->clear();
    EXPECT_TRUE(has("logs/a") && has("cookie/a"));
    EXPECT_FALSE(has("a.png"));
}

TEST_F(RtFileManagerTest, DownloadsComeInThePlayersLanguageOrFromWhatWasInstalled) {
    Core::systemLanguageCode = "fr_FR";
    // An installed file is used if the .md5 beside it equals the listed checksum: a.res has 1 and
    // 1 and is taken as it is, old.res has 1 against 2 and comes from the server.
    files::write(root / "installed/machines/x/a.res", "installed");
    files::write(root / "installed/machines/x/a.res.md5", "1");
    files::write(root / "installed/machines/old.res", "installed");
    files::write(root / "installed/machines/old.res.md5", "1");
    manager->init("");
    manager->updateCache(Value::object({{"machines/x/locale/fr_FR/paytable.xml", "1"},
                                        {"machines/x/locale/zh_CN/paytable.xml", "1"},
                                        {"machines/x/a.res", "1"},
                                        {"machines/old.res", "2"}}));
    // The request names no language; the list has the file under locale/fr_FR, the system
    // language, so that address is fetched instead.
    EXPECT_EQ(files::read(download("machines/x/paytable.xml")->getFile()),
              "/cdn/3.8.5/machines/x/locale/fr_FR/paytable.xml");
    EXPECT_EQ(files::read(download("machines/x/a.res")->getFile()), "installed");
    EXPECT_EQ(files::read(download("machines/old.res")->getFile()), "/cdn/3.8.5/machines/old.res");

    const auto picture = download("friend.png", 60s);
    const Value expires = Core::cookie->getGroup("cache_expiretime")->getData(files::toUrl(picture->getFile()))->get();
    EXPECT_NEAR(expires.number(), platform::Clock::epoch().count() + 60'000, 5'000);
}

TEST_F(RtFileManagerTest, ClearsTheCacheForAStartThatNeedsTheRoom) {
    manager->init("");
    put("old.res");
    manager->card = {0, 2 * ENOUGH};
    EXPECT_FALSE(manager->checkFreeSpace(1000));
    EXPECT_FALSE(manager->checkCacheEngineForFreeSpace(1000));
    EXPECT_TRUE(has("old.res"));
    EXPECT_TRUE(manager->checkCacheEngineForFreeSpace(1000, true));
    EXPECT_FALSE(has("old.res"));
}

TEST_F(RtFileManagerTest, ShortOfSpaceItDropsUnpackedTexturesAndThenTheMachinesLongestUnplayed) {
    manager->init("");
    const client::common::machines::MachinesHelpers helpers;
    machines.init();
    // The numbers are times of last use. By them `open` would be the first to go, but it is made
    // the current machine below and so is spared, which leaves `stale` as the next in line.
    for (const auto& [name, lastUse] : {std::pair("recent", 30), {"open", 10}, {"stale", 20}}) {
        Core::cookie->getData(name)->set(lastUse);
        machines.addMachine(
            create<PlayableMachineThemeData>(Value::object({{"name", name}}), helpers, *Core::cookie, settings));
        for (const std::string file : {"___.res", "___/machine/machine.tex", "___/machine/win.somesfx"}) {
            put(name + file);
        }
    }
    machines.setCurrentMachine(nullptr, machines.getPlayableMachineDataByMachineIdName("open"));
    manager->card = {.space = 0, .freed = ENOUGH};
    // Dropping textures frees nothing here; space appears when the archive of `stale` is deleted.
    // That forces the second step and ends it before `recent` is touched.
    manager->large = "stale___.res";

    EXPECT_TRUE(manager->checkCacheEngineForFreeSpace(1000, true));
    EXPECT_FALSE(has("stale___") || has("recent___/machine/machine.tex"));
    EXPECT_TRUE(has("recent___/machine/win.somesfx"));
    EXPECT_TRUE(manager->isMachineLoaded(*machines.getPlayableMachineDataByMachineIdName("recent")));

    // ENOUGH bytes are free by now, yet asking for exactly as many still fails, after `recent` has
    // been given up too. The error comes in place of touching the open machine.
    EXPECT_THROW(manager->makeFreeSpace(ENOUGH), base::Error);
    EXPECT_FALSE(has("recent___.res"));
    EXPECT_TRUE(has("open___.res") && has("open___/machine/machine.tex"));
}

}  // namespace
