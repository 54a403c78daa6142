// Double experience as a player gets, starts and plays with it. Game and server count the same at every step.
#include "main/common/purchasing/managers/MultiXpManager.h"

#include "main/ui/dialogs/multiXp/MultiXpBuyDialog.h"
#include "main/ui/dialogs/multiXp/MultiXpDialogs.h"
#include "main/ui/dialogs/multiXp/MultiXpSuccessDialog.h"
#include "main/ui/dialogs/multiXp/MultiXpWinDialog.h"
#include "main/ui/dialogs/multiXp/PendingDXPDialog.h"
#include "main/ui/dialogs/multiXp/startDoubleXp.h"
#include "main/ui/dialogs/resume/ResumeBonusDialog.h"
#include "server/Economy.h"
#include "server/Spin.h"
#include "server/features/DoubleXp.h"
#include "support/MachineVisit.h"
#include "support/StoreSheet.h"

namespace {

using namespace client::ui::dialogs::multiXp;
using client::ui::dialogs::resume::ResumeBonusDialog;
using server::features::DoubleXp;
using support::MachineVisit;

// Drives one visit to a machine and can read both sides of it: boost() gives what the game's
// manager believes, and experience() what the server has written down. The expect helpers below
// end by comparing the two, so a test that calls them also checks that they agree.
struct DoubleXpTest : testing::Test {
    static MultiXpManager& boost() { return *Core::multiXpManager; }
    std::int64_t experience() { return visit.server.player().xp; }

    void winWithNextSpin() {
        visit.server.with([](server::Game& game) {
            game.afterSpin.add(
                [isWon = false](server::Game&, server::Player& player, const server::Spin&, Value& reply) mutable {
                    // exchange returns the old value: false for the first spin, which goes on to
                    // win, and true for each later one. The hook itself stays registered, and a
                    // further call of this helper adds another with a flag of its own.
                    if (std::exchange(isWon, true)) return;
                    // The win goes both into the server's record, as seconds waiting to be
                    // started, and into the reply, by which the game hears of it. Both must name
                    // the same 600, which the dialog shows as 600 / 60 = 10 minutes.
                    player.record<DoubleXp>().waiting += 600;
                    reply.set("dxpWon", 600);
                });
        });
    }
    void waitForBoost() {
        // Both conditions are needed, as a boost may have been started and still be held back by a
        // bonus game or free spins.
        visit.waitUntil([] { return boost().isMultiXpActive() && !boost().isPaused(); }, "double experience");
    }
    void expectSameExperience() {
        visit.run(4);  // the stars land, and the bar fills
        EXPECT_EQ(support::Holding::player().getXp()->get(), experience());
        visit.expectBalancedBooks();
    }
    // The factor is 1 without the boost and 2 with it: at a total bet of 100, a losing spin has to
    // bring 100 or 200. The sum holds only while the spin does not complete a level, so the level
    // has to leave room for it.
    void expectSpinToBring(int bets) {
        const std::int64_t before = experience();
        visit.play(MachineVisit::LOSS);
        EXPECT_EQ(experience(), before + bets * visit.machine().getCurrentTotalBet());
        expectSameExperience();
    }

    MachineVisit visit;
};

TEST_F(DoubleXpTest, IsOfferedAtALevelAndBought) {
    visit.server.setSurprises({server::Surprise::OFFERS});
    visit.server.changePlayer([](server::Player& player) {
        player.level = 9;
        // One point short of the span of level 9, so the next spin completes the level whatever it
        // wins, and the offer can follow.
        player.xp = server::economy::Level::at(9).span - 1;
    });
    visit.open();
    visit.spin(MachineVisit::LOSS);
    visit.tap("Collect");
    visit.waitForDialog<MultiXpBuyDialog>();
    visit.shoot("double-xp-buy");
    // Refused first, then accepted. After the refusal the buy dialog has to be there again, since
    // the second round taps its BUY.
    for (const bool accepts : {false, true}) {
        visit.tap("BUY");
        support::StoreSheet::answer(visit, accepts);
        if (!accepts) visit.waitForDialog<MultiXpBuyDialog>();
    }
    visit.waitForDialog<MultiXpSuccessDialog>();
    visit.shoot("double-xp-bought");
    visit.tap("OK");
    waitForBoost();
    EXPECT_NEAR(boost().getSecondsRemaining(), 3600, 5);
    visit.comeToRest();
    visit.server.forceSpin(MachineVisit::LOSS);
    visit.spin();
    visit.strip("double-xp-stars", 2.5);
    visit.comeToRest();
    expectSameExperience();
    expectSpinToBring(2);
}

TEST_F(DoubleXpTest, AServerMayTellOnlyWhatItAdds) {
    // The reply names no total, so the game has to add up by itself: 60 after the first start, 60
    // + 60 = 120 after the second. The tolerance covers the second that runs in each round.
    visit.server.addMessage("startDoubleXP", [](server::Player&, const Value&) {
        return Value::object({{"dxpSecsAdded", 60}});
    });
    visit.launch();
    for (const int seconds : {60, 120}) {
        boost().sendActivateDXpMessage();
        visit.run(1);
        EXPECT_NEAR(boost().getSecondsRemaining(), seconds, 3);
    }
    visit.server.with([](server::Game& game) {
        // An empty value takes the place of the server's own count, so after the return only what
        // the device kept can supply it. 110 with a tolerance of 15 accepts 95 to 125, which
        // leaves room for the time the return takes out of the 120.
        game.userData.add([](server::Game&, server::Player&, Value& udata) { udata.set("dxp", Value()); });
    });
    visit.comeBack();
    EXPECT_NEAR(boost().getSecondsRemaining(), 110, 15) << "as this device remembers";
}

TEST_F(DoubleXpTest, WhatWaitsIsStartedAtTheNextStartAndRunsOut) {
    visit.setLevel(5);  // which these spins do not fill
    // 119 seconds hold one whole minute, so the dialog has to say 1 minute and not round up to 2.
    visit.server.changePlayer([](server::Player& player) { player.record<DoubleXp>().waiting = 119; });
    visit.launch();
    visit.waitForDialog<PendingDXPDialog>();
    EXPECT_TRUE(visit.shows("You have earned 1 minute of Double XP"));
    visit.shoot("double-xp-pending");
    visit.tap("START");
    waitForBoost();
    visit.comeBack();
    EXPECT_TRUE(boost().isMultiXpActive()) << "it ran on";
    visit.enter();
    expectSpinToBring(2);
    // 130 seconds are more than the 119 granted, so the server's boost is over however long the
    // earlier steps took. The run that follows carries the game a second past what it still
    // counts.
    visit.server.passTime(std::chrono::seconds(130));
    visit.run(boost().getSecondsRemaining() + 1);
    EXPECT_FALSE(boost().isMultiXpActive());
    expectSpinToBring(1);
}

TEST_F(DoubleXpTest, WhatIsStartedOverABonusGameRunsOnceThatIsOver) {
    visit.setLevel(20);
    visit.open();
    visit.spin(MachineVisit::BONUS_GAME);
    visit.waitUntil([] { return Gui::bonus != nullptr; }, "the game");
    visit.server.changePlayer([](server::Player& player) { player.record<DoubleXp>().waiting = 600; });
    visit.comeBack();
    visit.waitForDialog<ResumeBonusDialog>();
    visit.tap("Play");
    visit.waitForDialog<PendingDXPDialog>();
    visit.tap("START");
    visit.run(30);
    EXPECT_TRUE(boost().isPaused());
    // Thirty seconds have gone by and the tolerance is 5, so a boost that had run on during the
    // game, to about 570, would fail here.
    EXPECT_NEAR(boost().getSecondsRemaining(), 600, 5);
    while (Gui::bonus) visit.comeToRest();
    waitForBoost();
    expectSpinToBring(2);
}

TEST_F(DoubleXpTest, WhatTheStoreBringsLateInFreeSpinsRunsOnceTheyAreOver) {
    visit.setLevel(20);
    visit.open();
    visit.winFreeSpins();
    visit.server.changePlayer([](server::Player& player) { player.record<DoubleXp>().waiting = 600; });
    // No purchase is made: the server's record gets its 600 seconds directly, and the dialog is
    // opened by hand for the same 10 minutes. Its OK has to start the boost, which must then show
    // as paused.
    client::Dialog::openMultiXpSuccessDialog(10);
    visit.tap("OK");
    visit.run(5);
    EXPECT_TRUE(boost().isPaused());
    visit.comeToRest();
    waitForBoost();
    expectSpinToBring(2);
}

TEST_F(DoubleXpTest, WhoHasLeftTheMachineIsToldInTheLobby) {
    visit.setLevel(20);
    visit.open();
    const std::pair<const char*, double> visits[] = {
        {MachineVisit::LOSS, 0},                  // he leaves before the reply,
        {MachineVisit::LOSS, 0.7},                // while the reels turn,
        {R"({"mbw": 1, "fsw": 0, "cp": 0})", 6},  // or at an announcement that comes first
    };
    for (const auto& [result, stay] : visits) {
        winWithNextSpin();
        visit.spin(result);
        visit.run(stay);
        visit.leave();
        visit.waitForDialog<MultiXpWinDialog>();
        visit.tap("OK");
        waitForBoost();
        visit.run(1);
        // From the second round on, the boost of the round before may still run, and then
        // waitForBoost is met at once. That nothing waits on the server any more shows that this
        // round's 600 seconds were started too.
        EXPECT_EQ(visit.server.player().record<DoubleXp>().waiting, 0);
        visit.enter();
    }
}

TEST_F(DoubleXpTest, APauseInWhichNothingWasPlayedCountsOnBothSides) {
    visit.setLevel(20);
    visit.open();
    visit.server.changePlayer([](server::Player& player) { player.record<DoubleXp>().waiting = 600; });
    boost().sendActivateDXpMessage();
    waitForBoost();
    visit.play(MachineVisit::LOSS);
    for (const int left : {400, 0}) {
        boost().pause();
        visit.waitUntil([] { return boost().isPaused(); }, "the pause");
        // The clock moves only once the game reports the pause, so the whole time falls inside it.
        // With no spin in between it counts as used: 600 - 200 = 400 in the first round, and in
        // the second 500 is more than the 400 left, which gives 0.
        visit.server.passTime(std::chrono::seconds(left > 0 ? 200 : 500));
        boost().restart();
        visit.waitUntil([] { return !boost().isPaused(); }, "its end");
        EXPECT_NEAR(boost().getSecondsRemaining(), left, 30);
    }
    visit.run(0.1);
    EXPECT_FALSE(boost().isMultiXpActive());
    expectSpinToBring(1);
}

TEST_F(DoubleXpTest, StartsAndAPauseCountThoughNoneIsAnswered) {
    visit.setLevel(20);
    visit.open();
    visit.server.changePlayer([](server::Player& player) { player.record<DoubleXp>().waiting = 600; });
    // Both starts and the pause go out with no step of the program between them. The first start
    // takes all 600 that wait, and the second must neither double them nor wipe them out.
    for (int start = 0; start < 2; ++start) boost().sendActivateDXpMessage();
    boost().pause();
    visit.waitUntil([] { return boost().isPaused(); }, "the pause");
    EXPECT_NEAR(boost().getSecondsRemaining(), 600, 5);
    EXPECT_GT(visit.server.player().record<DoubleXp>().paused, 0);
}

TEST_F(DoubleXpTest, EachStartInFreeSpinsWaitsForTheirEndThoughNoneIsAnswered) {
    visit.setLevel(20);
    visit.open();
    visit.winFreeSpins();
    visit.server.changePlayer([](server::Player& player) { player.record<DoubleXp>().waiting = 600; });
    for (int start = 0; start < 2; ++start) startDoubleXp();
    visit.run(5);
    EXPECT_TRUE(boost().isPaused());
    EXPECT_GT(visit.server.player().record<DoubleXp>().paused, 0);
    visit.comeToRest();
    waitForBoost();
    expectSpinToBring(2);
}

TEST_F(DoubleXpTest, AWonOneWaitsWhileSpinsAreFree) {
    visit.open();
    winWithNextSpin();
    visit.spin(R"({"mbw": 1, "fsw": 0, "cp": 0})");
    visit.waitForReels();
    visit.run(2);
    visit.tapReels();  // who takes his win is told all the same
    visit.waitForDialog<MultiXpWinDialog>();
    EXPECT_TRUE(visit.shows("has been enabled for 10 minutes"));
    visit.shoot("double-xp-won");
    visit.tap("OK");
    waitForBoost();
    visit.comeToRest();
    expectSameExperience();

    visit.spin(MachineVisit::FREE_SPINS);
    visit.waitUntil([] { return boost().isPaused(); }, "the pause");
    EXPECT_GT(visit.server.player().record<DoubleXp>().paused, 0);
    visit.comeToRest();
    expectSameExperience();
    expectSpinToBring(2);
    EXPECT_FALSE(boost().isPaused());
    // This was above 0 during the free spins. A value left over would mean that the server still
    // holds back a boost which the game already counts down.
    EXPECT_EQ(visit.server.player().record<DoubleXp>().paused, 0);
}

}  // namespace
