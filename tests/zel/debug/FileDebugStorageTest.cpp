#include "zel/debug/FileDebugStorage.h"

#include <gtest/gtest.h>
#include <sys/resource.h>
#include <sys/wait.h>
#include <unistd.h>

#include <csignal>

#include "platform/Clock.h"
#include "rigwork/EventDispatcher.h"
#include "zel/ui/dialog/DialogEvent.h"
#include "zel/ui/dialog/DisplayDialog.h"

namespace {

using base::Value;
using zel::debug::FileDebugStorage;
using zel::ui::dialog::DialogEvent;
using zel::ui::dialog::DisplayDialog;

namespace files = platform::files;

constexpr std::int64_t NOW = 1'700'000'000'000;
constexpr std::int64_t HOUR = 60 * 60 * 1000;

struct WinDialog : DisplayDialog {};

struct FileDebugStorageTest : testing::Test {
    FileDebugStorageTest() { platform::Clock::hold(0ms, platform::Milliseconds(NOW)); }
    ~FileDebugStorageTest() override {
        platform::Clock::release();
        files::remove(folder);
    }

    std::shared_ptr<FileDebugStorage> start() {
        return base::create<FileDebugStorage>(
            folder / "logs", [this] { return serverTime; }, *bus,
            [](const DisplayDialog& dialog) { return dynamic_cast<const WinDialog*>(&dialog) != nullptr; });
    }
    void earlier(std::int64_t start, std::size_t size, const std::string& extension = ".kes") {
        files::write(folder / "logs" / (std::to_string(start) + extension), std::string(size, 'x'));
    }
    std::vector<std::string> logs() const {
        std::vector<std::string> names;
        for (const auto& file : files::list(folder / "logs")) names.push_back(file.filename());
        return names;
    }
    template <class D>
    void openDialog() {
        const auto dialog = base::create<D>();
        bus->dispatchEvent(DialogEvent(DialogEvent::POST_OPENED, *dialog));
    }

    files::Path folder = files::temporary();
    double serverTime = 0;
    std::shared_ptr<rigwork::EventDispatcher> bus = base::create<rigwork::EventDispatcher>();
};

TEST_F(FileDebugStorageTest, StartingKeepsTenMegabytesOfTheLastTwoDays) {
    earlier(NOW - 1 * HOUR, 6 << 20);
    earlier(NOW - 2 * HOUR, 5 << 20, ".log");
    earlier(NOW - 3 * HOUR, 3 << 20);
    earlier(NOW - 49 * HOUR, 1);
    const auto storage = start();
    EXPECT_EQ(logs(), (std::vector<std::string>{std::to_string(NOW - 2 * HOUR) + ".kes",
                                                std::to_string(NOW - HOUR) + ".kes", std::to_string(NOW) + ".kes"}));
    const auto list = storage->getLogList(0, 20 << 20);
    ASSERT_EQ(list.size(), 3u);
    EXPECT_TRUE(list[2].starts_with("backtrace2\nxxx")) << "a readable log was scrambled as the others are";
}

TEST_F(FileDebugStorageTest, HandsOutTheLatestLogsThatFit) {
    start()->appendText("first run\n");
    platform::Clock::step(1s);
    start()->appendText("second run\n");
    platform::Clock::step(1s);
    const auto storage = start();
    storage->appendText("this run\n");
    EXPECT_FALSE(files::read(folder / "logs" / logs().back())->find("run") != std::string::npos) << "scrambled";
    EXPECT_EQ(storage->getCurrentLog(4), "run\n");
    EXPECT_EQ(storage->getCurrentLog(), "this run\n");
    EXPECT_EQ(storage->getLogList(2),
              (std::vector<std::string>{"backtrace0\nthis run\n\n*** End of backtrace0 ***",
                                        "backtrace1\nsecond run\n\n*** End of backtrace1 ***"}));
    EXPECT_EQ(storage->getLogList().size(), 3u);
    EXPECT_EQ(storage->getLogList(6, 50).size(), 1u);
    storage->setVars(Value::object({{"maxSendLogSize", 0}}));
    EXPECT_EQ(storage->getLogList().size(), 1u);
    storage->writeBackgendLogForDebug();
    EXPECT_EQ(files::read(folder / "test" / "testoutput.kes"), storage->getLogList().front());
}

TEST_F(FileDebugStorageTest, CutsTheMiddleOutOfALogThatHasGrownTooLarge) {
    const auto storage = start();
    storage->setVars(Value::object({{"maxCurrentLogSize", 20}, {"sessionStartLogSize", 4}, {"sessionEndLogSize", 5}}));
    storage->appendText("0123456789012345678");
    serverTime = 1'700'000'000;
    openDialog<DisplayDialog>();
    storage->appendText("9end");
    EXPECT_EQ(storage->getCurrentLog(), "01234567890123456789end") << "it was not too large yet";
    openDialog<DisplayDialog>();
    serverTime += 300;
    openDialog<WinDialog>();
    EXPECT_EQ(storage->getCurrentLog().size(), 23u) << "too early, and then not in a win";
    openDialog<DisplayDialog>();
    storage->appendText("!");
    EXPECT_EQ(storage->getCurrentLog(), "0123\r\n\n***** Log was truncated *****\r\n\n89end!");
}

TEST_F(FileDebugStorageTest, TheLogOfACrashedProgramIsWhole) {
    const pid_t child = fork();
    if (child == 0) {
        start()->appendText("the last line\n");
        raise(SIGKILL);
    }
    waitpid(child, nullptr, 0);
    platform::Clock::step(1ms);
    EXPECT_EQ(start()->getLogList()[1], "backtrace1\nthe last line\n\n*** End of backtrace1 ***");
}

TEST_F(FileDebugStorageTest, AFullDiskCostsOnlyTheLinesThatFoundNoRoom) {
    const auto storage = start();
    const auto restored = std::signal(SIGXFSZ, SIG_IGN);
    rlimit before{};
    getrlimit(RLIMIT_FSIZE, &before);
    const rlimit full{6, before.rlim_max};
    setrlimit(RLIMIT_FSIZE, &full);
    storage->appendText("kept\n");
    storage->appendText("\nlost\n");
    setrlimit(RLIMIT_FSIZE, &before);
    std::signal(SIGXFSZ, restored);
    storage->appendText("room again\n");
    EXPECT_EQ(storage->getCurrentLog(), "kept\n\nroom again\n");
}

TEST_F(FileDebugStorageTest, AFolderThatCannotBeWrittenCostsOnlyTheLog) {
    files::write(folder / "logs", "a file stands where the folder should");
    const auto storage = start();
    storage->appendText("lost");
    serverTime = 1000;
    openDialog<DisplayDialog>();
    EXPECT_EQ(storage->getCurrentLog(), "");
}

}  // namespace
