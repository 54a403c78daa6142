/*
 * Throws errors into the program and checks what becomes of them: the dialog or panel shown, the
 * fate of a cached file, the history, the counters and the reports that reach the server. fail()
 * throws inside the gate, which passes the error to the program instead of to the test. The
 * outcome depends on the error's number and on whether launch() has brought the game up or start()
 * has only begun it.
 */
#include "main/common/errorhandling/ErrorManager.h"

#include <gmock/gmock.h>

#include "base/Gate.h"
#include "base/Json.h"
#include "main/app/RtAppMain.h"
#include "main/common/errorhandling/FileReport.h"
#include "main/data/UserData.h"
#include "main/managers/files/IFileManager.h"
#include "main/stats/LocalStats.h"
#include "main/ui/dialogs/error/ErrorDialog.h"
#include "server/Game.h"
#include "support/Program.h"

namespace {

using client::ui::dialogs::error::ErrorDialog;
using testing::ElementsAre;
using testing::HasSubstr;
using testing::StartsWith;

struct ErrorManagerTest : testing::Test {
    ErrorManagerTest() { program.allowError(""); }

    static void fail(int id) {
        // The line break is there to show that the history keeps an entry on one line, with a
        // caret in its place.
        base::Gate::enter([id] { throw base::Error("broken\nhere", id); });
    }
    static platform::files::Path cachedFile() {
        // A made-up pack in the place for downloaded files. Whether it still exists later tells if
        // the error has cleared them.
        const auto file = Core::fileManager->getBaseLocation() / "floral.res";
        platform::files::write(file, "pack");
        return file;
    }
    static const Value& history() { return Core::errorHistoryCookie->get(); }

    // Those whose log has arrived.
    std::vector<std::string> reports() {
        std::vector<std::string> descriptions;
        program.server.with([&](server::Game& game) {
            auto rows = game.database.query("SELECT fields FROM reports WHERE id IN (SELECT report FROM report_logs)");
            while (rows.next()) descriptions.push_back(base::json::parse(rows.text(0)).value()["dbg"].text());
        });
        // Uploads may arrive in any order, and ElementsAre needs a fixed one.
        std::ranges::sort(descriptions);
        return descriptions;
    }

    support::Program program;
};

TEST_F(ErrorManagerTest, ADamagedFileIsDroppedAndThePlayerRestarts) {
    program.launch();
    const auto file = cachedFile();
    // Keeps the object and not its amount. The next log-in creates new player data, so a different
    // object shows that it has happened even if the amount is the same.
    const auto oldBalance = Core::userData->getPlayerData().getCoins();
    fail(base::Error::FILE_MISSING);
    program.waitForDialog<ErrorDialog>();
    program.shoot("error_runtime");

    EXPECT_FALSE(platform::files::exists(file));
    EXPECT_THAT(program.texts(), testing::Contains(HasSubstr("redownloaded")));
    EXPECT_THAT(history()[0].text(), StartsWith("Runtime #3003: broken ^ here ["));
    EXPECT_TRUE(Core::runtimeErrorPause);

    program.tap("Ok");
    program.waitUntil([&] { return Core::userData && Core::userData->getPlayerData().getCoins() != oldBalance; },
                      "the next log-in");
    EXPECT_FALSE(Core::runtimeErrorPause);
    EXPECT_EQ(Core::userData->getPlayerData().getCoins()->get(), program.server.player().coins);
}

TEST_F(ErrorManagerTest, OfManyErrorsAllAreCountedFifteenKeptAndTwoUploaded) {
    program.launch();
    const auto file = cachedFile();
    // A listener that throws in its turn must neither stop the recording nor be counted as an
    // error itself.
    Core::injector->getInstance<ErrorManager>().signalUnCaughtError.add(Core::eventBus, [] { throw 1; });
    // One more than the history holds: #1 falls out, fifteen stay and the newest, #16, stands
    // first.
    for (int id = 1; id <= 16; ++id) fail(id);
    program.run(2);

    EXPECT_TRUE(platform::files::exists(file));
    EXPECT_EQ(history().size(), 15U);
    EXPECT_THAT(history()[0].text(), StartsWith("Runtime #16:"));
    EXPECT_EQ(Core::localStats->runtimeErrorCount->get().whole(), 16);
    // Sixteen errors, but all in one session, so the sessions with errors number one.
    EXPECT_EQ(Core::localStats->runtimeErrorSessionCount->get().whole(), 1);
    EXPECT_THAT(reports(), ElementsAre("Runtime error: #1", "Runtime error: #2"));
}

TEST_F(ErrorManagerTest, BeforeThereAreDialogsAPlainPanelTellsAndAReportGoesOut) {
    program.start();
    fail(ErrorManager::ERROR_LEVELUP);
    program.run(2);
    program.shoot("error_loading", support::Program::Checks::NONE);
    // The panel's automatic report comes besides the one for the error. The counter below stays at
    // 0, since the game was not yet up.
    EXPECT_THAT(reports(), ElementsAre("Auto Report on Error", "Runtime error: #10002"));
    EXPECT_EQ(Core::localStats->runtimeErrorCount->get().whole(), 0);
}

TEST_F(ErrorManagerTest, AFullDeviceAtTheStartGetsOnlyItsOwnPanel) {
    program.start();
    const auto file = cachedFile();
    fail(base::Error::DISK_FULL);
    program.run(1);
    program.shoot("error_space", support::Program::Checks::NONE);
    // A full device also costs the cached file, which frees space, but leaves no trace in the
    // history and sends no report.
    EXPECT_FALSE(platform::files::exists(file));
    EXPECT_EQ(history().size(), 0U);
    EXPECT_THAT(reports(), testing::IsEmpty());
}

TEST_F(ErrorManagerTest, AFailedGpuEndsTheProgramAndIsRemembered) {
    program.language = "fr_FR";
    program.launch();
    fail(3691);
    program.run(9);
    program.shoot("error_gpu", support::Program::Checks::NONE);
    EXPECT_EQ(Core::renderCrashCookie->get()["errorId"].whole(), 3691);

    platform::Loop::step(1100ms);
    // The program should have ended, so run() below has to return without another frame. If one
    // comes, the test fails, and exit() keeps it from running on.
    const auto anotherFrame = platform::Loop::onFrame([this] {
        ADD_FAILURE() << "the program goes on";
        program.stage->exit();
    });
    program.stage->run();
}

TEST(FileReport, TellsAFileByItsChecksumAndItsFirstBytes) {
    using client::common::errorhandling::FileReport;
    const auto file = platform::files::temporary();
    // These nine digits are the usual check input for CRC-32, with the result CBF43926, in decimal
    // 3421780262. The data is in hexadecimal, so "1" appears as 31.
    platform::files::write(file, "123456789");
    EXPECT_EQ(FileReport::describe(file),
              "Path: " + file.string() + " Crc: 3421780262 Len: 9 Data: 313233343536373839");
    platform::files::remove(file);
    EXPECT_EQ(FileReport::describe(file), "File missing: " + file.string());
}

}  // namespace
