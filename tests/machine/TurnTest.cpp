// The turn of a machine through the screen. However it goes, client and server end with the same coins.
#include <gtest/gtest.h>

#include <filesystem>
#include <fstream>
#include <random>
#include <sstream>

#include "base/Json.h"
#include "machine/MachineInjector.h"
#include "machine/autoadjust/MachineAdjustBetEvent.h"
#include "machine/autoadjust/MachineAdjustBetModel.h"
#include "machine/models/FreeSpinsModel.h"
#include "machine/models/WinAmountDisplayNumber.h"
#include "machine/settings/MachineSettings.h"
#include "machine/theme/MachineTemplateFactory.h"
#include "main/app/events/AppLoadMachineEvent.h"
#include "main/common/spins/AutoSpinEvent.h"
#include "main/common/spins/SpinEvent.h"
#include "main/ui/dialogs/connection/RetryConnectionDialog.h"
#include "main/ui/dialogs/error/ErrorDialog.h"
#include "main/ui/panels/machine/MachinePanel.h"
#include "server/Game.h"
#include "server/features/Spins.h"
#include "support/MachineVisit.h"

namespace {

using client::app::events::AppLoadMachineEvent;
using client::common::spins::AutoSpinEvent;
using client::ui::dialogs::error::ErrorDialog;
using support::MachineVisit;

// Joins the test case to a MachineVisit, whose helpers drive client and server together. Most
// tests force a result, let the client run until it rests and then compare the books of both
// sides. Nothing is launched here, so a test can still change the player or the catalogue before
// it calls open().
struct TurnTest : testing::Test, MachineVisit {
    // Far from the next level, unless a test says otherwise.
    TurnTest() {
        // A fixed seed makes whatever the tests do not force repeat from run to run.
        server.seed(7);
        setLevel(40);
    }

    // Reads the entry of the machine, not the machine on the screen, so it can be asked after he
    // has left.
    int freeSpinsKept() const { return entryOf(FLORAL)->getWonFreeSpinCount(); }
    // Returns as soon as free spin number played is counted, perhaps with its reels still turning.
    // The round has ten spins, and their results are queued beforehand: small wins at 0, 3, 6 and
    // 9, losses between them. A test that needs standing reels has to call waitForReels()
    // afterwards.
    void playIntoFreeSpins(int played) {
        spin(FREE_SPINS);
        for (int i = 0; i < 10; ++i) server.forceSpin(i % 3 == 0 ? SMALL_WIN : LOSS);
        for (int count = 1; count <= played; ++count) {
            waitUntil([&] { return machine().freeSpinsModel().turnFreeSpinCount == count; }, "a free spin");
        }
    }

    // Watching ten takes a minute.
    void letRoundsBeShort() {
        // The entry is copied, changed and added again, since a change to the copy alone would not
        // reach the game. Both tests that use this call it before open().
        server.with([](server::Game& game) {
            auto floral = game.catalogue.at(FLORAL);
            floral.tables.freeSpins.awards = {0, 0, 0, 3};
            game.catalogue.add(floral);
        });
    }

    // Stands as owner of the listeners that tests add to the bus and to signals. It is a member so
    // that it lives through the whole test body.
    const std::shared_ptr<Object> listener = create<Object>();
};

TEST_F(TurnTest, EveryKindOfResultIsPaidOnceWhetherWatchedOrHurried) {
    letRoundsBeShort();
    open();
    shoot("turn-open");
    // The second pass repeats each result with an impatient player, on the same machine and with
    // the coins left by the first.
    for (const bool hurries : {false, true}) {
        for (const char* forced : {LOSS, SMALL_WIN, R"({"bw": 1, "fsw": 0})", R"({"mbw": 1, "fiar": 1, "fsw": 0})",
                                   R"({"fiar": 1, "bw": 0, "fsw": 0})", R"({"cp": 1, "fsw": 0})", FREE_SPINS}) {
            SCOPED_TRACE(std::string(forced) + (hurries ? ", hurried" : ""));
            // Taken before the spin, since spin() already takes the bet. The check after it shows
            // that the win is not on display yet.
            const std::int64_t before = coins();
            spin(forced);
            EXPECT_EQ(coins(), before - machine().getCurrentTotalBet());
            // His taps go on into the next spins.
            for (int i = 0; hurries && i < 3; ++i) server.forceSpin(LOSS);
            // Counts from the spin just started, so the loop ends once his taps have begun three
            // more, one for each loss queued above.
            const int lastSpin = Core::spinCount + 3;
            for (int taps = 0; hurries && Core::spinCount < lastSpin; ++taps) {
                // At 0.2 seconds for each round this allows 80 seconds before the test gives up.
                ASSERT_LT(taps, 400) << "stuck";
                tapReels();
                run(0.2);
            }
            comeToRest();
            expectBalancedBooks();
        }
    }
}

TEST_F(TurnTest, AStopBeforeTheReplyIsRemembered) {
    open();
    const auto framesOfSpin = [this](bool stops) {
        server.forceSpin(LOSS);
        EXPECT_TRUE(machine().executeSpinProgress());
        // No frame has run since the request, so the reply can not be there yet and the stop must
        // be kept until it is.
        if (stops) machine().stopNow();
        const int frames = framesUntilReelsStand();
        comeToRest();
        return frames;
    };
    const int patient = framesOfSpin(false);
    // The second spin has to stand more than 20 frames sooner. If the patient one takes 200, it
    // may take 179 at most.
    EXPECT_LT(framesOfSpin(true), patient - 20);
}

TEST_F(TurnTest, NoBetIsTakenForASpinThatIsCancelledOrCanNotBePaid) {
    // Changed before open(), so that the client starts with the same 150 coins as the server.
    server.changePlayer([](server::Player& player) { player.coins = 150; });
    open();
    // Cancels from within the dispatch of SPIN_TRIGGERED, before executeSpinProgress() has
    // returned. addOnce leaves the next spin alone.
    Core::eventBus->addOnce(SpinEvent::SPIN_TRIGGERED, listener.get(),
                            [] { Core::eventBus->dispatchEvent(SpinEvent(SpinEvent::SPIN_CANCELLED)); });
    EXPECT_FALSE(machine().executeSpinProgress());
    EXPECT_EQ(coins(), 150);

    machine().setAutoSpinMode(true);
    play(LOSS);
    // The bet was the whole 150. Auto spin finds nothing left for a second one and switches itself
    // off, and a spinCount of 1 shows that the cancelled spin was not counted either.
    EXPECT_EQ(coins(), 0);
    EXPECT_EQ(Core::spinCount, 1);
    EXPECT_FALSE(machine().autoSpinMode());
    expectBalancedBooks();
}

TEST_F(TurnTest, AFreeSpinRoundWonWithAGreatWinRunsThoughAutoSpinIsSwitchedOff) {
    open();
    spin(R"({"fsw": 1, "winRatioMin": 5})");
    // More losses than the round needs, so that chance decides none of its spins.
    for (int i = 0; i < 30; ++i) server.forceSpin(LOSS);
    waitUntil([&] { return machine().freeSpinsModel().turnFreeSpinCount == 1; }, "the first free spin");
    waitForReels();
    // Auto spin is off from here on, so whatever starts the next free spin must not depend on it.
    machine().setAutoSpinMode(false);

    Core::eventBus->dispatchEvent(AutoSpinEvent(AutoSpinEvent::PAUSE));
    // Ten seconds would be enough for the next spin. That the count stays at 1 shows that PAUSE
    // holds the round, and RESUME has to set it going again.
    run(10);
    EXPECT_EQ(machine().freeSpinsModel().turnFreeSpinCount, 1);
    Core::eventBus->dispatchEvent(AutoSpinEvent(AutoSpinEvent::RESUME));
    comeToRest();
    EXPECT_GE(machine().freeSpinsModel().turnFreeSpinCount, 10);
    expectBalancedBooks();
}

TEST_F(TurnTest, LeavingAtAnyMomentLosesNothing) {
    letRoundsBeShort();
    open();
    for (const char* forced : {SMALL_WIN, R"({"mbw": 1, "fsw": 0})", R"({"cp": 1, "fsw": 0})", FREE_SPINS}) {
        // The moments fall at different stages of the turn, from shortly after the request to well
        // into the showing of a win.
        for (const double seconds : {0.5, 3.5, 6.0}) {
            SCOPED_TRACE(std::string(forced) + " after " + std::to_string(seconds));
            spin(forced);
            run(seconds);
            leave();
            // Whatever the machine had registered for itself must be gone as soon as he has left.
            EXPECT_EQ(Core::injector->getInstance<MachineInjector>().injector(), nullptr);
            // The books are compared twice: in the lobby, once late replies are in, and again
            // after the return, when free spins he left behind have been played. The next case
            // then starts from rest.
            comeToRest();
            expectBalancedBooks();
            enter();
            comeToRest();
            expectBalancedBooks();
        }
    }
}

TEST_F(TurnTest, AReplyThatComesAfterLeavingStillBringsWinLevelAndFreeSpins) {
    setLevel(1);
    open();
    // At level 1 the highest bet brings enough experience for a level.
    machine().changeBet(machine().getMaxBet());
    const std::int64_t bet = machine().getCurrentTotalBet();
    // Has to come before the spin whose reply it delays.
    loseNextReply();
    spin(R"({"fsw": 1, "gp": 1})");
    // A weak pointer, so that the test does not itself keep the machine alive that it expects to
    // be destroyed.
    const std::weak_ptr<MachineBase> left = MachineBase::open();
    leave();
    // Still 0, which proves that the reply had not arrived when he left.
    EXPECT_EQ(freeSpinsKept(), 0);

    // The next visit has replaced the screen before the reply is there.
    enter();
    EXPECT_TRUE(left.expired());
    EXPECT_GE(freeSpinsKept(), 10);
    EXPECT_EQ(machine().getCurrentTotalBet(), bet);
    comeToRest();
    EXPECT_GT(server.player().level, 1);
    expectBalancedBooks();
}

// The same player and the same chance: only the moment at which he leaves differs.
TEST(AbandonedSpinTest, TheSameReplyBringsTheSameWhetherHeStayedOrLeft) {
    // Each award is played on a machine that can give it, and each leaves something else behind:
    // coins, a level, free spins or a bag.
    constexpr std::pair<int, const char*> AWARDS[] = {
        {MachineVisit::FLORAL, MachineVisit::SMALL_WIN},         {MachineVisit::FLORAL, R"({"mbw": 1, "fsw": 0})"},
        {MachineVisit::FLORAL, R"({"cp": 1, "fsw": 0})"},        {MachineVisit::FLORAL, R"({"fsw": 1, "gp": 1})"},
        {MachineVisit::PEARL_PIRATES, MachineVisit::FREE_SPINS}, {MachineVisit::CANYON_BELLE, R"({"bag": 1})"},
    };
    const auto play = [&](bool stays) {
        // Both runs start from a new visit, so nothing of the first can leak into the second.
        MachineVisit visit;
        for (const auto& [machine, forced] : AWARDS) visit.unlock(machine);
        visit.setLevel(40);
        visit.launch();
        std::vector<std::string> owned;
        for (const auto& [machine, forced] : AWARDS) {
            visit.enter(machine);
            // Seeded anew for each award. Otherwise one run drawing a number more than the other
            // would shift all the awards after it.
            visit.server.seed(7);
            if (!stays) visit.loseNextReply();
            visit.spin(forced);
            // The only difference: one run sees the reels stand, the other leaves while the reply
            // is still out.
            if (stays) visit.waitForReels();
            visit.leave();
            visit.comeToRest();
            visit.expectBalancedBooks();
            const auto entry = MachineVisit::entryOf(machine);
            // What the machine keeps for the next visit. It is compared along with the holdings,
            // since lost free spins would not show in the coins.
            const Value freeSpins = Value::list({entry->getWonFreeSpinCount(), entry->getWonFreeSpinTotalBet(),
                                                 entry->getWonFreeSpinMulti(), entry->getLockedWildPositions().size()});
            owned.push_back(support::holdingsInGame() + ", free spins: " + base::json::write(freeSpins));
        }
        return owned;
    };
    EXPECT_EQ(play(true), play(false));
}

TEST_F(TurnTest, ALevelThatComesAfterLeavingIsPaidInTheLobby) {
    setLevel(1);
    open();
    machine().changeBet(machine().getMaxBet());
    loseNextReply();
    spin(LOSS);
    leave();
    comeToRest();
    // Leaves time after the rest for the level to be shown and paid in the lobby.
    run(3);
    EXPECT_EQ(server.player().level, 2);
    expectBalancedBooks();
}

TEST_F(TurnTest, ALevelThatComesAfterTwoMachinesWereLeftIsPaidInTheLobbyToo) {
    setLevel(1);
    open();
    machine().changeBet(machine().getMaxBet());
    loseNextReply();
    spin(LOSS);
    // The second machine is asked for while the reply to the first is still out, and is itself
    // given up before it has opened.
    Core::eventBus->dispatchEvent(AppLoadMachineEvent(AppLoadMachineEvent::LOAD_MACHINE, PEARL_PIRATES));
    Core::app->gotoLobby();  // while it loads
    comeToRest();
    run(3);
    EXPECT_EQ(server.player().level, 2);
    expectBalancedBooks();
}

TEST_F(TurnTest, TheReelsWaitForALateReplyThatBringsALevel) {
    setLevel(1);
    open();
    machine().changeBet(machine().getMaxBet());
    loseNextReply();
    spin(SMALL_WIN);
    // Much longer than a normal spin. The reels must still turn, since nothing is known yet for
    // them to stop on.
    run(10);
    EXPECT_TRUE(machine().isSpinning());
    comeToRest();
    EXPECT_EQ(server.player().level, 2);
    expectBalancedBooks();
}

TEST_F(TurnTest, TheBarWaitsForTheLevelsThatALateReplyBrings) {
    setLevel(1);
    // Enough coins for the highest bet here, so that it is the level and not the balance that
    // limits it.
    server.changePlayer([](server::Player& player) { player.coins = 100'000; });
    unlock(PEACOCK_TERRACE);  // where his first bet passes several
    open(support::TELEVISION, PEACOCK_TERRACE);
    machine().changeBet(machine().getMaxBet());
    loseNextReply();
    spin(LOSS);
    run(10);
    EXPECT_TRUE(machine().isSpinning());
    comeToRest();
    // Three levels at once, from 1 to 4. The server has them first; the text on the bar is checked
    // after five more seconds.
    EXPECT_EQ(server.player().level, 4);
    expectBalancedBooks();
    run(5);
    EXPECT_EQ(textOf("Level"), "4");
}

TEST_F(TurnTest, NoPaidSpinIsBetAboveThePlayersLevel) {
    setLevel(2);
    server.changePlayer([](server::Player& player) { player.coins = 2500; });
    unlock(PEARL_PIRATES);
    open(support::TELEVISION, PEARL_PIRATES);
    machine().changeBet(2500);
    // Spends the whole 2500, so that he comes back with nothing and the bet has to be chosen by
    // his level alone.
    play(LOSS);
    leave();
    ASSERT_EQ(coins(), 0);
    enter();
    EXPECT_EQ(machine().getCurrentTotalBet(), machine().getMaxBet());

    server.changePlayer([](server::Player& player) { player.coins = 100'000; });
    // changePlayer() reaches only the server, so the client is told the same amount by hand.
    // Otherwise it would still think him out of coins.
    Core::userData->getPlayerData().getCoins()->set(100'000);
    // Sets the highest option of all, beyond his level. The bet that counts is the one in the
    // result, which has been brought down to the maximum.
    machine().setTotalBet(machine().getTotalBetOptions().back());
    play(LOSS);
    EXPECT_EQ(result().getBetTotalAmount(), machine().getMaxBet());
    expectBalancedBooks();
}

TEST_F(TurnTest, AfterFreeSpinsTheBetIsOneThatHisLevelAllows) {
    setLevel(2);
    server.changePlayer([](server::Player& player) {
        // One free spin, won at a line bet beyond what level 2 allows.
        player.record<server::features::Spins>().freeSpins[FLORAL] = {{.left = 1, .lineBet = 100}};
    });
    // Queued before open(), because a free spin that is waiting starts without a tap.
    server.forceSpin(LOSS);
    open();
    // The free spin keeps the bet at which it was won, above the limit for paid spins. The limit
    // returns when the round is over.
    EXPECT_GT(machine().getCurrentTotalBet(), machine().getMaxBet());
    comeToRest();
    EXPECT_EQ(machine().getCurrentTotalBet(), machine().getMaxBet());
}

TEST_F(TurnTest, NobodyLeavesBetweenABonusWinAndItsGame) {
    open();
    spin(BONUS_GAME);
    waitUntil([] { return Gui::machine->awaitsBonus(); }, "the reply");
    // From the reply until the bonus game is there he tries both ways out every 0.2 seconds. The
    // button may be out of reach at times, hence canTap().
    while (!Gui::bonus) {
        ASSERT_TRUE(Core::app->isMachineOpen());
        if (canTap("HomeButton")) tap("HomeButton");
        back();
        run(0.2);
    }
    comeToRest();
    expectBalancedBooks();
}

TEST_F(TurnTest, WhoWatchesFreeSpinsIsToldThatTheConnectionHasBroken) {
    allowError(".net::");
    open();
    playIntoFreeSpins(8);
    waitForReels();
    // Added while the reels stand, so that it strikes the request of the next free spin. Closing
    // the dialog lets the round go on.
    server.faults().add({.kind = server::Fault::Kind::RESET, .name = "spin"});
    waitForDialog<client::ui::dialogs::connection::RetryConnectionDialog>()->close();
    waitForNoDialog();
    comeToRest();
    expectBalancedBooks();
}

TEST_F(TurnTest, TheLastSpinsAnnouncementEndsNoStageOfThisOne) {
    constexpr int WITH_SACKS = 17;  // whose choice is no announcement
    open(support::TELEVISION, WITH_SACKS);
    // A win of two to five times the bet brings an announcement, and the other members keep out
    // the features that would get in its way.
    spin(R"({"winRatioMin": 2, "winRatioMax": 5, "fiar": 0, "fsw": 0, "bag": 0, "cp": 0})");
    const auto announcement = waitForDialog<DisplayDialog>();
    // Moves on while the announcement is still up, so that it overlaps the next spin.
    tapReels();
    spin(R"({"bgw": 1, "cp": 0})");
    // The settings cover the announcement and keep it from ending. Once they are closed it ends
    // during the second spin, where its end must not be taken for the choice of a sack.
    tap("ButtonIDs_SETTINGS_BUTTON");
    run(10);
    ASSERT_FALSE(announcement->isClosed()) << "it waits under the settings";
    back();
    run(5);
    EXPECT_FALSE(Gui::bonus) << "before a sack was chosen";
    tap({"BonusSelectSack", 0});
    comeToRest();
    expectBalancedBooks();
}

TEST_F(TurnTest, MayBeDestroyedInsideItsOwnCalls) {
    open();
    // Each signal is fired from inside the machine. The listener loads a new one at that very
    // point, so the old one is destroyed while its own method is still running.
    for (const auto signal :
         {&MachineBase::signalStartSpinRequest, &MachineBase::signalSpinStarted, &MachineBase::signalResultProcessed,
          &MachineBase::signalStopDisable, &MachineBase::signalReelSpinComplete, &MachineBase::signalTakeWinStarted,
          &MachineBase::signalTurnCycleComplete}) {
        const std::weak_ptr<MachineBase> first = MachineBase::open();
        (machine().*signal).addOnce(listener.get(), [] { Core::app->loadNewMachine(Gui::machine->getTheme()); });
        spin(R"({"bw": 1, "fsw": 0})");
        // Both conditions are needed: between the two machines there is a time when the old one is
        // gone and no other is open.
        waitUntil([&] { return first.expired() && MachineBase::open(); }, "the next machine");
        comeToRest();
        expectBalancedBooks();
    }
}

TEST_F(TurnTest, AFreeSpinThatIsLeftAsItStartsIsCountedOnce) {
    open();
    for (const auto signal : {&MachineBase::signalStartSpinRequest, &MachineBase::signalSpinStarted}) {
        // Played to the eighth of ten, so that the reload falls into a round with spins left to
        // carry over.
        playIntoFreeSpins(8);
        const std::weak_ptr<MachineBase> first = MachineBase::open();
        (machine().*signal).addOnce(listener.get(), [] { Core::app->loadNewMachine(Gui::machine->getTheme()); });
        waitUntil([&] { return first.expired() && MachineBase::open(); }, "the next machine");
        comeToRest();
        expectBalancedBooks();
    }
}

TEST_F(TurnTest, ALongEveningWithEveryFeatureAndARestlessFingerBalances) {
    setLevel(1);
    server.with([](server::Game& game) {
        auto floral = game.catalogue.at(FLORAL);
        // Respins are switched on with the default values of their table.
        floral.tables.respin.emplace();
        game.catalogue.add(floral);
    });
    open();
    const char* const results[] = {R"({"prp": 1})", R"({"fiar": 1})", R"({"cp": 1})", R"({"bw": 1})", "{}", SMALL_WIN};
    server.forceSpin(FREE_SPINS);
    // Six kinds of result, each six times, after the free spins that open the evening.
    for (int i = 0; i < 36; ++i) server.forceSpin(results[i % std::size(results)]);

    // Seeded with a constant: the finger is restless, but in the same way on each run.
    std::minstd_rand whim(3);
    for (int idle = 0, spins = 0; Core::spinCount < 36; ++idle) {
        // exchange gives the count of the round before. If a spin has begun since, idle starts
        // again, so the limit of 150 is for one spin and not for the evening.
        if (std::exchange(spins, Core::spinCount) != Core::spinCount) idle = 0;
        ASSERT_LT(idle, 150) << "stuck in spin " << spins;
        // whim() is drawn first and in each round, so the sequence does not depend on whether a
        // dialog is open. One time in eight he closes the dialog, if there is one; otherwise he
        // taps. The pause after it is 0 to 1.1 seconds.
        whim() % 8 == 0 && dialog() ? back() : tapReels();
        run(static_cast<double>(whim() % 12) / 10);
    }
    comeToRest();
    expectBalancedBooks();
}

TEST_F(TurnTest, AHeldRequestKeepsItsValuesAndIsGivenBackOnLeaving) {
    open();
    // The spin starts and takes its bet, but the request is held. As the server never hears of it,
    // the bet must be back when he leaves.
    machine().setDelaySpinRequest(true);
    spin();
    run(3);
    leave();
    expectBalancedBooks();

    enter();
    playIntoFreeSpins(9);
    machine().setDelaySpinRequest(true);
    // The tenth spin is already taken off the count while its request is held. Leaving has to put
    // it back, hence the 1 below.
    waitUntil([&] { return machine().getFreeSpinCount() == 0; }, "the last free spin");
    leave();
    EXPECT_EQ(freeSpinsKept(), 1);

    comeToRest();
    enter();
    machine().setDelaySpinRequest(true);
    run(5);
    // The request was built before the wait of five seconds and must still go out as that of a
    // free spin.
    machine().resumeSpinRequest();
    comeToRest();
    EXPECT_TRUE(result().isFreeSpin());
    expectBalancedBooks();
}

TEST_F(TurnTest, FreeSpinsGoOnAtTheirBetAfterThePlayerWasCutOff) {
    open();
    // Picks a bet of its own, so that a return to some default would be noticed.
    machine().changeBet(machine().getTotalBetOptions()[2]);
    const std::int64_t bet = machine().getCurrentTotalBet();
    playIntoFreeSpins(4);
    run(0.5);
    comeBack();
    enter();
    // Ten in the round and four played, so six are left.
    EXPECT_EQ(machine().getFreeSpinCount(), 6);
    EXPECT_EQ(machine().getCurrentTotalBet(), bet);
    comeToRest();
    expectBalancedBooks();
}

TEST_F(TurnTest, ABagIsPaidAlsoOnLeaving) {
    open();
    // Takes the place of the server's own answer to a spin. The server adds 1000 in all, of which
    // 700 lie in the bag. The client has to pay 300 for the lines and 700 for the bag, whether the
    // turn is played out or broken off after half a second.
    server.addMessage("spin", [](server::Player& player, const Value& request) {
        player.coins.spend(request["tbet"].whole());
        player.coins.add(1000);
        return *base::json::parse(R"({"spinRes": {"p": 1000, "bag": {"win": 700}, "wl": [],
            "r": [[3,4,5],[6,7,8],[9,10,11],[3,4,5],[6,7,8]]}})");
    });
    play();
    expectBalancedBooks();
    spin();
    run(0.5);
    leave();
    expectBalancedBooks();
}

TEST_F(TurnTest, ABonusWinIsPaidOnceHoweverSmall) {
    open();
    // 40 is just twice the bet of 20, too little for much of a show, while 90,000 is a great win.
    // The amount paid must not depend on that.
    for (const std::int64_t win : {40, 90'000}) {
        const std::int64_t before = coins();
        machine().setBonusResult(Value::object({{"winAmount", win}, {"betAmount", 20}}));
        machine().resumePendingBonus();
        comeToRest();
        EXPECT_EQ(coins(), before + win);
    }
}

TEST_F(TurnTest, AReplyWithoutAResultAsksForARestart) {
    allowError(".net::");
    open();
    // The first reply has no result at all. The second has a grid of a single cell, which
    // canParse() refuses, so its 500 must not be paid either.
    for (const char* reply : {R"({"status": "ok"})", R"({"spinRes": {"r": [[3]], "p": 500, "wl": []}})"}) {
        SCOPED_TRACE(reply);
        server.addMessage("spin", [reply](server::Player&, const Value&) { return *base::json::parse(reply); });
        spin();
        waitForDialog<ErrorDialog>();
        tap("Ok");
        waitUntil([] { return !MachineBase::open(); }, "the restart");
        waitUntilLoaded();
        expectBalancedBooks();
        // The restart ends in the lobby, so the second reply needs a new visit.
        enter();
    }
}

TEST_F(TurnTest, ARefusedSpinEndsInARestart) {
    expectError("MSG_INSUFFICIENT_FUNDS");
    open();
    // Only the server knows that he is down to one coin. The client still shows enough, takes the
    // bet and sends the request.
    server.changePlayer([](server::Player& player) { player.coins = 1; });
    spin();
    // Either may come first, the dialog or the restart, and the test accepts both.
    runUntil([&] { return !MachineBase::open() || dialog<ErrorDialog>(); });
    if (dialog<ErrorDialog>()) tap("Ok");
    waitUntil([] { return !MachineBase::open(); }, "the restart");
    waitUntilLoaded();
    expectBalancedBooks();
}

TEST_F(TurnTest, EveryThemeHasTheGridThatItsArtIsMadeFor) {
    using machine::theme::MachineTemplateFactory;
    // Needs VQ_CONTENT to be set. The compiler may give __FILE__ as a relative or an absolute
    // path; an absolute one replaces what stands before the slash, so both lead to the folder of
    // this test.
    const auto tests = (std::filesystem::path(std::getenv("VQ_CONTENT")).parent_path() / __FILE__).parent_path();
    std::stringstream file;
    file << std::ifstream(tests / "../../content/machines/templates.json").rdbuf();
    const Value templates = base::json::parse(file.str()).value();
    launch();
    const auto entry = entryOf(FLORAL);

    for (const std::string& id : MachineTemplateFactory::getLobbyAssetsList()) {
        SCOPED_TRACE(id);
        const Value& art = templates[id];
        const auto point = [](const Value& pair) { return Point{pair[0].number(), pair[1].number()}; };
        const auto theme = MachineTemplateFactory::getMachine(id, entry);
        const MachineSettings& settings = theme->getMachineSettings();
        EXPECT_EQ(settings.reelCount, art["reels"].whole());
        EXPECT_EQ(settings.rowCount, art["rows"].whole());
        EXPECT_EQ((Point{settings.symbolWidth, settings.symbolHeight}), point(art["cell"]));
        EXPECT_EQ(settings.reelGap, art["reelGap"].number());
        EXPECT_EQ(settings.symbolGap, art["symbolGap"].number());
        EXPECT_EQ(settings.reelOffset, point(art["reelOffset"]));
        EXPECT_EQ(settings.leftLinePoint, point(art["lineButtons"]["left"]));
        EXPECT_EQ(settings.rightLinePoint, point(art["lineButtons"]["right"]));
        // Each theme is given up before the next is made, and its settings are only a reference
        // into it.
        theme->destroy();
    }
    EXPECT_THROW(MachineTemplateFactory::getMachine("Floral", entry), base::Error);
}

TEST_F(TurnTest, ABetThatIsNoOptionIsPairedWithALevelAndLeavesTheCatalogueAlone) {
    open();
    const std::vector<std::int64_t> listed = machine().getTotalBetOptions();
    // At level 40 the first two options are open and 500, which asks for 99, is not.
    machine().setTotalBetOptions({100, 200, 500}, {1, 5, 99});
    machine().setTotalBet(300);
    // 300 is put in its place by size and gets a level that he has, so it becomes the maximum. The
    // 500 moves to index 3 and stays closed.
    EXPECT_EQ(machine().getTotalBetOptions(), (std::vector<std::int64_t>{100, 200, 300, 500}));
    EXPECT_EQ(machine().getMaxBet(), 300);
    EXPECT_FALSE(machine().betEligible(3));
    EXPECT_EQ(machine().getPlayableThemeData().getTotalBetOptionList(), listed);

    machine().setTotalBetOptions({50, 60}, {1, 1});
    // 300 is no option in the new list, so the bet falls to the nearest below it, 60.
    EXPECT_EQ(machine().currentBetValue(), 60);
}

TEST_F(TurnTest, WhoLacksOneCoinForHisBetIsLedToCoins) {
    server.changePlayer([](server::Player& player) { player.coins = 1499; });
    open();
    machine().changeBet(1500);
    tap("SPIN");
    waitFor("Hourly Bonus");
    run(1);
    shoot("turn-out-of-coins");
}

TEST_F(TurnTest, OnceAgreedTheBetFollowsTheBalanceDown) {
    using namespace machine::autoadjust;
    server.changePlayer([](server::Player& player) { player.coins = 800; });
    open();
    machine().changeBet(1500);
    Core::eventBus->dispatchEvent(MachineAdjustBetEvent(MachineAdjustBetEvent::AUTO_ADJUST_PROMPT_USER));
    waitFor("AUTO ADJUST BET");
    run(1);
    shoot("turn-auto-adjust");
    tap("AUTO ADJUST BET");
    waitForNoDialog();
    // The highest option that 800 coins can pay.
    EXPECT_EQ(machine().getCurrentTotalBet(), 600);

    play(LOSS);
    // The loss leaves 800 - 600 = 200, and the bet follows to 150 without asking again.
    EXPECT_EQ(machine().getCurrentTotalBet(), 150);

    leave();
    // His consent holds for one visit only.
    EXPECT_FALSE(Core::injector->getInstance<MachineAdjustBetModel>().autoAdjustEnabled);
}

}  // namespace
