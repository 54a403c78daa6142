/*
 * Starts the program with different screens, clocks, files and languages and checks what the start
 * makes of them. The fixture holds just a Program; the tests call start() themselves, after they
 * have set the scene that the start is to find. Those that need the running game wait until
 * Core::app exists, and those that start several times call end() in between. The last test needs
 * no program and reads a configuration file directly.
 */
#include <gtest/gtest.h>

#include "main/Core.h"
#include "main/app/settings/AdminConfiguration.h"
#include "main/app/settings/LocalSettings.h"
#include "rigwork/Injector.h"
#include "support/Program.h"
#include "zel/data/CookieData.h"
#include "zel/debug/DebugRegister.h"
#include "zel/debug/Debugger.h"
#include "zel/gpustage/texture/TextureManager.h"
#include "zel/helper/FileHelper.h"
#include "zel/locale/XMLLocalString.h"
#include "zel/tick/TickProvider.h"

namespace {

using client::Core;
using client::app::settings::LocalSettings;
namespace files = platform::files;

struct StartTest : testing::Test {
    support::Program program;
};

TEST_F(StartTest, LaysTheScreenOutInDesignUnits) {
    // The expected values follow from a design of at least 800 by 450: the scale is the smaller of
    // width / 800 and height / 450. For 2340x1080 that is min(2.925, 2.4) = 2.4, and the width
    // becomes 2340 / 2.4 = 975. For 2048x1536 the width decides with 2.56, and the height becomes
    // 1536 / 2.56 = 600.
    struct {
        int width, height;
        double scale, designWidth, designHeight;
    } const screens[] = {{1920, 1080, 2.4, 800, 450}, {2340, 1080, 2.4, 975, 450}, {2048, 1536, 2.56, 800, 600}};
    for (const auto& screen : screens) {
        program.start(screen.width, screen.height);
        EXPECT_DOUBLE_EQ(Core::dpiScale, screen.scale);
        EXPECT_DOUBLE_EQ(Core::screenWidth, screen.designWidth);
        EXPECT_DOUBLE_EQ(Core::screenHeight, screen.designHeight);
        program.end();
    }
}

TEST_F(StartTest, TheGameGoesOnInEvenStepsWhateverTheFramesDo) {
    program.start();
    ASSERT_TRUE(program.runUntil([] { return Core::app != nullptr; }));
    program.run(0.1);
    int steps = 0;
    Core::injector->getInstance<zel::tick::TickProvider>().tickSignal.add(program.main.get(), [&] { ++steps; });
    // Moves the clock by the given time and then runs exactly one frame, so the answer is the
    // number of steps that this single frame makes up for.
    const auto stepsAfter = [&](Milliseconds time) {
        steps = 0;
        platform::Clock::step(time);
        program.main->frameH();
        return steps;
    };
    stepsAfter(5ms);  // away from the edge between two steps
    EXPECT_EQ(stepsAfter(40ms), 2);
    EXPECT_EQ(stepsAfter(10.1ms), 1);  // with what was left over
    // At the pace seen above five seconds would hold far more than six steps, so what one frame
    // makes up for is capped.
    EXPECT_EQ(stepsAfter(5s), 6);      // after a hold-up it does not race

    // At speed 0 time passes without steps. It has to be 1 again before the spinner is tested, or
    // the steps would be missing there for the wrong reason.
    zel::debug::Debugger::instance().getRegister("main_speed")->set(0);
    EXPECT_EQ(stepsAfter(90ms), 0);
    zel::debug::Debugger::instance().getRegister("main_speed")->set(1);

    program.main->showSpinner();
    EXPECT_EQ(stepsAfter(50ms), 0);  // the spinner is drawn first
    EXPECT_GT(stepsAfter(50ms), 0);
}

TEST_F(StartTest, AResizeInsideAStepStartsNoFurtherSteps) {
    program.start();
    ASSERT_TRUE(program.runUntil([] { return Core::app != nullptr; }));
    program.run(0.1);
    bool isInStep = false;
    int steps = 0;
    Core::injector->getInstance<zel::tick::TickProvider>().tickSignal.add(program.main.get(), [&] {
        // exchange() raises the flag and gives its old value, which is true only if a step begins
        // while another is still running. The resize in the first step is what could cause that.
        EXPECT_FALSE(std::exchange(isInStep, true));
        if (++steps == 1) program.stage->resize(1024, 768);
        isInStep = false;
    });
    // Long enough for more than one step in this frame, so further steps are still due when the
    // first one resizes the stage.
    platform::Clock::step(60ms);
    program.main->frameH();
    EXPECT_GT(steps, 1);
    program.end();
}

TEST_F(StartTest, ADamagedCopyOfTheInstallIdIsWrittenAnew) {
    const files::Path copy = files::Folders::storage() / "installId.ch";
    std::string known;
    for (const char* damaged : {"?", "", "\xFF"}) {
        files::write(copy, damaged);
        program.start();
        EXPECT_EQ(zel::helper::FileHelper::readString(copy), Core::installId);
        EXPECT_EQ(Core::installId.size(), 32u);
        // known is empty only in the first round. Later rounds must find the same id although its
        // copy was damaged, so the id has to come from another place than this copy.
        EXPECT_TRUE(known.empty() || known == Core::installId);
        known = Core::installId;
        program.stage->sendActive(false);
        program.end();
    }
}

TEST_F(StartTest, AnotherIdOfTheStaffLeavesTheDevicesOwnInItsFile) {
    const files::Path home = files::temporary();  // the user's own documents would be seen by other tests, too
    // Set before documents() is asked, so that the configuration lands in the temporary home.
    setenv("HOME", home.c_str(), 1);
    const files::Path configuration = files::Folders::documents() / "velvetqueensapp.conf";
    const std::string other(32, '0');
    // Each call is a whole run with its own configuration: write the lines, start, note the id,
    // end.
    const auto idWith = [&](const std::string& lines) {
        files::write(configuration, lines);
        program.start();
        const std::string id = Core::installId;
        program.stage->sendActive(false);
        program.end();
        return id;
    };
    // The order of the three runs matters. The first finds the device's own id, the second is
    // given another, and the third, without install_id, must find the first again. Had the second
    // run stored the other id as the device's own, the third would show it.
    const std::string own = idWith("");
    EXPECT_EQ(idWith("uid=1\ninstall_id=" + other), other);
    EXPECT_EQ(idWith("uid=1"), own);
    files::remove(home);
}

TEST_F(StartTest, TextsAreDrawnForTheSizeThatAWindowHas) {
    program.start(640, 360);
    ASSERT_TRUE(program.runUntil([] { return Core::app != nullptr; }));
    program.run(0.1);
    program.stage->resize(1920, 1080);
    program.run(0.1);
    // A new group takes the scale of the new size at once, 1920 / 800 = 2.4. The persistent group
    // keeps 640 / 800 = 0.8, for which its contents were made, and takes the new scale only when
    // clear() has emptied it.
    EXPECT_DOUBLE_EQ(Core::textureManager->createTextureGroup()->scale(), 2.4);
    EXPECT_DOUBLE_EQ(Core::persistanttextureGroup->scale(), 0.8) << "what it holds stays as it is";
    Core::persistanttextureGroup->clear();  // as a restart does
    EXPECT_DOUBLE_EQ(Core::persistanttextureGroup->scale(), 2.4);
}

TEST_F(StartTest, AKilledContextIsReportedAndMadeAnew) {
    program.start();
    ASSERT_TRUE(program.runUntil([] { return Core::app != nullptr; }));
    program.run(1);
    Core::textureManager->killContext(3691);
    EXPECT_EQ(Core::errorLogCount, 1);
    // The kill is logged at once. The second log is due between 79 and 81 seconds later, which the
    // checks on both sides of that span pin down.
    program.run(79);
    EXPECT_EQ(Core::errorLogCount, 1);
    program.run(2);
    EXPECT_EQ(Core::errorLogCount, 2) << "with a log that tells how it went on";
    program.shoot("start-new-context");
}

TEST_F(StartTest, ComesBackFromTheBackgroundWithNothingLost) {
    program.start();
    ASSERT_TRUE(program.runUntil([] { return Core::app != nullptr; }));
    LocalSettings::musicCookie->set(false);
    program.stage->sendActive(false);
    // Read while the program is still there in the background, so the setting must be in the file
    // by then and not only after end().
    const files::Path record = files::list(files::Folders::records()).front();
    EXPECT_NE(files::read(record)->find("\"music\":false"), std::string::npos) << *files::read(record);

    const std::string installId = Core::installId;
    EXPECT_EQ(installId.size(), 32u);
    program.stage->sendActive(true);
    program.stage->loseContext();
    program.run(0.5);
    program.shoot("start-restored");
    program.end();

    // The settings are gone, with their copy; the device is still known.
    files::remove(files::Folders::records());
    files::remove(files::Folders::storage() / "velvetqueensapp");
    program.start();
    // The id outlives the removal of both places, while the music is on again, which shows that
    // the stored false is really gone.
    EXPECT_EQ(Core::installId, installId);
    EXPECT_EQ(LocalSettings::musicCookie->get(), true);
}

TEST_F(StartTest, SpeaksTheFirstOfThePlayersLanguagesThatItKnows) {
    // The columns are LANG, LANGUAGE and the expected code. German is passed over for fr_FR, the
    // first known one in the further list; a bare "fr" is not taken for fr_FR and ends at en_US; a
    // known LANG goes before the French in LANGUAGE.
    const char* const cases[][3] = {
        {"de_DE.UTF-8", "fr_FR:en_US", "fr_FR"}, {"fr", "", "en_US"}, {"en_US", "fr_FR", "en_US"}};
    for (const auto& [system, further, spoken] : cases) {
        setenv("LANG", system, 1);
        setenv("LANGUAGE", further, 1);
        program.start();
        EXPECT_EQ(Core::systemLanguageCode, spoken);
        // The code alone would not prove that the matching texts are loaded, so a text that
        // differs between the two languages is read as well.
        EXPECT_EQ(Core::localString->load("d"), Core::systemLanguageCode == "fr_FR" ? "j" : "d");  // of days
        program.end();
    }
    // The environment belongs to the process and would choose the language of later starts, too.
    unsetenv("LANG");
    unsetenv("LANGUAGE");
}

TEST(AdminConfigurationTest, TakesEveryLineThatHasAKey) {
    const files::Path file = files::temporary();
    EXPECT_EQ(client::app::settings::readAdminConfiguration(file).size(), 0u);
    // A line is split at its first equals sign, so "?a=b" stays whole, and the carriage return is
    // dropped. "=nothing" has no key and is skipped like the empty line, the second appId replaces
    // the first, and "alone" becomes its own value. That leaves three entries.
    files::write(file, "serverPath=http://host/slots/?a=b\r\n=nothing\n\nappId=1\nappId=2\nalone");
    const base::Value read = client::app::settings::readAdminConfiguration(file);
    EXPECT_EQ(read.size(), 3u);
    EXPECT_EQ(read["serverPath"].text(), "http://host/slots/?a=b");
    EXPECT_EQ(read["appId"].text(), "2");
    EXPECT_EQ(read["alone"].text(), "alone");
    files::remove(file);
}

}  // namespace
