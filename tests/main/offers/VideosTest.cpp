// Videos that bring coins, as a player watches them, closes them early, or is cut off from them.
#include "main/app/RtAppMain.h"
#include "main/chests/views/ChestOpenDialog.h"
#include "main/common/offerack/VideoCongratulationsDialog.h"
#include "main/managers/sound/MusicEngine.h"
#include "main/offers/AdvertisingSDKPayoutComponent.h"
#include "main/offers/FreeCoinsCollectedEvent.h"
#include "main/offers/OfferManager.h"
#include "main/offers/WatchVideoForCoinsFreeCoinsCollectDialog.h"
#include "main/shop/ShopPages.h"
#include "main/shop/views/ShopDialog.h"
#include "main/ui/dialogs/error/ErrorDialog.h"
#include "platform/adverts/LocalAdverts.h"
#include "server/Economy.h"
#include "server/Game.h"
#include "server/features/Videos.h"
#include "support/MachineVisit.h"

namespace {

using client::chests::views::ChestOpenDialog;
using client::common::offerack::VideoCongratulationsDialog;
using client::offers::OfferManager;
using client::offers::WatchVideoForCoinsFreeCoinsCollectDialog;
using client::ui::dialogs::error::ErrorDialog;
using platform::adverts::LocalAdverts;

// Taken from the server's own economy, so the tests count in videos and hold when the amount
// changes.
constexpr std::int64_t REWARD = server::economy::COINS_FOR_A_VIDEO;
constexpr const char* BUTTON = "ButtonIDs_VIDEO_BUTTON";
constexpr double LENGTH = 5;

// Videos are paid for by both game and server, so the tests compare the server's balance with the
// one noted at launch. `coins` is that starting point, and the counts handed to expectPaid() refer
// to it.
struct VideosTest : testing::Test {
    VideosTest() {
        program.server.setSurprises({server::Surprise::BARGAINS});
        program.server.configure("nps_price_points", "");  // or an offer would greet him on another day
    }

    void launch(const support::Shape& shape = support::TELEVISION) {
        program.launch(shape);
        waitForVideo();
        coins = program.server.player().coins;
    }
    void waitForVideo() {
        // The manager is null during a start, so it is checked before it is asked.
        program.waitUntil([] { return Core::offerManager && Core::offerManager->canWatchVideos(); }, "a video");
    }
    // Static, so that it can be handed to waitUntil() as a plain function.
    static bool isPlaying() { return Core::stage->overlays().front() != nullptr; }
    void startVideo() {
        program.tap(BUTTON);
        program.waitUntil(isPlaying, "the video");
        EXPECT_FALSE(Core::musicEngine->isEnabled()) << "it has sound of its own";
    }
    void closeEarly() { program.back(); }
    LocalAdverts& kit() {
        // A cast to a reference throws if another kit is bound, so a test can't go on with the
        // wrong one.
        return dynamic_cast<LocalAdverts&>(Core::injector->getInstance<platform::adverts::AdvertKit>());
    }

    // Counts videos on the server without playing them. It is called before launch(), so whatever
    // it does to the balance is already in `coins`.
    void payEarlierVideos(int videos) {
        program.server.with([=](server::Game& game) {
            game.players.changeLatest([&game, videos](server::Player& player) {
                for (int i = 0; i < videos; ++i) server::features::countVideo(game, player, std::to_string(i));
            });
        });
    }

    // He is told, and game and server have paid so many videos.
    void expectPaid(int videos) {
        program.run(3);
        // Dialogs may follow one another after several payments, and there may be none at all; the
        // balance decides, not the dialog.
        while (const auto told = program.dialog<VideoCongratulationsDialog>()) {
            program.tap("Close");
            program.run(4);
        }
        program.waitForNoDialog();
        program.run(2);
        EXPECT_EQ(program.server.player().coins, coins + videos * REWARD);
        program.expectBalancedBooks();
        EXPECT_TRUE(Core::musicEngine->isEnabled());
    }

    support::MachineVisit program;
    std::int64_t coins = 0;
};

TEST_F(VideosTest, AWholeVideoPaysAndOneThatIsClosedDoesNot) {
    launch();
    program.shoot("video-lobby");
    startVideo();
    // Coming back to the foreground must not switch the music on while the video still has the
    // sound.
    Core::app->deactivate();
    Core::app->activate();
    EXPECT_FALSE(Core::musicEngine->isEnabled()) << "the video goes on";
    program.shoot("video-card");
    program.run(LENGTH + 0.5);
    program.waitForDialog<VideoCongratulationsDialog>();
    program.shoot("video-reward");
    expectPaid(1);

    waitForVideo();
    startVideo();
    program.run(2);
    closeEarly();
    // Still 1: the video closed after two of its five seconds brought nothing.
    expectPaid(1);

    program.enter();
    waitForVideo();
    program.shoot("video-machine");
    startVideo();
    program.run(LENGTH + 0.5);
    expectPaid(2);
    program.play(support::MachineVisit::LOSS);
    program.expectBalancedBooks();
}

// He quits, or the answers get lost, at each step on the way to his coins.
TEST_F(VideosTest, ItPaysOnceWhereverHeIsCutOff) {
    launch();
    int paid = 0;
    // Once before the end of the video and then ever later after it, at 4, 5.02, 5.1, 5.3, 6 and 8
    // seconds, to hit the different steps of the payment.
    for (const double quitAfter : {LENGTH - 1, LENGTH + 0.02, LENGTH + 0.1, LENGTH + 0.3, LENGTH + 1, LENGTH + 3}) {
        SCOPED_TRACE(quitAfter);
        startVideo();
        program.run(quitAfter);
        program.comeBack();
        // The comparison adds 0 or 1. Only the round of 4 seconds adds nothing, so `paid` is 5
        // after this loop, and the next one carries on to 8.
        paid += quitAfter > LENGTH;
        expectPaid(paid);
        program.server.passTime(std::chrono::hours(1));
        program.comeBack();
        waitForVideo();
    }
    program.allowError(".net::");
    for (const char* lost : {"remote/clientFyberCompletion.php", "remote/latestBootvars.php", "ackTrans"}) {
        SCOPED_TRACE(lost);
        program.server.passTime(std::chrono::hours(24));
        program.comeBack();
        waitForVideo();
        startVideo();
        // Added when the video already runs, so that the loss strikes this payment and not a
        // request of the start before it.
        program.server.faults().add({.kind = server::Fault::Kind::DROP, .name = lost});
        program.run(LENGTH + 2);
        program.comeBack();
        expectPaid(++paid);
    }
}

TEST_F(VideosTest, AnAnswerThatFailsHoldsNothingUp) {
    program.server.addMessage("ackTrans", [](server::Player&, const Value& message) {
        static int heard = 0;
        // The first acknowledgement gets an empty object back, the later ones get their transIds
        // as expected.
        return ++heard == 1 ? Value::object() : Value::object({{"transIds", message["transIds"]}});
    });
    program.allowError(".net::");
    launch();
    for (int paid = 1; paid <= 3; ++paid) {
        waitForVideo();
        if (paid == 3) program.server.faults().add({.kind = server::Fault::Kind::RESET, .name = "latestBootvars.php"});
        startVideo();
        // There is no comeBack() here: the payment has to recover within the same run, in the five
        // seconds after the video.
        program.run(LENGTH + 5);
        expectPaid(paid);
    }
}

TEST_F(VideosTest, ARestartDoesNotEndIt) {
    launch();
    startVideo();
    program.run(1);
    Core::app->restart();
    // The video outlasts the restart, so its reward falls into the new start and has to be kept
    // until the game can pay it.
    program.run(LENGTH);
    program.waitUntilLoaded();
    expectPaid(1);
}

TEST_F(VideosTest, ItMayEndWhileTheLobbyIsDrawn) {
    launch();
    startVideo();
    Core::app->restart();
    program.waitUntil([] { return Core::app->isPreloaded(); }, "the last step of the start");
    // The point of the test: the reward must arrive while there is no manager to take it. Should
    // the start change its order, this stops the test instead of letting it pass for nothing.
    ASSERT_EQ(Core::offerManager, nullptr);
    // Sent by hand to hit this very moment, the reward before the closing. Exactly one payment may
    // come of it, although a video had been started as well.
    kit().signalVideoRewarded.dispatch();
    kit().signalVideoClosed.dispatch();
    program.run(LENGTH);
    program.waitUntilLoaded();
    expectPaid(1);
}

TEST_F(VideosTest, WhatCannotBeShownLetsHimGo) {
    launch();
    kit().setTrouble(LocalAdverts::Trouble::SHOW_FAILS);
    program.tap(BUTTON);
    program.waitForDialog<ErrorDialog>();
    EXPECT_TRUE(Core::musicEngine->isEnabled());
    program.shoot("video-error");
    program.tap("Continue");
    kit().setTrouble(LocalAdverts::Trouble::NOTHING_TO_SHOW);
    // Leaves the game a second to take in what the kit now has to offer, before the button is
    // tapped.
    program.run(1);
    program.tap(BUTTON);
    program.waitFor("There are no videos offers currently available");
    program.shoot("video-none");
    kit().setTrouble(LocalAdverts::Trouble::NONE);
    program.run(1);
    startVideo();
    program.run(LENGTH + 0.5);
    expectPaid(1);
}

TEST_F(VideosTest, HeGetsAPauseAndHisShareOfTheDay) {
    using namespace server::economy;
    launch();
    int watched = 0;
    // The loop ends when the game itself refuses, and the count then has to equal the server's
    // limit. `watched` grows after the body, hence the + 1 in the check.
    for (; Core::offerManager->canWatchVideosBasedOnOurRestrictions(); ++watched) {
        waitForVideo();
        Core::offerManager->showRewardedVideo(client::offers::VideoSources::HUD);
        program.run(LENGTH + 1);
        expectPaid(watched + 1);
    }
    EXPECT_EQ(watched, VIDEOS_IN_A_ROW);
    Core::injector->getInstance<client::providers::AdvertisingSDKModel>().enableFreeCoinsCollectVideos = true;
    Core::eventBus->dispatchEvent(client::offers::FreeCoinsCollectedEvent());
    program.waitForDialog<WatchVideoForCoinsFreeCoinsCollectDialog>();  // the server still pays for it
    program.tap("No Thanks");
    program.comeBack();
    waitForVideo();
    // A maximum of 0 takes effect with the next start. The 20 seconds that follow rule out that a
    // video is merely late.
    program.server.configure("rewardedVideoSettings",
                             R"({"nonpayerSettings": {"elseSettings": {"maxPerSession": 0}}})");
    program.comeBack();
    program.run(20);
    EXPECT_FALSE(Core::offerManager->canWatchVideos());
    EXPECT_TRUE(Core::offerManager->hasReachedCapOfDay());
    // With this setting the same question is answered with yes, although the maximum is still 0.
    Core::config.set("advertisingSDKvideoonly", "gylIitlbn");
    EXPECT_TRUE(Core::offerManager->canWatchVideos()) << "staff try them out";
}

TEST_F(VideosTest, HeIsOfferedAsManyAsTheServerPays) {
    // One video is left for the day. The answer to its report gets lost, yet the game must already
    // count it and offer no more.
    payEarlierVideos(server::economy::VIDEOS_A_DAY - 1);
    program.allowError(".net::");
    launch();
    startVideo();
    program.server.faults().add({.kind = server::Fault::Kind::DROP, .name = "remote/clientFyberCompletion.php"});
    program.run(LENGTH + 2);
    program.comeBack();
    EXPECT_TRUE(Core::offerManager->hasReachedCapOfDay()) << "the tenth is on its way";
    expectPaid(1);
    // A day later the count begins anew, so three more videos are offered and paid, which brings
    // the total to 4.
    program.passTime(std::chrono::hours(24));
    for (int paid = 2; paid <= 4; ++paid) {
        waitForVideo();
        startVideo();
        program.run(LENGTH + 0.5);
        expectPaid(paid);
    }
}

TEST_F(VideosTest, OneCountsOnceHoweverOftenTheAnswerToItsReportIsLost) {
    payEarlierVideos(server::economy::VIDEOS_A_DAY - 2);
    program.allowError(".net::");
    launch();
    // Two answers are lost, so the same video is reported again after a restart. Two videos were
    // left for the day: counted once, one remains; counted twice, the cap would be reached, which
    // the loop below would notice.
    const server::Fault lost{.kind = server::Fault::Kind::DROP, .name = "remote/clientFyberCompletion.php", .count = 2};
    program.server.faults().add(lost);
    startVideo();
    program.run(LENGTH + 2);
    for (int start = 1; start <= 2; ++start) {
        program.comeBack();
        expectPaid(1);
        EXPECT_FALSE(Core::offerManager->hasReachedCapOfDay()) << start;
    }
}

// He has not spun yet; then he has, and is poor.
TEST_F(VideosTest, ASmallerShareDoesNotKeepHimWaitingForTheNextDay) {
    // The threshold is so high that any balance here counts as low. Until he spins, a row of 3
    // applies; afterwards the row is 1, and the video he has seen already fills it.
    program.server.configure("rewardedVideoSettings", R"({"lowCoinThreshold": 1e12, "nonpayerSettings": {
        "elseSettings": {"maxPerSequence": 3},
        "lowCoinSettings": {"maxPerSequence": 1, "timeInterval": 20000}}})");
    launch();
    startVideo();
    program.run(LENGTH + 0.5);
    expectPaid(1);
    program.enter();
    program.play(support::MachineVisit::LOSS);
    EXPECT_FALSE(Core::offerManager->canWatchVideos());
    // It is enough that a video comes back within this wait: the interval of the low-coin settings
    // has to run out, not the day.
    waitForVideo();
}

TEST_F(VideosTest, OneThatIsNeverPaidDoesNotRestartEachStart) {
    launch();
    program.server.with([](server::Game& game) {
        // Copies of the two pages under another path that answer with empty JSON, so the payment
        // can be neither confirmed nor refused.
        for (const char* page : {"remote/clientFyberCompletion.php", "remote/latestBootvars.php"}) {
            game.pages.addOpen(std::string("refusing/") + page,
                               [](server::Game&, const server::HttpRequest&) { return server::Pages::json(); });
        }
    });
    auto& payouts = Core::injector->getInstance<client::offers::AdvertisingSDKPayoutComponent>();
    // Puts the new path in place and hands back the old one, which is needed for the second half.
    const std::string path = std::exchange(Core::serverPath, Core::serverPath + "refusing/");
    // Enters a payment without a video, as if one had been left over from an earlier run.
    payouts.addTxn("coins");
    payouts.init();  // as the next log-in does
    program.run(2);
    EXPECT_EQ(program.dialog<ErrorDialog>(), nullptr);
    Core::serverPath = path;
    // The same payment is still noted and goes through as soon as the real pages answer.
    payouts.init();
    expectPaid(1);
}

TEST_F(VideosTest, TheShopAndTheFreeBoxOfferThem) {
    // Calls the program's own launch, not the fixture's, as there is no need to wait for a video
    // on this first evening.
    program.launch();
    program.end();  // On the first evening the box doesn't.
    launch(support::TABLET);
    program.tap("BUY");
    const auto shop = program.waitForDialog<client::shop::views::ShopDialog>();
    program.tap("TabPageExtras_TAB");
    program.run(1);
    program.shoot("video-shop");
    program.tap("ShopTile_0");
    program.waitUntil(isPlaying, "the video");
    program.run(LENGTH + 0.5);
    program.waitForDialog<VideoCongratulationsDialog>();
    program.tap("Close");
    program.run(3);

    program.tap("COLLECT");  // the free box
    program.waitForDialog<ChestOpenDialog>();
    // The number of taps that the box needs isn't fixed, so it taps until the dialog is gone, at
    // most 20 times.
    for (int taps = 0; taps < 20 && program.dialog<ChestOpenDialog>(); ++taps) {
        program.tapReels();
        program.run(2);
    }
    shop->close();
    program.waitForDialog<WatchVideoForCoinsFreeCoinsCollectDialog>();
    // The box has changed the balance, so the starting point is set anew. The video from the shop
    // is already in it, hence the minus: with a balance of B, expectPaid(2) asks for B - REWARD +
    // 2 * REWARD, one more video than now.
    coins = program.server.player().coins - REWARD;
    program.shoot("video-question");
    program.tap("Watch");
    program.waitUntil(isPlaying, "the video");
    program.run(LENGTH + 0.5);
    expectPaid(2);
}

TEST_F(VideosTest, ItsRewardMayComeFirst) {
    // With enableRewardBeforeVideoStart the coins no longer depend on the end of the video, so
    // both videos are paid although each is closed at once. The second setting is there for the
    // button that starts another one from the dialog.
    program.server.configure("fyber", R"({"account": {"appId": 1, "key": 1}, "ironsrcAppKey": "local",
                                          "enableInHud": 1, "enableRewardBeforeVideoStart": 1})");
    program.server.configure("promote_videos_to_watch_again", "1");
    launch();
    startVideo();
    closeEarly();
    program.waitForDialog<VideoCongratulationsDialog>();
    program.tap("Watch another video");
    program.waitUntil(isPlaying, "the video");
    closeEarly();
    expectPaid(2);
}

}  // namespace
