/*
 * Checks three scatter machines for what sets them apart: leaves that cover the ends of a round,
 * music that builds in stages, a welcome card, and respins. ScatterMachineTest gives the tests a
 * visit() that brings a machine to rest past its opening dialogs, and playOn(), which proves that
 * it still takes a spin and that the books balance. Results are either queued on the server or
 * asked for through console values that staff may set. Sounds are checked through Ear, by the
 * names of those started or still running. Two further tests run on all three machines.
 */
#include <gmock/gmock.h>

#include "debug/Console.h"
#include "debug/gallery/DialogGallery.h"
#include "machine/MachineSymbol.h"
#include "machine/component/freespins/IFreeSpinsComponent.h"
#include "machine/component/highlimit/HighLimitWelcomeDialog.h"
#include "machine/theme/dorezudazadov/DorezudAzadovDialogs.h"
#include "machine/theme/dorezudazadov/DorezudAzadovForegroundComponent.h"
#include "machine/theme/ridurazoz/RidurAzozDialogs.h"
#include "main/Dialog.h"
#include "main/paytable/views/PayTableDialog.h"
#include "support/Ear.h"
#include "support/MachineVisit.h"

namespace {

using machine::component::highlimit::HighLimitWelcomeDialog;
using machine::theme::dialogs::ThemedEndFreeSpinDialog;
using machine::theme::dialogs::ThemedFreeSpinsDialog;
using machine::theme::dialogs::ThemedRetriggerDialog;
using support::Ear;
using testing::ElementsAre;
using testing::IsEmpty;
using testing::UnorderedElementsAre;

struct ScatterMachine {
    int id;
    std::string name;

    friend void PrintTo(const ScatterMachine& machine, std::ostream* out) { *out << machine.name; }
};
const ScatterMachine TEMPLE{support::MachineVisit::TIGER_TEMPLE, "temple"};
const ScatterMachine TERRACE{support::MachineVisit::PEACOCK_TERRACE, "terrace"};
const ScatterMachine COMET{support::MachineVisit::WILD_COMET, "comet"};

class ScatterMachineTest : public testing::Test, public support::MachineVisit {
protected:
    void visit(const ScatterMachine& which, const support::Shape& shape = support::TELEVISION) {
        unlock(which.id);
        open(shape, which.id);
        if (which.id == TERRACE.id) {
            waitForDialog<HighLimitWelcomeDialog>();
            shoot(std::string("terrace-welcome-") + shape.name);
            // The dot matches any single character, so the thousands separator may vary with the
            // language, as in 1,250.
            EXPECT_THAT(textOf("HighLimitWelcomeDialog_costMinText"), testing::MatchesRegex("1.250"));
            tapShade();
            waitForNoDialog();
        }
        if (shows("BetSelectorPopout")) back();
        run(0.5);
    }
    bool hasLeaves() const {
        using machine::theme::dorezudazadov::DorezudAzadovForegroundComponent;
        // The cast is to a reference and throws on a machine with another foreground, so this may
        // be asked of the temple only.
        return dynamic_cast<DorezudAzadovForegroundComponent&>(machine().getForegroundComponent()).hasLeaves();
    }
    void expectReelsToShowTheResult() {
        for (int reel = 0; reel < 3; ++reel) {
            // Compares the symbols standing on the reels with the displayed state of the result,
            // so the reels must have stopped. Only reels 0 to 2 are compared, also on machines
            // with five.
            const auto shown = machine().getReelMachineSymbols(reel, 3);
            for (int row = 0; row < 3; ++row) {
                EXPECT_EQ(shown[row]->getId(), result().getSymbolId(reel, row, SpinResultComponent::STATE_DISPLAY));
            }
        }
    }
    // The machine takes a further spin, and nobody owes anything.
    void playOn() {
        comeToRest();
        play(SMALL_WIN);
        expectBalancedBooks();
    }
};

TEST_F(ScatterMachineTest, TheTerracesWelcomeGoesWithIt) {
    unlock(TERRACE.id);
    open(support::TELEVISION, TERRACE.id);
    const auto welcome = waitForDialog<HighLimitWelcomeDialog>();
    leave();
    EXPECT_TRUE(welcome->isClosed());
    enter(TERRACE.id);
    // The second visit ends before the welcome has come up. The second that follows gives a late
    // one time to appear in the lobby, where the dialog engine has to stay empty.
    leave();  // before it has opened
    run(1);
    EXPECT_TRUE(Core::dialogEngine->isEmpty());
}

TEST_F(ScatterMachineTest, LeavesCoverTheStartAndTheEndOfTheTemplesFreeSpins) {
    server.setStaff(true);
    visit(TEMPLE);
    Ear ear(*this);
    debug::Console::set("untamed_test_feature", "fs_true");
    spin();
    run(0.5);
    // The half second lets the spin go out with the test value. It is reset before the free spins,
    // which are to take the results queued below.
    debug::Console::set("untamed_test_feature", "NA");
    force(SMALL_WIN);
    force(R"({"symbols": [[7, 1, 3], [5, 6, 1], [9, 8, 5], [3, 6, 9], [5, 6, 9]]})");
    force(LOSS, 9);
    strip("temple-suspense", 9);
    waitUntil([this] { return hasLeaves(); }, "the leaves");
    strip("temple-leaves", 1.6);
    // A tap beside the award card does not close it: its text is still read afterwards, and only
    // START begins the round.
    tapShade();
    run(1);
    shoot("temple-award");
    EXPECT_EQ(textOf("txt_numFreeSpin"), "8");
    tap("START");
    run(1.1);
    EXPECT_FALSE(hasLeaves());
    waitForReels();
    run(0.6);
    shoot("temple-free");
    EXPECT_EQ(Ear::volumeOf("FreeSpinReelsBG_L1"), 0.3);

    waitUntil([this] { return dialog<ThemedRetriggerDialog>() != nullptr; }, "the retrigger");
    run(1);
    shoot("temple-retrigger");
    EXPECT_FALSE(hasLeaves());

    ASSERT_TRUE(runUntil([this] { return dialog<ThemedEndFreeSpinDialog>() != nullptr; }, 200));
    run(1.6);
    shoot("temple-end");
    EXPECT_EQ(textOf("txt_payout"), std::to_string(machine().getTurnFreeSpinPayout()));
    EXPECT_TRUE(Ear::find("FreeSpinsEndDialog"));
    run(2);
    // Two cards follow each other at the end. The themed one shows the payout and gives way by
    // itself; ruling it out here makes sure that the second one is up, with the leaves behind it.
    ASSERT_TRUE(dialog<EndFreeSpinDialog>() && !dialog<ThemedEndFreeSpinDialog>());
    EXPECT_TRUE(hasLeaves());
    back();
    run(2);
    EXPECT_FALSE(hasLeaves());
    playOn();
}

TEST_F(ScatterMachineTest, TheTemplesStemsComeInStages) {
    visit(TEMPLE);
    Ear ear(*this);
    EXPECT_THAT(ear.take("ReelsBG"), ElementsAre("ReelsBG_L1"));
    run(16);
    EXPECT_THAT(ear.take("ReelsBG"), IsEmpty());
    spin(LOSS);
    // The first spin starts both stems together, in no fixed order. Left alone, the second starts
    // again within 15.5 seconds; a win then stops it, and the next spin begins with the first stem
    // alone.
    EXPECT_THAT(ear.take("ReelsBG"), UnorderedElementsAre("ReelsBG_L1", "ReelsBG_L2"));
    run(15.5);
    EXPECT_THAT(ear.take("ReelsBG"), ElementsAre("ReelsBG_L2"));
    spin(SMALL_WIN);
    EXPECT_TRUE(Ear::find("SpinStart")) << "the stems run on, and answer no tap";
    waitForReels();
    EXPECT_FALSE(Ear::find("ReelsBG_L2"));
    spin(LOSS);
    EXPECT_THAT(ear.take("ReelsBG"), ElementsAre("ReelsBG_L1"));
    leave();
    run(20);
    EXPECT_THAT(ear.take("ReelsBG"), IsEmpty());
    EXPECT_THAT(Ear::sounding(), testing::Not(IsEmpty())) << "the lobby's music";
}

TEST_F(ScatterMachineTest, TheTerracesBonusSpinsHaveTheirOwnDialogsAndMusic) {
    visit(TERRACE);
    force(R"({"symbols": [[8, 7, 10, 1], [1, 15, 3, 9], [15, 8, 6, 3], [5, 1, 3, 8], [10, 6, 4, 15]]})");
    // This falls on the first free spin, so a second award follows the first, and the loop below
    // meets the same kind of dialog twice. The 28 results after it serve the rest of the round.
    force(FREE_SPINS);
    force(SMALL_WIN, 2);
    force(LOSS, 26);
    spin();
    strip("terrace-spin", 9);
    shoot("terrace-scatters");
    for (const char* award : {"terrace-award", "terrace-retrigger"}) {
        waitForDialog<ThemedFreeSpinsDialog>();
        run(1);
        shoot(award);
        EXPECT_TRUE(Ear::find("FreeSpinReelsBG_L1"));
        tapShade();
        // The music belongs to the card and has to stop with the tap that closes it, without any
        // time passing.
        EXPECT_FALSE(Ear::find("FreeSpinReelsBG_L1"));
    }
    run(1);
    waitForReels();
    expectReelsToShowTheResult();
    ASSERT_TRUE(runUntil([this] { return dialog<ThemedEndFreeSpinDialog>() != nullptr; }, 300));
    run(1);
    shoot("terrace-end");
    EXPECT_TRUE(Ear::find("FreeSpinsEndDialog"));
    tap("OK");
    playOn();
}

TEST_F(ScatterMachineTest, TheCometRespinsAndBumps) {
    server.setStaff(true);
    visit(COMET);
    EXPECT_TRUE(Ear::find("Orbit"));
    for (const std::string test : {"win_win", "lose_lose", "lose_win", "win_lose"}) {
        SCOPED_TRACE(test);
        debug::Console::set("wcs_test_feature", "respin_" + test);
        spin();
        if (test == "win_win") strip("comet-respin", 9, 12);
        waitFor("SpinButton");
        // The button must not only appear but stay: two seconds later it would be gone again if
        // the win were shown a second time.
        run(2);
        EXPECT_TRUE(shows("SpinButton")) << "the win came back";
        comeToRest();
        EXPECT_TRUE(result().hasRespin());
        EXPECT_FALSE(shows("STOP"));
        expectReelsToShowTheResult();
        expectBalancedBooks();
    }
    debug::Console::set("wcs_test_feature", "NA");
    // The two lists differ only in the third reel, 6 against 7, so that is the reel with a bump to
    // show.
    spin(R"({"indexes": [0, 5, 6], "pbridx": [0, 5, 7]})");
    strip("comet-bump", 6, 12);
    comeToRest();
    EXPECT_GT(result().getTotalWin(), 0);
    expectReelsToShowTheResult();

    // Which of the two tunes is playing depends on the spins before, so it is noted here. After
    // the large win the other one has to play.
    const bool wasOrbit = Ear::find("Orbit") != nullptr;
    spin(R"({"symbols": [[4, 3, 5], [4, 3, 5], [4, 3, 5]]})");
    waitForReels();
    run(2);
    shoot("comet-large-win");
    playOn();
    EXPECT_TRUE(Ear::find(wasOrbit ? "Flyby" : "Orbit"));
}

TEST_F(ScatterMachineTest, NoStopStaysAfterARespinThatWinsFreeSpins) {
    visit(COMET);
    spin(R"({"prp": 1, "fsw": 1, "cp": 0})");
    waitForReels();
    waitUntil([this] { return machine().isRespinComplete(); }, "the respin");
    run(0.3);
    EXPECT_FALSE(shows("StopButton"));
}

TEST_F(ScatterMachineTest, TheCometsFreeSpinsHaveStyledDialogs) {
    visit(COMET);
    force(R"({"symbols": [[8, 1, 6], [7, 1, 5], [6, 1, 4]]})");
    force(R"({"symbols": [[8, 3, 6], [7, 27, 5], [6, 3, 4]]})");
    force(FREE_SPINS);
    force(LOSS, 14);
    // One press starts it all; the other queued results go to the spins that follow by themselves.
    spin();
    strip("comet-suspense", 6);
    waitFor("btnTapToStart");
    run(1);
    shoot("comet-award");
    tap("btnTapToStart");
    run(1.5);
    waitForReels();
    run(1);
    shoot("comet-free");
    EXPECT_TRUE(Ear::find("Nebula"));
    ASSERT_TRUE(runUntil([this] { return shows("btnClose"); }, 300));
    tapShade();  // as one who taps through the spins
    run(1);
    shoot("comet-end");
    EXPECT_TRUE(shows("btnClose"));
    back();
    playOn();
    EXPECT_FALSE(Ear::find("Nebula"));
}

TEST_F(ScatterMachineTest, TheLobbyFindsTheCometByItsThreeReels) {
    unlock(COMET.id);
    launch();
    run(1);
    shoot("comet-lobby");
    tap("3 Reel");
    run(1);
    // The first machine has five reels, so its tile has to vanish under this filter.
    EXPECT_FALSE(shows("Tile_floral"));
    tap("Tile_wildcometstar");
    waitUntil([] { return MachineBase::open() != nullptr; }, "the machine");
}

TEST_F(ScatterMachineTest, TheCardsHoldTheirFrenchWords) {
    const auto look = [this](const std::string& name) {
        run(1);
        shoot("french-" + name);
        // An assertion that fails in a lambda leaves only the lambda. The missing dialog is then
        // not touched, and the test goes on with the next card.
        ASSERT_TRUE(dialog());
        dialog()->close();
        waitForNoDialog();
    };
    const auto lookAtRows = [&](std::string_view beginning) {
        for (const auto& row : debug::gallery::DialogGallery::rows()) {
            if (!std::string_view(row.name).starts_with(beginning)) continue;
            row.open();
            look(row.name);
        }
    };
    language = "fr_FR";
    // Both machines are unlocked ahead because they are reached with enter(), not visit(). That
    // also leaves the terrace's welcome open to be looked at.
    unlock(TERRACE.id);
    unlock(COMET.id);
    visit(TEMPLE, support::TABLET);
    lookAtRows("DorezudAzadov");
    // Opened directly with a payout of 0, to show the card for a round that won nothing.
    Dialog::open<machine::theme::dorezudazadov::DorezudAzadovEndFreeSpinDialog>(Dialog::Turn::LAST, machine(), 0);
    waitFor("txt_freespinscompleted");
    look("no-win");
    leave();
    enter(TERRACE.id);
    look("welcome");
    lookAtRows("RidurAzoz");
    leave();
    enter(COMET.id);
    machine().getFreeSpinsComponent().openAnnounceFreeSpins(8, "wildcometstar");
    look("comet-award");
}

class EachScatterMachineTest : public ScatterMachineTest, public testing::WithParamInterface<ScatterMachine> {};

TEST_P(EachScatterMachineTest, ARoundThatIsLeftAtItsDialogGoesOnAtTheNextVisit) {
    visit(GetParam());
    spin(FREE_SPINS);
    waitUntil([this] { return shows("START") || shows("btnTapToStart"); }, "the award");
    leave();
    run(2);
    EXPECT_FALSE(shows("START") || shows("btnTapToStart") || Ear::find("FreeSpinReelsBG_L1"));
    // The award was left open, so the round is still owed. These losses are queued before the
    // machine is entered, since it goes on with the round there.
    force(LOSS, 20);
    enter(GetParam().id);
    playOn();
}

TEST_P(EachScatterMachineTest, ItAndItsPayTableFitEveryScreen) {
    for (const support::Shape& shape : {support::TELEVISION, support::TABLET, support::LONG_PHONE}) {
        language = shape.width == support::TABLET.width ? "fr_FR" : "en_US";
        visit(GetParam(), shape);
        const std::string name = GetParam().name + "-" + shape.name;
        shoot(name);
        EXPECT_GE(machine().getMachineBgWidth(), Core::screenWidth * 1.02);  // it need not be centred
        for (int page = PayTableDialog::PAGE_SPECIAL; page <= PayTableDialog::PAGE_LINES; ++page) {
            PayTableDialog::openAt(page);
            waitForDialog<PayTableDialog>();
            shoot(name + "-page" + std::to_string(page));
            back();
            waitForNoDialog();
        }
        // Each shape needs a new game, and the language is read anew with it.
        end();
    }
}

// Without a name generator the tests are numbered in this order: 0 for the temple, 1 for the
// terrace and 2 for the comet.
INSTANTIATE_TEST_SUITE_P(Machines, EachScatterMachineTest, testing::Values(TEMPLE, TERRACE, COMET));

}  // namespace
