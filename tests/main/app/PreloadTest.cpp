/*
 * Follows the program from its start to the lobby and checks what may hold it up or be shown on
 * the way: updates, time-outs, an unfinished bonus game, news, crash messages, reports and
 * adverts. Most tests configure the server first, start or restart the program, and then look at
 * isPreloaded, at a stored cookie or at the adverts noted by the fixture.
 */
#include <gtest/gtest.h>

#include "main/ads/ShowAdEvent.h"
#include "main/app/RtAppMain.h"
#include "main/app/events/AppEvent.h"
#include "main/app/settings/LocalSettings.h"
#include "main/data/UserData.h"
#include "main/net/ServerManager.h"
#include "main/ui/dialogs/error/ErrorDialog.h"
#include "server/Game.h"
#include "support/Program.h"

namespace {

using client::ads::ShowAdEvent;
using client::app::events::AppEvent;

struct PreloadTest : testing::Test {
    void noteAdverts() {
        // Needs a program that has been started, since the listener goes to its event bus. Adverts
        // shown before this call are not in the list.
        Core::eventBus->add(ShowAdEvent::SHOW, program.main.get(),
                            [this](const ShowAdEvent& event) { adverts.push_back(event.placement); });
    }

    support::Program program;
    std::vector<std::string> adverts;
};

TEST(VersionTest, VersionsCompareAsNumbersPartByPart) {
    // Parts are compared as numbers: 3.10.0 is above 3.9.9 because 10 > 9, which a comparison of
    // texts would get wrong. Equal versions are not greater, "4b" still counts as more than 3, and
    // an empty version is never greater here.
    const struct {
        const char* a;
        const char* b;
        bool isGreater;
    } cases[] = {{"3.8.6", "3.8.5", true},    {"3.8.5", "3.8.5", false}, {"3.10.0", "3.9.9", true},
                 {"2.99.99", "3.0.0", false}, {"3.8", "3.8.5", false},   {"3.8.5", "3.8", false},
                 {"4b.0.0", "3.8.5", true},   {"", "3.8.5", false}};
    for (const auto& c : cases) EXPECT_EQ(AppMain::isVersionGreater(c.a, c.b), c.isGreater) << c.a << " " << c.b;
}

TEST_F(PreloadTest, AnUpdateMayBePutOffUnlessItIsRequired) {
    program.server.configure("latestVersion", R"("9.0.0")");
    program.start();
    program.waitFor("Update Available");
    program.run(3);
    // While the offer is open the start stands still, so even after three seconds this manager has
    // not been created.
    EXPECT_EQ(Core::gameRequestManager, nullptr);
    program.tap("Later");
    program.waitUntilLoaded();

    program.server.configure("minVersion", R"("9.0.0")");
    Core::app->restart();
    program.waitFor("Update Required");
    // The back key must not get round a required update; the program stays short of being
    // preloaded.
    program.back();
    program.run(3);
    EXPECT_FALSE(Core::app->isPreloaded());
}

TEST_F(PreloadTest, OnlySensibleTimeOutsAreKept) {
    program.server.configure("bootvarstimeout", R"("25")");
    program.launch();
    // First 25 is stored, then zero, a negative number, a text, null and a huge number are offered
    // in turn. None may replace it.
    for (const char* nonsense : {"0", "-3", R"("soon")", "null", "1e99"}) {
        program.server.configure("bootvarstimeout", nonsense);
        Core::app->restart();
        program.waitUntilLoaded();
        EXPECT_EQ(Core::fvTimeoutCookie->get().number(), 25) << nonsense;
    }
}

TEST_F(PreloadTest, AnUnfinishedBonusGameIsWaitedForOnlyByItsOwnLogIn) {
    // The server's callback holds its own share of the flag, so the flag lives as long as the
    // callback does. Being atomic, it may be read on another thread than the one that changes it.
    auto isPending = std::make_shared<std::atomic<bool>>(true);
    program.server.with([isPending](server::Game& game) {
        game.userData.add(
            [isPending](server::Game&, server::Player&, Value& record) { record.set("pbg", *isPending ? 1 : 0); });
    });
    // Stays in force for the rest of the test. The second log-in loads nevertheless, because its
    // record no longer reports a pending game.
    program.server.faults().add(
        {.kind = server::Fault::Kind::LOSE, .name = "bonusGameCompensationAmount", .count = -1});
    program.start();
    program.run(8);
    // Eight seconds on, the start still waits for the bonus game that its log-in has reported.
    EXPECT_FALSE(Core::app->isPreloaded());
    *isPending = false;
    Core::app->restart();
    program.waitUntilLoaded();
}

TEST_F(PreloadTest, TheStartGoesOnPastNewsWhosePictureIsMissing) {
    program.server.configure("whats_new_img_url", '"' + program.server.contentPath() + "nothing.png\"");
    program.allowError("");
    program.start();
    noteAdverts();
    program.waitUntil([&] { return !adverts.empty(); }, "the end of the start");
    // Leaves time for surplus adverts to appear, so that the list is compared when it is complete.
    program.run(2);
    EXPECT_EQ(adverts, (std::vector<std::string>{"announcement", "game_load"}));
}

TEST_F(PreloadTest, ACrashIsMentionedOnce) {
    program.language = "fr_FR";
    program.launch();
    // Set while the program runs, so that the next start finds it. Once the message is confirmed,
    // the cookie must be gone, or the crash would be mentioned again.
    Core::renderCrashCookie->set(Value::object({{"errorId", 3672}}));
    program.start();
    program.waitForDialog<client::ui::dialogs::error::ErrorDialog>();
    program.shoot("shell-crash-recovery");
    program.tap("Ok");
    program.waitForNoDialog();
    EXPECT_FALSE(Core::renderCrashCookie->exists());
}

TEST_F(PreloadTest, ReportsThatAreDueGoOutOneAStart) {
    program.launch();
    program.comeBack();  // now there is an earlier log
    std::vector<std::string> reports;
    Core::server->signalRequestComplete.add(program.main.get(), [&](const ServerRequest& request) {
        if (request.postVariables().has("dbg")) reports.push_back(request.postVariables()["dbg"].text());
    });
    // Makes a second report due along with the one that the server asks for, so the first restart
    // has to choose between them.
    client::app::settings::LocalSettings::autoLogCookie->set("1");
    for (const char* sendlog : {"1", "", ""}) {
        // The crash is noted only when two reports have gone out, that is before the third
        // restart. The three starts thus give one report each: the server's, the cookie's, then
        // the crash's.
        if (reports.size() == 2) Core::hardCrashCookie->set(true);
        program.server.configure("sendlog", sendlog);
        Core::app->restart();
        program.waitUntilLoaded();
        program.run(1);
    }
    EXPECT_EQ(reports,
              (std::vector<std::string>{"Trigger Boot Vars", "Auto Report from cookie on App Start", "Hard crash"}));
}

TEST_F(PreloadTest, BackInTheLobbyADailyRewardComesBeforeAnAdvert) {
    program.launch();
    // Lets the adverts of the start pass before noting begins, so the list is empty when the loop
    // starts.
    program.run(1);
    noteAdverts();
    for (const bool isReady : {true, false}) {
        program.server.addMessage("returnToLobby", [isReady](server::Player&, const Value&) {
            return Value::object({{"dailyReward", Value::object({{"ready", isReady}, {"coins", 500}})}});
        });
        Core::eventBus->dispatchEvent(AppEvent(AppEvent::APP_BACK_TO_LOBBY));
        program.run(1);
        EXPECT_EQ(Core::userData->getPlayerData().isDailyRewardReady(), isReady);
        // In the first round the reward is ready and no advert may show. In the second it is not,
        // and one advert follows.
        EXPECT_EQ(adverts.size(), isReady ? 0u : 1u);
    }
}

TEST_F(PreloadTest, StaffSeeTheVersionUntilTheyTapIt) {
    program.server.setStaff(true);
    program.launch();
    Core::app->restart();
    program.waitUntilLoaded();
    program.shoot("shell-version", support::Program::Checks::NONE);
    program.tap("3.8.5 #*");
    // The tap must be remembered beyond the session, so the label is looked for after another
    // restart.
    Core::app->restart();
    program.waitUntilLoaded();
    EXPECT_FALSE(program.shows("3.8.5 #*"));
}

TEST_F(PreloadTest, TheAddressOfTheHelpPagesHoldsNoSecret) {
    program.launch();
    const std::string address = Core::getFaqURL();
    EXPECT_NE(address.find("fb_sig_user=" + Core::uid), std::string::npos);
    // The address names the player by uid, but the key from the configuration must not occur
    // anywhere in it.
    EXPECT_EQ(address.find(Core::bootVars["ssig"].text()), std::string::npos);
}

}  // namespace
