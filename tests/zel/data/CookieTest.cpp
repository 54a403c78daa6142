#include "zel/data/CookieFileBackup.h"

#include <gtest/gtest.h>
#include <sys/resource.h>
#include <sys/wait.h>
#include <unistd.h>

#include <array>
#include <csignal>
#include <functional>

#include "base/Json.h"
#include "platform/Clock.h"
#include "platform/files/Folders.h"
#include "zel/data/CookieData.h"

namespace {

using base::Value;
using platform::files::Folders;
using platform::files::Path;
using zel::data::Cookie;
using zel::data::CookieData;
using zel::data::CookieFileBackup;
namespace files = platform::files;

struct CookieTest : testing::Test {
    CookieTest() { Folders::setStorage(files::temporary()); }
    ~CookieTest() override { files::remove(Folders::storage()); }

    Path backupFolder() const { return Folders::storage() / "cookie"; }
    Path record() const { return Folders::records() / "store.json"; }
    Path backup() const { return backupFolder() / "store.edat"; }
    Path older() const { return backupFolder() / "store.dat"; }

    // What the next run of the application finds.
    std::string nextRun() const { return CookieFileBackup("store", backupFolder()).getAll(); }
};

TEST_F(CookieTest, WritesAFramesChangesTogetherAndReadsThemBackUnchanged) {
    const char* tree =
        R"({"account":{"id":9007199254740993,"name":"Zoë \"Q\""},"list":[1,2.5,true,null,{"deep":[]}],"music":false})";
    {
        Cookie cookie("store");
        const Value values = *base::json::parse(tree);
        for (const auto& [name, value] : values.members()) cookie.getData(name)->set(value);
        EXPECT_FALSE(files::exists(record()));
        cookie.update();
        EXPECT_TRUE(files::exists(record()));
        files::remove(record());
        cookie.update();
        EXPECT_FALSE(files::exists(record())) << "nothing changed, nothing to write";
        cookie.getData("music")->set(false);
        cookie.update();
    }
    EXPECT_EQ(Cookie("store").getAll(), tree);
}

TEST_F(CookieTest, HandlesReadTheStoreAndCountNullAsAbsent) {
    Cookie cookie("store");
    const auto group = cookie.getGroup("group");
    EXPECT_TRUE(group->isEmpty());
    const auto value = group->getData("value");
    const auto other = cookie.getGroup("group")->getData("value");
    std::vector<std::string> heard;
    const auto listener = base::create<base::Object>();
    value->signalChanged.add(listener.get(), [&](CookieData& d) { heard.push_back("value " + d.get().toText()); });
    other->signalChanged.add(listener.get(), [&] { heard.push_back("other"); });

    value->set(nullptr);
    EXPECT_FALSE(other->exists());
    EXPECT_EQ(other->getOrDefault(7), Value(7));
    value->setDefault(1);
    value->setDefault(2);
    value->increment();
    EXPECT_EQ(other->get(), Value(2));
    EXPECT_EQ(heard, (std::vector<std::string>{"value null", "value 1", "value 2"}));

    group->clear();
    EXPECT_FALSE(value->exists());
    cookie.clear();
    const auto root = cookie.getData("root");
    group->getData("lost")->set(1);
    root->set(1);
    EXPECT_EQ(cookie.getAll(), R"({"root":1})") << "a group from before the clearing is no longer in the store";
}

TEST_F(CookieTest, ValuesWithoutAutoFlushWaitForAnotherChange) {
    Cookie cookie("store");
    cookie.getData("counter", false)->set(1);
    cookie.update();
    EXPECT_EQ(Cookie("store").getAll(), "{}");
    cookie.getGroup("stats")->flush();
    cookie.update();
    EXPECT_EQ(Cookie("store").getAll(), R"({"counter":1,"stats":{}})");
}

TEST_F(CookieTest, RestoresALostOrDamagedRecordFromTheBackup) {
    {
        CookieFileBackup cookie("store", backupFolder());
        EXPECT_FALSE(CookieFileBackup::getCookieFile("store", backupFolder()));
        cookie.getData("coins")->set(5);
        cookie.update();
    }
    EXPECT_EQ(CookieFileBackup::getCookieFile("store", backupFolder()), backup());
    EXPECT_EQ(files::read(backup())->find("coins"), std::string::npos);
    for (const char* damage : {"", "{\"coins\":", "[]"}) {
        files::write(record(), damage);
        EXPECT_EQ(nextRun(), R"({"coins":5})") << damage;
        EXPECT_EQ(files::read(record()), R"({"coins":5})") << "the record holds the tree again";
    }
    files::write(backup(), "damaged");
    EXPECT_EQ(nextRun(), R"({"coins":5})") << "the backup is read only for an empty record";

    CookieFileBackup("store", backupFolder()).clear();
    EXPECT_EQ(nextRun(), "{}");
}

TEST_F(CookieTest, TheOlderFileGoesOnlyOnceItsTreeIsSafe) {
    files::write(older(), R"({"old":1})");
    EXPECT_EQ(CookieFileBackup::getCookieFile("store", backupFolder()), older());
    // Something stands where the backup belongs, as on a disk that can't be written.
    files::makeFolder(backup() / "in the way");
    EXPECT_EQ(nextRun(), R"({"old":1})");
    EXPECT_TRUE(files::exists(older()));

    files::remove(backup());
    files::remove(record());
    EXPECT_EQ(nextRun(), R"({"old":1})");
    EXPECT_FALSE(files::exists(older()));
    EXPECT_TRUE(files::exists(backup()));

    files::write(older(), R"({"older":2})");
    files::remove(record());
    EXPECT_EQ(nextRun(), R"({"old":1})") << "the backup comes first";
    EXPECT_FALSE(files::exists(older()));
}

TEST_F(CookieTest, AStoreThatCannotBeWrittenKeepsWorkingInMemory) {
    files::makeFolder(record() / "in the way");
    Cookie cookie("store");
    cookie.getData("value")->set(1);
    cookie.update();
    EXPECT_EQ(cookie.getData("value")->get(), Value(1));
    EXPECT_TRUE(files::isFolder(record()));
}

TEST_F(CookieTest, AWriteThatFailedIsTriedAgainWithoutAChange) {
    platform::Clock::hold();
    CookieFileBackup cookie("store", backupFolder());
    files::makeFolder(record() / "in the way");
    cookie.getData("ssig")->set("key");
    cookie.commit();
    files::remove(record());
    platform::Clock::step(1s);
    cookie.update();
    EXPECT_EQ(files::read(record()), R"({"ssig":"key"})");
    platform::Clock::release();
}

TEST_F(CookieTest, WhatCannotBeReadIsSetAside) {
    for (const char* suffix : {".damaged", ".damaged2"}) {
        for (const Path& file : {record(), backup(), older()}) files::write(file, std::string("{ssig") + suffix);
        CookieFileBackup cookie("store", backupFolder());
        cookie.getData("ssig")->set("new");
        cookie.update();
        for (const Path& file : {record(), backup(), older()}) {
            EXPECT_EQ(files::read(file.string() + suffix), std::string("{ssig") + suffix) << file;
        }
    }
}

// Lets another process work with the store, which tells once it is at it, and kills it so much later.
void killAtWork(const std::function<void(const std::function<void()>& tell)>& work, int microseconds) {
    std::array<int, 2> ends{};
    ASSERT_EQ(pipe(ends.data()), 0);
    const pid_t process = fork();
    if (process == 0) {
        work([&] { EXPECT_EQ(write(ends[1], "!", 1), 1); });
        _exit(0);
    }
    close(ends[1]);
    char told = 0;
    EXPECT_EQ(read(ends[0], &told, 1), 1);
    usleep(static_cast<useconds_t>(microseconds));
    kill(process, SIGKILL);
    waitpid(process, nullptr, 0);
    close(ends[0]);
}

TEST_F(CookieTest, AKillAtAnyMomentLeavesAWholeTree) {
    std::int64_t last = 0;
    for (int round = 0; round < 40; ++round) {
        killAtWork(
            [&](const auto& tell) {
                CookieFileBackup cookie("store", backupFolder());
                for (std::int64_t i = last + 1;; ++i) {
                    cookie.getData("first")->set(i);
                    cookie.getData("filler")->set(std::string(200'000, 'x'));
                    cookie.getData("last")->set(i);
                    cookie.update();
                    if (i == last + 1) tell();
                }
            },
            round * 137);
        if (round % 2 == 0) files::remove(record());  // the backup alone must do
        const Value tree = base::json::parse(nextRun()).value();
        EXPECT_EQ(tree["first"].whole(), tree["last"].whole());
        EXPECT_GT(tree["last"].whole(), last) << "what was written stays written";
        last = tree["last"].whole();
    }
    EXPECT_LE(files::listAll(Folders::storage()).size(), 4u) << "no heap of drafts";
}

TEST_F(CookieTest, AFullDiskLeavesTheOldTree) {
    {
        CookieFileBackup cookie("store", backupFolder());
        cookie.getData("coins")->set(5);
        cookie.update();
    }
    killAtWork(
        [&](const auto& tell) {
            signal(SIGXFSZ, SIG_IGN);
            const rlimit full{1000, 1000};  // no file grows beyond
            setrlimit(RLIMIT_FSIZE, &full);
            CookieFileBackup cookie("store", backupFolder());
            cookie.getData("filler")->set(std::string(200'000, 'x'));
            cookie.update();
            tell();
            pause();
        },
        0);
    EXPECT_EQ(nextRun(), R"({"coins":5})");
    files::remove(record());
    EXPECT_EQ(nextRun(), R"({"coins":5})");
    EXPECT_EQ(files::listAll(Folders::storage()).size(), 2u);
}

}  // namespace
