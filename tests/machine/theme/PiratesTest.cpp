/*
 * Plays free-spin rounds on two machines that share the same features, with results queued in
 * advance on a test server. A test queues its grids with forceGrid, starts one paid spin, and then
 * moves game time on while it checks dialogs, locked wilds and the books. The number and order of
 * the queued grids steer the round, so they have to match the spins taken. RunVisit holds the
 * grids and helpers; the fixtures join it to a plain test or to one that runs once per machine.
 */
#include "debug/Console.h"
#include "debug/gallery/DialogGallery.h"
#include "machine/component/lockedfreespin/LockedFreeSpinComponent.h"
#include "machine/theme/dizizizorod/DiziZizorodDialogs.h"
#include "machine/theme/dizizizorod/DiziZizorodForegroundComponent.h"
#include "machine/theme/pirates/PiratesDialogs.h"
#include "main/genericassets/views/GenericDialog.h"
#include "main/paytable/views/PayTableDialog.h"
#include "main/ui/dialogs/levelup/AbstractLevelUpDialog.h"
#include "support/MachineVisit.h"

namespace {

using client::genericassets::views::GenericDialog;
using client::ui::dialogs::levelup::AbstractLevelUpDialog;
using machine::theme::dialogs::ThemedEndFreeSpinDialog;
using machine::theme::dialogs::ThemedFreeSpinsDialog;
using machine::theme::dialogs::ThemedRetriggerDialog;

struct RunMachine {
    int id;
    std::string name;

    friend void PrintTo(const RunMachine& machine, std::ostream* out) { *out << machine.name; }
};
const RunMachine PIRATES{support::MachineVisit::PEARL_PIRATES, "pirates"};
const RunMachine CINEMA{support::MachineVisit::SILVER_SCREEN, "dizizizorod"};

class RunVisit : public support::MachineVisit {
protected:
    static constexpr const char* NOTHING = "[[7,8,9,7],[10,11,6,15],[4,5,4,5],[10,11,6,15],[7,8,9,7]]";
    // Listed by reel, this differs from NOTHING in five cells: a 1 on reels 0, 2 and 4, and a 14
    // on reels 1 and 3. The tests expect five free spins from it and two locked wilds, one for
    // each 14.
    static constexpr const char* RUN = "[[7,8,9,1],[10,14,6,15],[4,5,1,5],[14,11,6,15],[7,1,9,7]]";
    // A 3 stands in row 1 of reels 0 and 2 with an 11 between them. In a round opened by RUN, the
    // 14 locked at reel 1, row 1, fills that gap and gives a win to photograph.
    static constexpr const char* PARROTS = "[[8,3,9,7],[10,11,6,15],[4,3,4,5],[10,11,6,15],[7,8,9,7]]";
    static constexpr const char* MYSTERIES = "[[16,16,16,7],[10,16,16,16],[7,8,16,16],[10,11,6,15],[16,8,9,7]]";

    void visit(const RunMachine& which, const support::Shape& shape = support::TELEVISION) {
        unlock(which.id);
        open(shape, which.id);
        back();  // the bets
        run(0.5);
    }
    // Results are used up in the order they were queued, one for each spin, free spins included.
    void forceGrid(const std::string& grid, int times = 1) { force(R"({"mys": [4], "symbols": )" + grid + "}", times); }
    std::size_t lockedWilds() const { return machine().getLockedFreeSpinComponent().items().size(); }
};

class RunVisitTest : public testing::Test, public RunVisit {
protected:
    void winLevelInARound() {
        // Level 1 and the highest bet let a single round win a level. The five free spins then
        // take five of the eight empty grids.
        setLevel(1);
        visit(CINEMA);
        machine().changeBet(machine().getMaxBet());
        forceGrid(RUN);
        forceGrid(NOTHING, 8);
        spin();
        tap("START");
    }
};

class PiratesTest : public testing::TestWithParam<RunMachine>, public RunVisit {
protected:
    std::string named(const std::string& picture) const { return GetParam().name + "-" + picture; }
};

TEST_P(PiratesTest, ARunLocksWildsForARoundWithItsOwnDialogs) {
    visit(GetParam());
    int awards = 0;
    const auto listener = create<Object>();
    machine().signalGotFreeSpins.add(listener.get(), [&awards] { ++awards; });
    forceGrid(RUN);
    forceGrid(PARROTS);
    forceGrid(RUN);
    // Eleven grids serve eleven spins. The paid one takes RUN and wins 5 free spins; these take
    // PARROTS, then RUN again for 5 more, then the eight empty grids: 1 + 1 + 8 = 10.
    forceGrid(NOTHING, 8);
    spin();
    waitForReels();
    run(0.2);
    EXPECT_FALSE(canTap("SpinButton"));  // it rests until they begin
    waitForDialog<ThemedFreeSpinsDialog>();
    run(6);
    shoot(named("award"));
    EXPECT_EQ(textOf("count"), "5");
    // The award is signalled when the card closes, not when it opens: after more than six seconds
    // there is still none, and the tap brings it at once. For the retrigger below, the signal has
    // already come when the banner is seen.
    EXPECT_EQ(awards, 0);
    tapShade();
    EXPECT_EQ(awards, 1);

    waitUntil([this] { return lockedWilds() == 2; }, "the locked wilds");
    run(1);
    shoot(named("locked"));
    waitForReels();
    run(0.7);
    shoot(named("locked-win"));

    waitUntil([this] { return dialog<ThemedRetriggerDialog>() != nullptr; }, "the retrigger");
    EXPECT_EQ(awards, 2);
    run(2.5);
    shoot(named("retrigger"));
    run(0.3);
    EXPECT_FALSE(dialog<ThemedRetriggerDialog>());

    waitForDialog<ThemedEndFreeSpinDialog>();
    shoot(named("end"));
    EXPECT_EQ(textOf("payout"), std::to_string(machine().getTurnFreeSpinPayout()));
    tap("OK");
    comeToRest();
    EXPECT_EQ(lockedWilds(), 0u);
    play(LOSS);
    expectBalancedBooks();
}

TEST_P(PiratesTest, AnAwardOnTheLastFreeSpinOpensARoundAndKeepsTheWilds) {
    visit(GetParam());
    forceGrid(RUN);
    forceGrid(NOTHING, 4);
    // Falls on the fifth and last free spin, after four empty grids. Its 1s on reels 0 to 3 win a
    // new round, and its 14 on reel 4 locks a third wild beside the two from RUN.
    forceGrid("[[7,8,9,1],[1,11,6,15],[1,5,4,5],[10,1,6,15],[7,14,9,7]]");
    forceGrid(NOTHING, 5);
    spin();
    tap("START");
    waitUntil([this] { return machine().getFreeSpinCount() == 1; }, "the last but one");
    waitForDialog<ThemedFreeSpinsDialog>();
    tap("START");
    waitUntil([this] { return machine().isSpinning(); }, "the next free spin");
    EXPECT_EQ(lockedWilds(), 3u);

    leave();
    enter(GetParam().id);
    waitUntil([this] { return machine().isSpinning(); }, "the round to go on");
    EXPECT_EQ(lockedWilds(), 3u);
    waitForDialog<ThemedEndFreeSpinDialog>();
    leave();
    EXPECT_FALSE(dialog<ThemedEndFreeSpinDialog>());
    run(3);
    expectBalancedBooks();
}

TEST_F(RunVisitTest, TheLevelOfARoundWaitsForItsEndCard) {
    winLevelInARound();
    // Either dialog ends the wait, so a level that came too early fails on the next line with a
    // clear cause instead of letting the wait run out.
    waitUntil([this] { return dialog<ThemedEndFreeSpinDialog>() || dialog<AbstractLevelUpDialog>(); }, "the end card");
    EXPECT_FALSE(dialog<AbstractLevelUpDialog>());
    run(1);
    shoot("dizizizorod-end-before-level");
    tap("OK");
    waitForDialog<AbstractLevelUpDialog>();
    comeToRest();
    expectBalancedBooks();
}

TEST_F(RunVisitTest, TheOfferOfTheDayWaitsForTheEndCard) {
    server.setSurprises({server::Surprise::BARGAINS});
    visit(CINEMA);
    comeBack();  // on his first visit there is none
    enter(CINEMA.id);
    // The bets open on this visit as well, and it did not go through visit(), which closes them.
    back();
    forceGrid(RUN);
    forceGrid(NOTHING, 8);
    spin();
    tap("START");
    waitUntil([this] { return dialog<ThemedEndFreeSpinDialog>() || dialog<GenericDialog>(); }, "the end card");
    EXPECT_FALSE(dialog<GenericDialog>());
    tap("OK");
    waitForDialog<GenericDialog>();
}

TEST_F(RunVisitTest, TheLevelOfARoundFollowsAnEndCardThatWasClosedAsItOpened) {
    winLevelInARound();
    waitUntil([this] { return dialog<ThemedEndFreeSpinDialog>() != nullptr; }, "the end card");
    back();
    waitForDialog<AbstractLevelUpDialog>();
    comeToRest();
    expectBalancedBooks();
}

TEST_P(PiratesTest, MysterySymbolsOpenAndPay) {
    visit(GetParam());
    forceGrid(MYSTERIES);
    spin();
    waitForReels();
    strip(named("mystery"), 1.2);
    EXPECT_GT(result().getTotalWin(), 0);
    comeToRest();
    expectBalancedBooks();
}

TEST_P(PiratesTest, EveryTestSpinOfTheStaffPlaysOut) {
    server.setStaff(true);
    visit(GetParam());
    for (const char* test : {"spec_feat_true", "free_spin_fail", "mystery", "wild_sequence", "locked_wild_prize"}) {
        SCOPED_TRACE(test);
        debug::Console::set("pirates_test_feature", test);
        spin();
        waitForReels();
        if (result().getFreeSpins() > 0) {
            tap("START");
            waitUntil([this] { return machine().isSpinning(); }, "the second step");
            waitForReels();
            EXPECT_EQ(result().getSymbolId(0, 0, SpinResultComponent::STATE_RAW), 15);
        }
        // Put back only now, because in a test with free spins the first of them has to be taken
        // with the value still set. It comes before comeToRest so that the rest of the round is
        // not played under the test.
        debug::Console::set("pirates_test_feature", "NA");
        comeToRest();
        expectBalancedBooks();
    }
}

TEST_P(PiratesTest, FitsEveryScreenInFrench) {
    language = "fr_FR";
    for (const support::Shape& shape : {support::TABLET, support::TELEVISION, support::LONG_PHONE}) {
        // On the first pass no game is running yet. Later passes end the old one so that the next
        // starts afresh in its own shape.
        if (main) end();
        visit(GetParam(), shape);
        EXPECT_GE(machine().getMachineBgWidth(), Core::screenWidth * 1.02);  // it need not be centred
        support::ContactSheet sheet(named(shape.name));
        sheet.add(look(), "at rest");
        PayTableDialog::openAt(PayTableDialog::PAGE_SPECIAL);
        const auto payTable = waitForDialog<PayTableDialog>();
        ASSERT_EQ(payTable->pageCount(), 6);
        for (int page = 1; page < payTable->pageCount(); ++page) {
            payTable->jumpToPage(page);
            run(0.1);
            sheet.add(look(), "page " + std::to_string(page));
        }
        back();
        for (const auto& row : debug::gallery::DialogGallery::rows()) {
            if (std::string_view(row.name).find(GetParam().id == PIRATES.id ? "Pirate" : "Dizi") == std::string::npos) {
                continue;
            }
            row.open();
            run(1);
            sheet.add(look(), row.name);
            dialog()->close();
        }
    }
}

INSTANTIATE_TEST_SUITE_P(Machines, PiratesTest, testing::Values(PIRATES, CINEMA), testing::PrintToStringParamName());

class PiratesDialogsTest : public testing::Test, public RunVisit {};

TEST_F(PiratesDialogsTest, ATapSkipsTheRetrigger) {
    visit(PIRATES);
    debug::gallery::DialogGallery::open("AnnouncePirateFreeSpinsRetriggerDialog");
    waitUntil([this] { return dialog<ThemedRetriggerDialog>() != nullptr; }, "the banner");
    const auto banner = dialog<ThemedRetriggerDialog>();
    tapShade();
    // The tap only marks the banner for closing, and it is gone within a quarter of a second. It
    // is kept in a variable so that it can still be asked once it is no longer the open dialog.
    EXPECT_EQ(banner->forceCloseState(), AnnounceBaseDialog::STATE_FORCE_CLOSE_AFTER_COMPLETE);
    run(0.25);
    EXPECT_TRUE(banner->isClosed());
}

TEST_F(PiratesDialogsTest, TheEndDialogWaitsForTheCurtain) {
    visit(CINEMA);
    const auto& foreground =
        dynamic_cast<machine::theme::dizizizorod::DiziZizorodForegroundComponent&>(machine().getForegroundComponent());
    forceGrid(RUN);
    forceGrid(NOTHING, 5);
    spin();
    tap("START");
    waitUntil([&] { return !foreground.hasCurtain(); }, "the curtain to open");
    // Both waits are needed: a curtain is still there when the round begins, so only after it has
    // opened does its return mean the end of the round. The card then follows between 0.75 and 1
    // second later.
    waitUntil([&] { return foreground.hasCurtain(); }, "the curtain to close");
    strip("dizizizorod-curtain", 0.75);
    EXPECT_FALSE(dialog<ThemedEndFreeSpinDialog>());
    run(0.25);
    ASSERT_TRUE(dialog<ThemedEndFreeSpinDialog>());
    back();
    run(0.5);
    EXPECT_FALSE(foreground.hasCurtain());
    EXPECT_NE(machine().model().mode(), MachineModel::MODE_FREESPINS);
}

}  // namespace
