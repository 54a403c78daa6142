/*
 * Restarts a running game at different moments and checks that the next log-in starts from a clean
 * slate. The fixture launches the program and counts two bus events, SOFT_RESET for restarts and
 * PreloadInitEvent::POST for finished log-ins. The tests bring a restart about by a direct call,
 * an error dialog or a long absence, let the game load again, and compare layers, textures,
 * dialogs and counters with what they were before. The last test ends the program instead and
 * looks at the statics that remain.
 */
#include <gtest/gtest.h>

#include "main/Dialog.h"
#include "main/app/RtAppMain.h"
#include "main/app/events/AppEvent.h"
#include "main/app/events/PreloadInitEvent.h"
#include "main/data/UserData.h"
#include "main/net/GameRequestManager.h"
#include "main/net/ServerManager.h"
#include "main/shop/models/ShopModel.h"
#include "main/ui/dialogs/CHDialogEngine.h"
#include "main/ui/dialogs/error/ErrorDialogProperties.h"
#include "support/MachineVisit.h"
#include "zel/gpustage/texture/TextureManager.h"

namespace {

using client::app::events::AppEvent;
using client::app::events::PreloadInitEvent;

struct RestartTest : testing::Test {
    RestartTest() {
        program.launch();
        // Added after launch(), so the log-in that launch() has made is not counted: ten restarts
        // give exactly ten in logIns.
        Core::eventBus->add(AppEvent::SOFT_RESET, program.main.get(), [this] { ++restarts; });
        Core::eventBus->add(PreloadInitEvent::POST, program.main.get(), [this] { ++logIns; });
    }

    static int layerCount() { return Core::app->getUI()->getContainer()->getChildCount(); }

    support::MachineVisit program;
    int restarts = 0;
    int logIns = 0;
};

TEST_F(RestartTest, TenRestartsLeaveOneOfEachLayer) {
    const int layers = layerCount();
    const std::string uid = Core::uid;
    // The first argument takes turns, false for odd i and true for even i. The coins change on the
    // server before each restart, so reading 3000 in round three proves that the player data came
    // with the new log-in.
    for (int i = 1; i <= 10; ++i) {
        program.server.changePlayer([i](server::Player& player) { player.coins = 1000 * i; });
        Core::app->restart(i % 2 == 0);
        program.waitUntilLoaded();
        EXPECT_EQ(Core::userData->getPlayerData().getCoins()->get(), 1000 * i);
    }
    EXPECT_EQ(logIns, 10);
    EXPECT_EQ(layerCount(), layers);
    EXPECT_EQ(Core::uid, uid);
    EXPECT_TRUE(Core::dialogEngine->isEmpty());
    program.shoot("shell-after-ten-restarts");
}

TEST_F(RestartTest, ARestartInTheMiddleOfATurnLeavesNothingOfTheMachine) {
    const auto textures = [](const char* list) { return Core::textureManager->getDebugInfo()[list].size(); };
    const int layers = layerCount();
    const std::size_t groups = textures("textureGroupInfoList");
    // Each pair is a forced spin and the seconds it may run, so the restart falls 0, 5 and 12
    // seconds into a turn.
    const std::pair<const char*, double> moments[] = {
        {program.LOSS, 0}, {R"({"mbw": 1, "fiar": 1, "fsw": 0})", 5}, {program.FREE_SPINS, 12}};
    for (const auto& [forced, seconds] : moments) {
        program.enter();
        program.spin(forced);
        program.run(seconds);
        Core::app->restart();
        program.waitUntilLoaded();
        program.run(1);
        program.expectBalancedBooks();
        EXPECT_TRUE(program.canTap("Tile_floral"));
        EXPECT_EQ(layerCount(), layers);
        // Fewer groups than at the beginning are fine, more would be a leak. Of leaked base
        // textures there may be none at all.
        EXPECT_LE(textures("textureGroupInfoList"), groups);
        EXPECT_EQ(textures("leakedBaseTextureList"), 0u);
    }
}

TEST_F(RestartTest, ARestartAtAnyMomentOfTheStartEndsThatStart) {
    const int layers = layerCount();
    // frames is how long a start may live before the next restart cuts it off: 0, 1, 2 and so on
    // up to 12, then 15, 18, 21, until one start gets as far as its log-in.
    for (int frames = 0; logIns == 0; frames += frames < 12 ? 1 : 3) {
        Core::app->restart();
        // Stops in the very frame that logs in, so that the restart below follows directly.
        for (int i = 0; i < frames && logIns == 0; ++i) program.frame();
    }
    Core::app->restart();  // between the lobby and its first picture
    program.waitUntilLoaded();
    program.run(3);
    // One from the loop and one from the last restart. A start that was cut off but still went on
    // would raise this number.
    EXPECT_EQ(logIns, 2);
    EXPECT_EQ(layerCount(), layers);
    EXPECT_TRUE(Core::dialogEngine->isEmpty());
}

TEST_F(RestartTest, ABurstOfErrorsGivesOneDialogAndOneRestart) {
    Core::fatalError(ErrorDialogProperties("First"));
    Core::fatalError(ErrorDialogProperties("Second"));
    bool isAnswered = false;
    // Sent when the errors have already been raised, so its answer must not reach the caller,
    // neither before the restart nor after it.
    Core::gameRequestManager->send("uData").then(program.main.get(), [&] { isAnswered = true; });
    program.waitFor("First");
    program.tap("Continue");
    program.waitUntil([&] { return logIns == 1; }, "the next log-in");
    program.run(1);
    EXPECT_EQ(restarts, 1);
    EXPECT_FALSE(isAnswered);
    EXPECT_TRUE(Core::dialogEngine->isEmpty());
}

TEST_F(RestartTest, ADialogThatAnotherRestartEndedDoesNotBlockTheNext) {
    Core::showRestart(ErrorDialogProperties("First"));
    // Neither this flag nor the unanswered first dialog may keep the second dialog from being
    // shown after the restart.
    Core::runtimeErrorPause = true;
    Core::app->restart();
    program.waitUntilLoaded();
    Core::showRestart(ErrorDialogProperties("Second"));
    program.waitFor("Second");
}

TEST_F(RestartTest, WhatOneLogInHasAskedCannotEndTheNext) {
    // The restart follows at once, so a failure of this request belongs to the log-in before. The
    // second of running time below lets a late one show itself, and restarts would then be 2.
    Core::server->executeRequest(create<ServerRequest>("remote/no-such-page.php"));
    Core::app->restart();
    program.waitUntilLoaded();
    program.run(1);
    EXPECT_EQ(restarts, 1);
    EXPECT_TRUE(Core::dialogEngine->isEmpty());
}

TEST_F(RestartTest, TheCallerMayKeepTheLogInForHimself) {
    int done = 0;
    Core::app->onRestartDone = [&] { ++done; };
    // With the second argument true, onRestartDone has been called by the time restart() returns,
    // and no log-in follows by itself: userData is still null after five seconds, until
    // postAppleLogin() sets it going.
    Core::app->restart(false, true);
    EXPECT_EQ(done, 1);
    program.run(5);
    EXPECT_EQ(Core::userData, nullptr);
    Core::app->postAppleLogin();
    program.waitUntilLoaded();
}

TEST_F(RestartTest, MoreThanAnHourAwayRestarts) {
    const auto stayAway = [&](Milliseconds time) {
        program.stage->sendActive(false);
        platform::Loop::step(time);
        program.stage->sendActive(true);
    };
    // The prize shop would ask for new prizes again and again: the server's clock stands still.
    Core::injector->getInstance<ShopModel>().lastTimeStickersUpdatedMs = Core::getTimeMS() + 10h;
    // One millisecond under the hour must not restart, one over it must. The two hours in between
    // pass while the stage is active, so the bare activation signal after them has no absence to
    // measure.
    stayAway(1h - 1ms);
    EXPECT_EQ(restarts, 0);
    platform::Loop::step(2h);
    program.stage->signalActivate.dispatch();  // some systems say so without ever having left
    EXPECT_EQ(restarts, 0);
    stayAway(1h + 1ms);
    EXPECT_EQ(restarts, 1);
    program.waitUntilLoaded();
}

TEST_F(RestartTest, NothingOfARunIsLeftWhenItHasEnded) {
    program.end();
    // These are statics, so a value left behind would be seen by the next start in the same
    // process. The time cannot be asked for either: getTimeMS() throws when no run is there to
    // answer.
    EXPECT_EQ(Core::injector, nullptr);
    EXPECT_EQ(Core::userData, nullptr);
    EXPECT_EQ(Core::localCookie, nullptr);
    EXPECT_EQ(Core::uid, "");
    EXPECT_EQ(Core::dpiScale, 1);
    EXPECT_EQ(Gui::guiTextureGroup, nullptr);
    EXPECT_THROW(Core::getTimeMS(), base::Error);
}

}  // namespace
