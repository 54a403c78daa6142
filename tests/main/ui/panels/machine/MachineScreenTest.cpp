/*
 * Plays visits to a machine as a player would, with taps, holds and swipes on a launched client
 * that talks to a test server. A test first sets the player, the faults and the results of the
 * coming spins, then acts, lets time pass with run() or a wait, and looks at the screen, the spin
 * count and the server's player. Where the books are compared, the machine has mostly been brought
 * to rest first, so that client and server have both finished the spin. The last tests repeat a
 * visit for each screen shape and collect pictures of its states.
 */
#include "bonus/BaseBonusGame.h"
#include "machine/MachineTextureGroup.h"
#include "machine/models/FreeSpinsModel.h"
#include "machine/settings/MachineSettings.h"
#include "main/analytics/AnalyticsManager.h"
#include "main/app/events/AppLoadMachineEvent.h"
#include "main/background/IBgUIBox.h"
#include "main/cheststutorial/events/ChestStagedTutorialEvent.h"
#include "main/cheststutorial/models/ChestTutorialModel.h"
#include "main/common/purchasing/PurchaseDialogs.h"
#include "main/jackpots/events/JackpotEvent.h"
#include "main/managers/files/IFileManager.h"
#include "main/managers/sound/MusicEngine.h"
#include "main/paytable/views/PayTableDialog.h"
#include "main/quests/events/QuestNotificationEvent.h"
#include "main/stats/MachineStats.h"
#include "main/theming/IThemeHelper.h"
#include "main/ui/dialogs/SystemDialogs.h"
#include "main/ui/dialogs/endfreespin/EndFreeSpinDialog.h"
#include "main/ui/dialogs/levelup/AbstractLevelUpDialog.h"
#include "main/ui/panels/bonus/BonusPanel.h"
#include "main/ui/panels/coinswarm/IconSwarmPanel.h"
#include "main/ui/panels/hud/RightHUDBox.h"
#include "main/ui/panels/machine/MachinePanel.h"
#include "main/ui/panels/machine/hud/MachineHUDBackUI.h"
#include "main/ui/panels/machine/hud/MachineHudPanel.h"
#include "main/ui/panels/machine/hud/betselector/BetSelectorPanel.h"
#include "server/Game.h"
#include "support/Content.h"
#include "support/MachineVisit.h"
#include "zel/cache/request/ResourceCacheRequest.h"

namespace {

namespace files = platform::files;
using client::app::events::AppLoadMachineEvent;
using client::ui::dialogs::levelup::AbstractLevelUpDialog;

// The same string names the package in the server's faults, in its list of files and as a path
// below the program's folder, so all three must agree.
constexpr const char* PACKAGE = "machines/floral_hdpi_large_etc.res";
constexpr const char* GRID = "BetSelectorPopout";
constexpr const char* MINUS = "ButtonIDs_BET_SELECTOR_MINUS_BTN";
constexpr const char* PLUS = "ButtonIDs_BET_SELECTOR_PLUS_BTN";

// Gathers the reports in one string, in the order they come, so that a single comparison checks
// both what was sent and when. The eight letters of "machine_" are cut off: "machine_open" is
// heard as "open ".
struct MachineReports : client::analytics::AnalyticsItem {
    void logEvent(const std::string& id, const Value& details) override {
        if (id.starts_with("machine_")) heard += id.substr(8) + " ";
        if (id == "buy_coins_dialog_open") heard += "sale:" + details["location"].text() + " ";
    }
    std::string heard;
};

class MachineScreenTest : public testing::Test, public support::MachineVisit {
protected:
    // Tests that read `reports->heard` begin with this, because it is where the listener gets
    // attached.
    void logIn(const support::Shape& shape = support::TELEVISION) {
        launch(shape);
        Core::analyticsManager->addItem(reports);
    }
    // Returns while the machine is still loading, which lets a test step in halfway; enter() is
    // used where the visit has to be under way.
    void startLoading() { Core::app->gotoMachineFromLobby(entryOf(FLORAL), false); }
    // Changes the player on the server, so it is called before the client logs in and reads level
    // and coins from there.
    void setPlayer(int level, std::int64_t balance) {
        server.changePlayer([=](server::Player& player) {
            player.level = level;
            player.coins = balance;
        });
    }
    // With the grid of bets closed, and far from the next level.
    void sitDown(const support::Shape& shape = support::TELEVISION) {
        setPlayer(40, 1'000'000);
        open(shape);
        back();
    }
    // The experience is raised on the server only, so the client learns of the new level from the
    // reply to this spin. It does not wait for the dialog.
    void spinToTheNextLevel() {
        server.changePlayer([](server::Player& player) { player.xp = 1'000'000; });
        spin(LOSS);
    }
    // The client's own count, to be held against `server.player().xp`.
    static double experience() { return Core::userData->getPlayerData().getXp()->get(); }

    const std::shared_ptr<MachineReports> reports = std::make_shared<MachineReports>();
};

TEST_F(MachineScreenTest, APackageIsDownloadedOnceAlsoWhenThePlayerLeavesInBetween) {
    logIn();
    // The split download halts for two seconds, which leaves time to see a percentage in the
    // forties and to go home before the package is complete.
    server.faults().add({.kind = server::Fault::Kind::SPLIT, .name = PACKAGE, .delay = std::chrono::seconds(2)});
    startLoading();
    waitFor("LOADING 4*%");
    run(0.6);
    shoot("screen-download");
    EXPECT_FALSE(Core::musicEngine->itemList().empty());
    tap("HomeButton");
    waitUntilGone("MachineLoading");

    // Holding back the tables keeps the loading screen up after the package has arrived, so the
    // second visit can be left between the two.
    server.faults().add(
        {.kind = server::Fault::Kind::DELAY, .name = "getMachine", .delay = std::chrono::milliseconds(500)});
    startLoading();
    // Steps frame by frame until the percentage is gone. The 400 tries of 20 milliseconds give it
    // at least eight seconds before the loop gives up.
    for (int tries = 0; tries < 400 && shows("LOADING *%"); ++tries) {
        std::this_thread::sleep_for(std::chrono::milliseconds(20));  // the fault's delay is real time
        frame();
    }
    leave();  // as it unpacks, and waits for the tables
    enter();
    // Three visits: the first is left during the download, the second after it, and the third
    // opens without starting another. Taking the string out with exchange leaves it empty for the
    // check below.
    EXPECT_EQ(std::exchange(reports->heard, {}),
              "launch download_started close launch download_started download_complete close launch open ");

    leave();
    // From here the package cannot be fetched, so the visit opens only if the copy from before is
    // used.
    server.faults().add({.kind = server::Fault::Kind::LOSE, .name = PACKAGE, .count = -1});
    enter();
    EXPECT_EQ(reports->heard, "close launch open ");
}

TEST_F(MachineScreenTest, APackageThatCameWithTheProgramIsNeitherFetchedNorCounted) {
    const files::Path content = files::Folders::application();
    const files::Path installed = files::temporary();
    std::filesystem::create_directories(installed / "machines");
    // Builds a program folder that links to everything in the real one except "machines", which
    // gets this one package and nothing else.
    for (const files::Path& entry : files::list(content)) {
        if (entry.filename() != "machines") std::filesystem::create_symlink(entry, installed / entry.filename());
    }
    std::filesystem::create_symlink(content / PACKAGE, installed / PACKAGE);
    server.with([&](server::Game& game) {
        // The checksum is the server's own for this package, written beside it, so the installed
        // copy counts as up to date.
        files::write(installed / (std::string(PACKAGE) + ".md5"), game.content.files().at(PACKAGE).checksum);
    });
    // The folder has to be set before the client is launched by logIn(). Since the download would
    // be lost, a machine that opens must come from here.
    files::Folders::setApplication(installed);
    server.faults().add({.kind = server::Fault::Kind::LOSE, .name = PACKAGE, .count = -1});
    logIn();

    startLoading();
    run(0.05);  // a frame may pass before the screen looks whether there is anything to count
    // Ends at whichever comes first, a percentage or the open machine, so the check after it fails
    // if a download was counted.
    waitUntil([this] { return shows("LOADING *%") || MachineBase::open(); }, "the machine");
    EXPECT_TRUE(MachineBase::open());
    // The client is ended before its folder is removed. remove_all deletes the links themselves
    // and does not follow them into the real content.
    end();
    std::filesystem::remove_all(installed);
}

// Before the first visit there is no machine to name, hence "no_theme"; after a visit the sale
// carries the id of the machine just left, though the player is back in the lobby.
TEST_F(MachineScreenTest, ASaleInTheLobbyIsReportedWithTheMachineLeftLast) {
    logIn();
    client::Dialog::reportPurchaseDialog();
    enter();
    leave();
    client::Dialog::reportPurchaseDialog();
    EXPECT_TRUE(reports->heard.starts_with("sale:no_theme ")) << reports->heard;
    EXPECT_TRUE(reports->heard.ends_with("close sale:" + entryOf(FLORAL)->getIdName() + " ")) << reports->heard;
}

TEST_F(MachineScreenTest, TheBetIsChosenByStepsByHoldingAndFromTheGrid) {
    setPlayer(40, 10'000);  // 15,000 is allowed but too dear, 30,000 is locked
    open();
    EXPECT_FALSE(canTap("Bet_15000"));
    EXPECT_EQ(textOf("Bet_30000"), "30,000 Level 60");
    tap("Bet_300");
    // Choosing a bet closes the grid. The next option above 300 is 600, so 450 is not in the list,
    // which matters further down.
    EXPECT_FALSE(shows(GRID));
    tap(PLUS);
    EXPECT_EQ(textOf("Bet"), "600");
    hold(PLUS, 0.6);  // a step as the hold begins, one 0.3 seconds later, none at the release
    EXPECT_EQ(textOf("Bet"), "1,500");

    // Holding on stops at 9,000, the last bet that 10,000 coins can pay. There the button goes
    // dead and the grid comes up.
    hold(PLUS, 2);
    EXPECT_EQ(machine().getCurrentTotalBet(), 9000);
    EXPECT_FALSE(canTap(PLUS));
    EXPECT_TRUE(shows(GRID));
    back();
    EXPECT_FALSE(shows(GRID));
    hold(MINUS, 2);
    EXPECT_EQ(textOf("Bet"), "150");
    EXPECT_FALSE(canTap(MINUS));

    machine().setTotalBet(450);  // no option, as the bet of old free spins may be
    back();
    tap("BetHitZone");
    // Having been set once, 450 stays within reach of the steps: down from 600 comes 450, and from
    // there 300.
    tap("Bet_600");
    tap(MINUS);
    EXPECT_EQ(textOf("Bet"), "450");
    EXPECT_EQ(Core::spinCount, 0);

    // The bet of 300 is left behind on purpose, to see that the next visit begins with it.
    tap(MINUS);
    leave();
    enter();
    EXPECT_EQ(textOf("Bet"), "300");
}

TEST_F(MachineScreenTest, AFingerThatCameDownOnABetOrToStopTheReelsSpinsNone) {
    setPlayer(40, 1'000'000);
    open();
    // The grid closes under the finger while it is still down. Its release then falls on the
    // reels, where it must not start a spin.
    hold("Bet_300", 1);
    EXPECT_EQ(textOf("Bet"), "300");
    EXPECT_FALSE(shows(GRID));
    tap("BetHitZone");
    tap("BetSelectorPopout");  // between two bets, or on one
    run(0.5);
    EXPECT_FALSE(shows(GRID));
    EXPECT_EQ(Core::spinCount, 0);

    // One result for the tap on SPIN and one for the tapReels() of each round of the loop.
    force({LOSS, LOSS, LOSS});
    tap("SPIN");
    run(1);
    // Taken while the reels turn, since the stop button gives way to the spin button as soon as
    // they rest.
    const Rectangle stop = boundsOf("StopButton");
    // The reels are stopped once at the button and once on the reels themselves. Each round ends
    // by starting a new spin, which is the one the next round stops.
    for (const Point place : {Point{stop.x + stop.width / 2, stop.y + stop.height / 2}, Point{400, 180}}) {
        const int spins = Core::spinCount;
        fingerDown(place);
        waitFor("SpinButton");
        run(1);
        fingerUp();
        run(1);
        EXPECT_EQ(Core::spinCount, spins);
        tapReels();
        run(1);
        EXPECT_EQ(Core::spinCount, spins + 1);
    }
}

// Each pointer is judged by what it did when it came down. Finger 1 stopped the reels, so its
// release spins nothing; finger 2 came down on resting reels, so its release is the second spin.
TEST_F(MachineScreenTest, AFingerThatStoppedTheReelsSpinsNoneWhenAnotherHasComeDown) {
    using platform::window::PointerEvent;
    sitDown();
    force({LOSS, LOSS});
    tap("SPIN");
    run(1);
    touch(PointerEvent::DOWN, {400, 180}, 1);
    waitFor("SpinButton");
    run(1);
    touch(PointerEvent::DOWN, {420, 180}, 2);
    run(0.1);
    touch(PointerEvent::UP, {400, 180}, 1);
    run(1);
    EXPECT_EQ(Core::spinCount, 1);
    touch(PointerEvent::UP, {420, 180}, 2);
    run(1);
    EXPECT_EQ(Core::spinCount, 2);
}

TEST_F(MachineScreenTest, TheMainButtonSpinsStopsAndShowsTheWin) {
    sitDown();
    force({SMALL_WIN});
    tap("SPIN");
    run(0.4);
    // The bet cannot be changed while the reels turn, and is free again as soon as the win is
    // shown.
    EXPECT_FALSE(canTap(PLUS));
    tap("StopButton");
    // One second is less than the reels would need by themselves, so this holds only if the tap
    // has stopped them.
    EXPECT_TRUE(runUntil([this] { return !machine().isSpinning(); }, 1));
    const std::string win = std::to_string(result().getTotalWin());
    waitFor(support::Query(win).in("WinButton"));
    EXPECT_EQ(textOf("GamePays"), "GAME PAYS " + win);
    EXPECT_TRUE(canTap(PLUS));
    waitFor("SpinButton");
    comeToRest();
    expectBalancedBooks();
    EXPECT_EQ(experience(), server.player().xp);
    EXPECT_EQ(Core::machineStats->getLifetimeSpinCount(), 1);
}

// The names over the buttons need some seconds of quiet to appear, hence the long waits before
// both checks that they are there.
TEST_F(MachineScreenTest, TheNamesOverTheButtonsGiveWayToANotice) {
    using client::quests::events::QuestNotificationEvent;
    sitDown();
    run(5);
    EXPECT_TRUE(shows("BET"));
    Core::eventBus->dispatchEvent(QuestNotificationEvent(QuestNotificationEvent::SHOW));
    run(0.6);
    EXPECT_FALSE(shows("BET"));
    Core::eventBus->dispatchEvent(QuestNotificationEvent(QuestNotificationEvent::HIDE));
    run(5);
    EXPECT_TRUE(shows("BET"));
}

TEST_F(MachineScreenTest, ALargeWinGivesTheButtonBackThoughFiveInARowIsToldAfterIt) {
    sitDown();
    spin(R"({"mbw": 1, "fiar": 1, "fsw": 0, "cp": 0})");
    comeToRest();
    // The extra six seconds leave room for anything told late, so the spin button must be there
    // for good and not just for a moment.
    run(6);
    EXPECT_TRUE(shows("SpinButton"));
}

TEST_F(MachineScreenTest, TheWinStaysUnderAFingerThatTakesIt) {
    sitDown();
    force({SMALL_WIN, SMALL_WIN, LOSS});
    // Gives the moment at which the win appears, from which the first round measures how long it
    // stays.
    const auto win = [this] {
        tap("SPIN");
        waitFor("WinButton");
        return platform::Clock::now();
    };
    const Milliseconds shownAt = win();
    waitFor("SpinButton");
    const double seconds = Seconds(platform::Clock::now() - shownAt).count();
    win();
    // Presses 0.4 seconds before the win would go and lets go 0.4 seconds after. The release must
    // still count as a tap on the win and start the third spin.
    run(seconds - 0.4);
    hold("WinButton", 0.8);
    run(0.5);
    EXPECT_EQ(Core::spinCount, 3);
}

TEST_F(MachineScreenTest, HoldingSpinsOnUntilATapOrADialog) {
    sitDown();
    // The first hold uses one result and the second the next three, with the win in the middle;
    // the spin before the alert uses the fifth.
    force({LOSS, LOSS, SMALL_WIN, LOSS, LOSS, LOSS, LOSS});
    // At 0.9 seconds a hold is still an ordinary press and gives one spin; at 1.3 seconds it has
    // switched to spinning by itself.
    hold("SPIN", 0.9);
    comeToRest();
    EXPECT_EQ(Core::spinCount, 1);

    hold("SPIN", 1.3);
    waitUntil([] { return Core::spinCount == 4; }, "spins by themselves, past a win");
    tap("AUTO");
    run(15);
    EXPECT_EQ(Core::spinCount, 4);

    hold("SPIN", 1.3);
    // The alert comes while the fifth spin runs. That spin is played out, no other follows, and
    // auto spin is switched off rather than paused.
    Dialog::openAlert("Hello");
    run(15);
    EXPECT_EQ(Core::spinCount, 5);
    EXPECT_FALSE(shows("AutoButton"));
}

TEST_F(MachineScreenTest, TheConfigurationCanSwitchAutoSpinOff) {
    // Set before the client starts. Under this key the value "0" is the one that takes auto spin
    // away.
    server.configure("hide_autospin", "0");
    sitDown();
    EXPECT_FALSE(shows("HOLD FOR AUTO"));
    force({LOSS});
    // Longer than the 1.3 seconds that start auto spin elsewhere, yet here it is a single spin.
    hold("SPIN", 1.5);
    run(15);
    EXPECT_EQ(Core::spinCount, 1);
}

TEST_F(MachineScreenTest, OnlyALongAndFastSwipeUpOrDownSpins) {
    sitDown();
    // In order: fast but too short, long but too slow, sideways, then a good swipe down and one
    // up. The same 120 units spin in 0.1 seconds and not in one.
    const struct {
        Point by;
        double seconds;
        int spins;
    } cases[] = {{{0, 60}, 0.04, 0}, {{0, 120}, 1, 0}, {{200, 0}, 0.1, 0}, {{0, 120}, 0.1, 1}, {{0, -120}, 0.1, 1}};
    for (const auto& [by, seconds, spins] : cases) {
        const int before = Core::spinCount;
        force({LOSS});
        dragAt({400, 220}, by, seconds);
        comeToRest();
        EXPECT_EQ(Core::spinCount - before, spins) << by.x << "," << by.y << " in " << seconds;
    }
}

TEST_F(MachineScreenTest, FreeSpinsAreCountedDownAtAFixedBetAndBringNoExperience) {
    sitDown();
    spin(FREE_SPINS);
    waitForReels();
    run(0.5);
    EXPECT_FALSE(canTap("SpinButton"));  // it rests until they begin
    // More results than there are free spins, so that none is left to chance. The second is a win,
    // to give the round something to pay.
    for (int i = 0; i < 30; ++i) force({i == 1 ? SMALL_WIN : LOSS});
    waitUntil([this] { return machine().freeSpinsModel().turnFreeSpinCount == 5; }, "the first free spins");
    waitFor(support::Query("1").in("FreeSpinsLeft"));
    EXPECT_FALSE(canTap(PLUS));
    waitFor(support::Query("0").in("FreeSpinsLeft"));
    EXPECT_TRUE(shows("FREE SPINS – ALL WINS 2X"));
    // The machine may still be about to show the end or the dialog may already be open, so either
    // will do.
    waitUntil([] { return Gui::machine->showEndFreeSpin() || !Core::dialogEngine->isEmpty(); }, "their end");
    comeToRest();
    EXPECT_FALSE(shows("FreeSpinsBand"));
    EXPECT_TRUE(canTap(PLUS));
    waitFor("SpinButton");
    expectBalancedBooks();
    EXPECT_EQ(experience(), server.player().xp);
}

// The second result brings further free spins and coins at once. The coins must appear in the win
// of the free spins and not be lost behind the new award.
TEST_F(MachineScreenTest, CoinsThatComeWithMoreFreeSpinsAreToldToo) {
    sitDown();
    force({FREE_SPINS, R"({"fsw": 1, "gp": 1, "bw": 0, "fiar": 0, "cp": 0})"});
    force(LOSS, 60);
    spin();
    waitUntil([this] { return machine().model().wasFreeSpin && !machine().isSpinning(); }, "the first free spin");
    run(2);
    EXPECT_TRUE(shows(support::Query(std::to_string(result().getTotalWin())).in("FreeSpinsWin")));
}

// The round is broken off twice, once by leave() and once by comeBack(). The dialog must still
// name all the spins awarded and everything won since the award, not only what the last visit saw.
TEST_F(MachineScreenTest, TheEndOfFreeSpinsTellsOfAllThoughTheRoundWasInterrupted) {
    sitDown();
    force({FREE_SPINS, SMALL_WIN, SMALL_WIN, SMALL_WIN});
    force(LOSS, 30);
    spin();
    const auto playUntil = [this](int played) {
        // The count of played spins goes on across visits, so waiting for 2 after coming back
        // means one more spin, not two.
        waitUntil([&] { return machine().freeSpinsModel().turnFreeSpinCount == played && !machine().isSpinning(); },
                  "free spins");
    };
    waitUntil([this] { return machine().getFreeSpinCount() > 0; }, "the award");
    // Both are read before the first free spin: the number left still equals the number awarded,
    // and the difference in coins later is what the round has won.
    const int spins = machine().getFreeSpinCount();
    const std::int64_t before = server.player().coins;
    playUntil(1);
    leave();
    enter();
    playUntil(2);
    comeBack();
    enter();
    const auto end = waitForDialog<EndFreeSpinDialog>();
    const std::int64_t won = server.player().coins - before;
    EXPECT_GT(won, 0);
    EXPECT_TRUE(shows("YOU COMPLETED " + std::to_string(spins) + " FREE SPINS!"));
    EXPECT_TRUE(shows(Core::localString->calculateCurrency(static_cast<double>(won))));
    shoot("screen-resumed-round");
}

// The player leaves a second after the spin began, before the stars have carried the experience to
// the bar; the client's count must be right regardless.
TEST_F(MachineScreenTest, TheLobbyHasTheExperienceOfASpinWhoseStarsStillFly) {
    sitDown();
    force({LOSS});
    tap("SPIN");
    run(1);
    leave();
    EXPECT_EQ(experience(), server.player().xp);
}

TEST_F(MachineScreenTest, ALevelUpFindsItsStarsLandedAndTheReelsAtRest) {
    sitDown();
    spinToTheNextLevel();
    run(0.8);
    // Makes sure that stars really are in the air, as the check for none under the dialog would
    // otherwise prove nothing.
    EXPECT_GT(Gui::iconSwarm->getUI()->getContainer()->getChildCount(), 0U);
    tap("STOP");
    waitForDialog<AbstractLevelUpDialog>();
    EXPECT_EQ(Gui::iconSwarm->getUI()->getContainer()->getChildCount(), 0U);
    EXPECT_FALSE(shows("STOP"));
    shoot("screen-level-up");
}

// The first tap takes the win. One below the bet has then been told; any other ends with the second tap.
TEST_F(MachineScreenTest, ADoubleTapOnAWinSpinsNothingBeneathTheLevelThatCameWithIt) {
    sitDown();
    int spins = 0;
    for (const char* ratio : {R"("winRatioMax": 0.9)", R"("winRatioMin": 2)"}) {
        SCOPED_TRACE(ratio);
        // Each round needs a new level of its own, so the experience is raised again.
        server.changePlayer([](server::Player& player) { player.xp = 1'000'000; });
        spin(R"({"gp": 1, "bw": 0, "fiar": 0, "fsw": 0, "cp": 0, )" + std::string(ratio) + "}");
        waitForReels();
        run(0.5);
        tapReels();
        tapReels();
        waitForDialog<AbstractLevelUpDialog>();
        // One spin in each round: neither of the two taps may have started another under the
        // dialog.
        EXPECT_EQ(Core::spinCount, ++spins);
        tap("Collect");
        comeToRest();
    }
}

TEST_F(MachineScreenTest, HomeInMidSpinLosesNeitherWinNorExperienceThoughTheNextVisitHasBegun) {
    sitDown();
    // The reply to the coming spin is lost, so the spin is still unsettled when the player goes
    // home.
    loseNextReply();
    force({SMALL_WIN});
    tap("SPIN");
    // A weak pointer tells when the old panel goes without keeping it alive. It has to stay until
    // its reply has been booked, even with a new visit loading.
    const std::weak_ptr<MachinePanel> left = weakFrom(Gui::machine);
    tap("HomeButton");
    waitUntilGone("SpinButton");
    run(0.1);
    startLoading();
    EXPECT_FALSE(left.expired());
    waitUntil([&] { return left.expired() && MachineBase::open(); }, "the reply, and the new visit");
    comeToRest();
    expectBalancedBooks();
    EXPECT_EQ(experience(), server.player().xp);
    // The old panel goes after the new visit has begun, and must not take the new machine's bar
    // out of the global with it.
    EXPECT_EQ(Gui::hud, Gui::machine->getHud().get());
}

// At the way home there is a test of its own.
TEST_F(MachineScreenTest, NoCardLeadsAwayBetweenABonusWinAndItsGame) {
    sitDown();
    spin(BONUS_GAME);
    waitUntil([] { return Gui::machine->awaitsBonus(); }, "the reply");
    // Sent in the gap between the reply with the bonus and the start of its game. The request must
    // come to nothing, so the bonus game opens and Pearl Pirates does not.
    Core::eventBus->dispatchEvent(AppLoadMachineEvent(AppLoadMachineEvent::LOAD_MACHINE, PEARL_PIRATES));
    waitFor("BonusGame");
    comeToRest();
    expectBalancedBooks();
}

// Each time the player goes half a second after the spin, before the level-up is shown: to another
// machine, to the lobby in mid-loading, and through a restart. Balanced books mean the prize was
// paid neither twice nor not at all.
TEST_F(MachineScreenTest, ALevelUpThatWaitsIsPaidOnceAcrossAnotherMachineAndARestart) {
    sitDown();
    spinToTheNextLevel();
    run(0.5);
    Core::eventBus->dispatchEvent(AppLoadMachineEvent(AppLoadMachineEvent::LOAD_MACHINE, PEARL_PIRATES));
    waitFor("SpinButton");
    play(LOSS);
    run(10);
    comeToRest();
    expectBalancedBooks();

    spinToTheNextLevel();
    run(0.5);
    Core::eventBus->dispatchEvent(AppLoadMachineEvent(AppLoadMachineEvent::LOAD_MACHINE, FLORAL));
    Core::app->gotoLobby();  // while it loads
    waitForDialog<AbstractLevelUpDialog>();
    comeToRest();
    expectBalancedBooks();

    enter();
    spinToTheNextLevel();
    run(0.5);
    Core::app->restart();
    waitUntilLoaded();
    enter();
    play(LOSS);
    run(10);
    // After a restart the level-up is not shown again, though its prize is in the books.
    EXPECT_FALSE(dialog());
    expectBalancedBooks();
}

TEST_F(MachineScreenTest, ARestartMayComeAtAnyMomentOfTheLoading) {
    logIn();
    // Restarts at once, shortly after the start and well into the loading. The visit at the end
    // shows that a machine can still be opened afterwards.
    for (const double seconds : {0.0, 0.3, 0.9}) {
        startLoading();
        run(seconds);
        Core::app->restart();
        waitUntilLoaded();
        EXPECT_FALSE(shows("MachineLoading"));
    }
    enter();
}

TEST_F(MachineScreenTest, AJackpotChangesTheGridAndRaisesTheFirstBet) {
    using client::jackpots::events::JackpotEvent;
    setPlayer(20, 10'000);
    open();
    // A jackpot of another machine must leave this grid as it was.
    Core::eventBus->dispatchEvent(JackpotEvent(JackpotEvent::ACTIVATED, {.machineId = "another", .coinValue = 5}));
    EXPECT_FALSE(shows("OR HIGHER TO QUALIFY"));
    const Jackpot jackpot{.machineId = "floral", .coinValue = 1234567.89, .minimumBet = 1000};
    Core::eventBus->dispatchEvent(JackpotEvent(JackpotEvent::ACTIVATED, jackpot));
    EXPECT_TRUE(shows("1234567"));
    EXPECT_FALSE(shows("JackpotTick"));
    // Called by hand to have the first bet chosen anew with the jackpot known. The lowest bet that
    // reaches the minimum of 1,000 is 1,500, as the one before it is 900, and only then does the
    // tick appear.
    Gui::machine->getHud()->getBetSelector().onMachineLoaded();
    EXPECT_EQ(textOf("Bet"), "1,500");
    EXPECT_TRUE(shows("JackpotTick"));
    shoot("screen-jackpot");
    Core::eventBus->dispatchEvent(JackpotEvent(JackpotEvent::DEACTIVATED, jackpot));
    EXPECT_FALSE(shows("OR HIGHER TO QUALIFY"));
}

TEST_F(MachineScreenTest, TheBarShrinksWithAScreenThatNarrows) {
    sitDown();
    base::Gate::enter([this] { stage->resize(support::TABLET.width, support::TABLET.height); });
    tap("BetHitZone");
    tap("Bet_900");
    tap(PLUS);
    EXPECT_EQ(textOf("Bet"), "1,500");
    spin(SMALL_WIN);
    waitFor("DOUBLE!");
    run(1);
    shoot("screen-narrowed");
    // The plus button must end at least 30 units left of the middle, or the bar would run under
    // the main button.
    EXPECT_LT(boundsOf(PLUS).right(), Core::screenWidth / 2 - 30);
}

TEST_F(MachineScreenTest, EachShapeOfTheScreenHasItsOwnSafeZone) {
    sitDown();
    // Resizes the running machine and gives the lower bound it then uses.
    const auto foot = [this](const support::Shape& shape) {
        base::Gate::enter([&] { stage->resize(shape.width, shape.height); });
        run(0.5);
        shoot(std::string("screen-resized-") + shape.name, Checks::NONE);
        return machine().getMachineSettings().boundSettings.bottom;
    };
    const double wide = machine().getMachineSettings().boundSettings.bottom;
    EXPECT_NE(foot(support::TABLET), wide) << "the sheet has nothing for this shape";
    // Going back must bring the first value again, so the bound follows the shape and does not
    // keep what the tablet set.
    EXPECT_EQ(foot(support::TELEVISION), wide);
}

TEST_F(MachineScreenTest, BesideThreeReelsStandsThePaytable) {
    sitDown();
    EXPECT_FALSE(shows("PAYTABLE"));
    // The count is three only while the box is built, which is when it picks its layout. It goes
    // back to five straight after, since the machine itself still has five reels.
    machine().getMachineSettings().reelCount = 3;
    machine().getMachineSettings().showLineNumbers = false;
    show(create<client::ui::panels::hud::RightHUDBox>(sharedFrom(Core::persistanttextureGroup), machine()));
    machine().getMachineSettings().reelCount = 5;
    EXPECT_TRUE(shows("30 Lines"));
    EXPECT_LT(boundsOf("PAYTABLE").x, 700);
    shoot("screen-three-reels");
}

TEST_F(MachineScreenTest, TheBackLayerIsAsWideAsTheScreenAndShowsOnlyWhatAnOfferPutsIntoIt) {
    sitDown();
    const auto layer =
        show(create<client::ui::panels::machine::hud::MachineHUDBackUI>(sharedFrom(Core::persistanttextureGroup)));
    EXPECT_EQ(layer->getWidth(), Core::screenWidth);
    // Empty, the layer has no height; its width alone lets an offer attach to the right edge of
    // the screen.
    EXPECT_EQ(layer->getHeight(), 0);

    const auto offer = Core::injector->getInstance<IThemeHelper>().picture("dialogs.emblem.Coins");
    offer->attachRight();
    layer->getPlayerSegmentationOfferUIGroup().addChild(offer);
    EXPECT_NEAR(offer->getGlobalBounds().x + offer->getWidth(), Core::screenWidth, 1);
    shoot("screen-back-layer");
}

TEST_F(MachineScreenTest, TheTutorialKeepsThePlayerInTheMachineUntilItIsOver) {
    using namespace client::cheststutorial;
    logIn();
    auto& tutorial = Core::injector->getInstance<ChestTutorialModel>();
    // Set before the visit, so that the machine opens with a stage still to come and without a way
    // home.
    tutorial.stagesRemaining = {{enums::ChestTutorialStageTypeEnum::WELCOME}};
    enter();
    EXPECT_FALSE(shows("HomeButton"));
    // The list is emptied before the event goes out, so whoever hears it finds no stage left.
    tutorial.stagesRemaining->clear();
    Core::eventBus->dispatchEvent(
        events::ChestStagedTutorialEvent(events::ChestStagedTutorialEvent::TUTORIAL_COMPLETED));
    tap("HomeButton");
    waitFor("Tile_floral");
}

TEST_F(MachineScreenTest, APendingBonusWithoutAGameLeavesAPlayableMachine) {
    logIn();
    // The flag is true here, unlike in startLoading(): the machine is entered as if a bonus were
    // waiting, though none will open.
    Core::app->gotoMachineFromLobby(entryOf(PEARL_PIRATES), true);
    waitFor("MainMachineButton");
    comeToRest();
    play(R"({"gp":0,"fsw":0})");
    expectBalancedBooks();
}

// It ends at a word of the test's.
struct PlainBonus : bonus::BaseBonusGame {
    void loadResources(ResourceCacheRequest&, TextureGroup&) override { calls += "load "; }
    bool isResourcesLoaded() const override { return true; }
    void init() override { calls += "init "; }
    void start() override { calls += "start "; }
    // Only a flag, since ticks come with the frames and would flood the string that records the
    // order of the other calls.
    void tick(double) override { isTicked = true; }

    std::string calls;
    bool isTicked = false;
};

// Runs the same fixture once for each screen shape, which a test reads with GetParam().
class MachineScreenLookTest : public MachineScreenTest, public testing::WithParamInterface<support::Shape> {};

TEST_P(MachineScreenLookTest, ABonusGameTakesTheScreenOnEachBackgroundAndGivesItBack) {
    // Stands in for the server's bonus reply. It sends back the "crashCollect" it was asked with,
    // so the test can see which flag the panel passed on.
    server.addMessage("bonusGame", [](server::Player&, const Value& request) {
        return Value::object({{"result", Value::object({{"winAmount", 0}, {"asked", request["crashCollect"]}})}});
    });
    // A machine without a game of its own, whose "bonusBg" would come first.
    setPlayer(40, 1'000'000);
    open(GetParam(), SILVER_SCREEN);
    back();
    const auto package = create<ResourceCacheRequest>(Gui::machine->getTheme()->getMachineUrl());
    Core::fileManager->execute(package);
    support::ContactSheet sheet(std::string("screen-bonus-") + GetParam().name);
    const struct {
        const char* name;
        bool master, dynamic, locked, byShape;
    } backgrounds[] = {{"master", true, false, false, false},
                       {"dynamic", false, true, false, false},
                       {"locked", false, false, true, false},
                       {"live", false, false, false, false},
                       {"by the screen's shape", true, false, false, true}};
    for (const auto& [name, master, dynamic, locked, byShape] : backgrounds) {
        // This row has the same settings as the first and differs only by the atlas. As nothing
        // takes the atlas out again, the row must stay last.
        if (byShape) {
            machine().getMachineTextureGroup().loadAtlasFromBytes(
                files::read(support::Content::install() / "fixtures/backgrounds.ztex").value());
        }
        MachineSettings& settings = machine().getMachineSettings();
        settings.useStandardMasterForBonusBg = master;
        settings.useStandardDynamicMasterForBonusBg = dynamic;
        settings.lockBonusToMachineBg = locked;
        const auto game = create<PlainBonus>();
        auto panel = create<BonusPanel>(game, MachineBase::open(), package, locked);
        // Connected before the panel is shown, as this is how the machine comes back when the
        // bonus ends.
        panel->signalEnded.add(Gui::machine, &MachinePanel::restoreFromBonus);
        panel->requestResult({});
        Core::app->showBonus(panel);
        panel->loadBonus();
        EXPECT_EQ(game->calls, "");  // the result comes first
        waitFor("Loading...");
        EXPECT_TRUE(Gui::bgUIObject->getUI()->getVisible());  // the machine is hidden
        EXPECT_EQ(panel->getResultObject()["asked"].toBool(), locked);
        // The test lets go of its panel, so from here it lives only by what the program itself
        // holds.
        panel = nullptr;

        game->signalResourcesLoaded.dispatch();
        back();
        run(0.2);
        // The exact string shows that each step came once and in this order, and none before the
        // result was there.
        EXPECT_EQ(game->calls, "load init start ");
        EXPECT_TRUE(game->isTicked);
        EXPECT_FALSE(shows("SpinButton"));
        sheet.add(look(), name);
        game->signalAllGamesComplete.dispatch();
        run(1);
        EXPECT_TRUE(canTap("SpinButton"));
    }
}

TEST_P(MachineScreenLookTest, EveryStateFits) {
    // Set before the log in. The tablet gets French, so one shape is also tried with texts of
    // another language.
    if (GetParam().width == support::TABLET.width) language = "fr_FR";
    setPlayer(20, 12'345'678);
    logIn(GetParam());
    support::ContactSheet sheet(std::string("screen-states-") + GetParam().name);
    startLoading();
    run(0.5);
    sheet.add(look(), "loading");
    waitFor(GRID);
    run(0.6);
    sheet.add(look(), "bets");
    back();
    run(6.1);
    sheet.add(look(), "waiting");
    // The tap takes the first win. The hold further down spins on by itself through the loss to
    // the free spins, which then begin with two wins.
    force({SMALL_WIN, LOSS, FREE_SPINS, SMALL_WIN, SMALL_WIN});
    tap("SPIN");
    run(0.6);
    sheet.add(look(), "spinning");
    waitFor("WinButton");
    run(1);
    sheet.add(look(), "win");
    comeToRest();
    hold("MainMachineButton", 1.2);
    sheet.add(look(), "auto");
    waitFor("FreeSpinsBand");
    waitFor(support::Query("*0").in("FreeSpinsWin"));
    // The pictures wait for a free spin to end, so that its win is already counted in the band.
    waitUntil([this] { return machine().model().wasFreeSpin && !machine().isSpinning(); }, "a free spin's end");
    run(0.8);
    sheet.add(look(), "free spins");
    shoot(std::string("screen-free-") + GetParam().name);
}

// Only the look tests run for every shape; the others keep to the television unless they resize.
INSTANTIATE_TEST_SUITE_P(Shapes, MachineScreenLookTest, support::SHAPES, support::shapeName);

}  // namespace
