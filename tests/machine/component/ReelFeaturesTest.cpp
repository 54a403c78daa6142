/*
 * Plays the special features of a slot machine against a server whose results are dictated, and
 * checks what the player sees and what is paid. A test first changes the server's tables, the
 * machine's XML or the language, then opens the machine, because these have to be in place when it
 * is built. Results are then queued or given to a single spin, and the spins of a round use up the
 * queue in order. Game time is advanced up to a dialog, a signal or complete rest, where texts,
 * counted signals and symbols are compared. Most tests end by checking that the books of client
 * and server balance.
 */
#include "machine/MachineSymbolList.h"
#include "machine/autoadjust/MachineAdjustBetModel.h"
#include "machine/component/expandingsymbol/ExpandingSymbolComponent.h"
#include "machine/component/freespins/FreeSpinComponentEvent.h"
#include "machine/component/freespins/IFreeSpinsComponent.h"
#include "machine/component/freespins/dialogs/StyledEndFreeSpinsDialog.h"
#include "machine/component/freespins/dialogs/StyledRetriggerFreeSpinsDialog.h"
#include "machine/component/freespins/dialogs/StyledStartFreeSpinsDialog.h"
#include "machine/component/lockedfreespin/LockedFreeSpinComponent.h"
#include "machine/component/mystery/MysteryComponent.h"
#include "machine/component/prize/PrizeComponent.h"
#include "machine/component/reels/ReelsComponent.h"
#include "machine/component/respin/RespinComponent.h"
#include "machine/component/tapmenow/RewardVideoTapMeDialog.h"
#include "machine/component/tapmenow/TapMeDialogs.h"
#include "machine/settings/MachineSettings.h"
#include "main/data/CollectionUserProgress.h"
#include "main/ui/dialogs/endfreespin/EndFreeSpinDialog.h"
#include "support/FixtureVisit.h"
#include "zel/debug/Debugger.h"

namespace {

using namespace machine::component::freespins::dialogs;
using server::slots::Tables;

class ReelFeaturesTest : public testing::Test, public support::FixtureVisit {
protected:
    // Neighbouring reels share no symbol and there is no 1, so this grid neither wins nor
    // triggers. SCATTERS has a 1 on each of the first three reels in different rows; THREE_RINGS
    // has a 6 in the middle of the first three and none on the fourth.
    static constexpr const char* NOTHING = R"({"symbols": [[7,8,9],[10,11,6],[7,8,9],[10,11,6],[7,8,9]]})";
    static constexpr const char* SCATTERS = R"({"symbols": [[7,1,9],[1,11,6],[7,8,1],[10,11,6],[7,8,9]]})";
    static constexpr const char* THREE_RINGS = R"({"symbols": [[7,6,9],[10,6,11],[7,6,9],[10,11,5],[7,8,9]]})";
    static constexpr const char* PRIZE = R"({"cp": 1, "gp": 0, "fsw": 0, "mys": [3]})";

    // The spin started here takes the first result; the others wait for the free spins or paid
    // spins that follow.
    void spinWith(std::initializer_list<const char*> spins) {
        force(spins);
        spin();
    }
    template <class C>
    C& component() {
        return machine().machineInjector().getInstance<C>();
    }
    // The reference returned stays live: a test keeps it and sees the number grow as the signal
    // fires.
    int& count(Signal<>& signal) {
        int& counter = _counters.emplace_back(0);
        signal.add(_listener.get(), [&counter] { ++counter; });
        return counter;
    }
    int& count(FreeSpinComponentEvent::Type type) {
        int& counter = _counters.emplace_back(0);
        Core::eventBus->add(type, _listener.get(), [&counter] { ++counter; });
        return counter;
    }
    bool isInFreeSpins() const { return machine().model().mode() == MachineModel::MODE_FREESPINS; }

    // "reel,row" of each, with a star for the special form.
    std::string lockedWilds() const {
        // Each entry ends in a space, also the last one, so expected strings need it too, as in
        // "0,1* 2,1 ".
        std::string all;
        for (const auto& item : machine().getLockedFreeSpinComponent().items()) {
            all += std::to_string(item.reel()) + "," + std::to_string(item.row()) + (item.isSpecial() ? "* " : " ");
        }
        return all;
    }

private:
    // A deque, because references to its elements survive further emplace_back calls. In a vector
    // the counters handed out earlier, and those the handlers write to, would dangle when it
    // grows.
    std::deque<int> _counters;
    const std::shared_ptr<Object> _listener = create<Object>();
};

// SCATTERS wins two free spins. The first brings rings, the second wins two more, and the last two
// use up NOTHING and the final rings. The strip of the first reel is one symbol longer for free
// spins, so its length tells which set of strips is in use.
TEST_F(ReelFeaturesTest, ARoundOfFreeSpinsHasItsThreeDialogsAndItsOwnStrips) {
    changeTables = [](Tables& tables) {
        tables.freeSpinReels = tables.reels;
        tables.freeSpinReels[0].push_back(5);
    };
    open();
    const auto stripLength = [&] { return machine().getReelsComponent().getReel(0).getSymbolList().size(); };
    const std::size_t ordinaryLength = stripLength();
    const int& begun = count(FreeSpinComponentEvent::BEGIN_FREE_SPINS_DIALOG);
    const int& ended = count(FreeSpinComponentEvent::END_FREE_SPINS_DIALOG_SHOWN);
    spinWith({SCATTERS, THREE_RINGS, SCATTERS, NOTHING, THREE_RINGS});

    waitForDialog<StyledStartFreeSpinsDialog>();
    tapShade();
    run(5);
    EXPECT_EQ(textOf("fsTxt"), "2");  // it waits for its button
    EXPECT_EQ(stripLength(), ordinaryLength + 1);
    shoot("features-start");
    tap("btnTapToStart");

    waitForDialog<StyledRetriggerFreeSpinsDialog>();
    run(1);
    EXPECT_EQ(textOf("retriggerFSmoreTxt"), "2 More Spins");
    shoot("features-retrigger");

    waitForDialog<StyledEndFreeSpinsDialog>();
    run(5);
    const auto payout = static_cast<double>(machine().getTurnFreeSpinPayout());
    EXPECT_GT(payout, 0);
    EXPECT_EQ(textOf("endFreeSpinWinTxt"), Core::localString->calculateCurrency(payout));
    shoot("features-end");
    // The event for the end comes when the dialog is closed, not when it appears. The two begin
    // events belong to the start and the retrigger dialog.
    EXPECT_EQ(ended, 0);
    tapShade();
    EXPECT_EQ(std::pair(begun, ended), std::pair(2, 1));
    EXPECT_FALSE(isInFreeSpins());
    EXPECT_EQ(stripLength(), ordinaryLength);
    comeToRest();
    expectBalancedBooks();
}

// With its show time set to 0 the retrigger has no dialog of its own, and the start dialog comes a
// second time. The end dialog, which otherwise waits for a tap, closes by itself after 2 s and is
// followed by the default one.
TEST_F(ReelFeaturesTest, TheConfigurationChangesWhichDialogsComeAndHowTheyEnd) {
    language = "fr_FR";
    changeXml = {
        {"<AnnounceFreeSpins />",
         "<AnnounceFreeSpins><TapAnywhereToProceed>TRUE</TapAnywhereToProceed>"
         "<lockToMachineByBG>true</lockToMachineByBG></AnnounceFreeSpins>"
         "<PreventQuickStop>true</PreventQuickStop>"},
        {"<ShowTime>2.5</ShowTime>", "<ShowTime>0</ShowTime>"},
        {"<ShowTime>-1</ShowTime>", "<ShowTime>2</ShowTime><ShowDefaultEndFreeSpins>true</ShowDefaultEndFreeSpins>"},
    };
    open(support::TABLET);
    machine().getMachineSettings().freeSpinAnnounceTime = 0;
    spinWith({SCATTERS, SCATTERS, NOTHING, NOTHING, NOTHING});
    for (const bool isRetrigger : {false, true}) {
        waitForDialog<StyledStartFreeSpinsDialog>();
        run(1);
        // False at the first announcement and true at the second, so quick stop is barred only
        // once the round is running.
        EXPECT_EQ(machine().getFreeSpinsComponent().preventQuickStop(), isRetrigger);
        shoot("features-start-on-the-reels");
        tapShade();
        EXPECT_FALSE(dialog<StyledStartFreeSpinsDialog>());
    }
    waitForDialog<StyledEndFreeSpinsDialog>();
    run(1);
    EXPECT_EQ(textOf("endFreeSpinNoWinTxt"), "0");
    shoot("features-end-no-win");
    waitForDialog<EndFreeSpinDialog>();
    // The round counts as over only after the second of the two end dialogs, which is closed here
    // by the back key.
    EXPECT_TRUE(isInFreeSpins());
    back();
    comeToRest();
    expectBalancedBooks();
}

// Of 900 coins the bet of 600 leaves 300. The free spins keep the 600 they were won with, although
// the player could no longer afford it; only the next paid spin is lowered to 300. Two of the
// three empty results go to the free spins and the third to that paid spin.
TEST_F(ReelFeaturesTest, AutoSpinLeavesTheBetOfFreeSpinsAloneAndGoesOnAfterThem) {
    server.changePlayer([](server::Player& player) { player.coins = 900; });
    open();
    machine().changeBet(600);
    spinWith({SCATTERS, NOTHING, NOTHING, NOTHING});
    tap("btnTapToStart");
    Core::injector->getInstance<machine::autoadjust::MachineAdjustBetModel>().autoAdjustEnabled = true;
    machine().setAutoSpinMode(true);
    waitForDialog<StyledEndFreeSpinsDialog>();
    EXPECT_EQ(result().getBetTotalAmount(), 600);
    // Auto spin does not close the end dialog: it is still there after 5 s and needs the tap. The
    // spin after it starts without one.
    run(5);
    tap("btnClose");
    waitUntil([&] { return machine().isSpinning(); }, "the next spin");
    EXPECT_EQ(machine().getCurrentTotalBet(), 300);
}

// Opens the dialogs directly on the component, without playing a round. The Digits font yields a
// bare "15" where the text would have words, while a font named None leaves the bitmap field
// hidden and the ordinary text in its place.
TEST_F(ReelFeaturesTest, ABitmapFontThatLacksLettersShowsTheNumberAlone) {
    changeXml = {{"<ShowTime>2.5</ShowTime>", "<bitmapFont>Digits</bitmapFont>"},
                 {"<AnnounceFreeSpins />", "<AnnounceFreeSpins><bitmapFont>None</bitmapFont></AnnounceFreeSpins>"}};
    open();
    machine().getFreeSpinsComponent().openRetriggerFreeSpins(15, "fixture");
    waitFor("retriggerFSmoreTxtBMP");
    EXPECT_EQ(textOf("retriggerFSmoreTxtBMP"), "15");
    machine().getFreeSpinsComponent().openAnnounceFreeSpins(15, "fixture");
    waitFor("fsTxt");
    EXPECT_FALSE(shows("fsTxtBMP"));
}

// The run 14, 1, 14 on the first three reels wins three free spins: one is played before the
// player leaves, two after the return. The wilds lock when the round starts, not while its dialog
// is open, and are gone when it ends.
TEST_F(ReelFeaturesTest, WildsStayLockedThroughARoundAlsoWhenThePlayerLeavesIt) {
    changeTables = [](Tables& tables) {
        tables.freeSpins = {.awards = {0, 0, 0, 3}, .inRun = true, .locksWilds = true};
    };
    open();
    spinWith({R"({"symbols": [[7,14,9],[1,11,6],[7,14,9],[10,11,6],[7,8,9]]})",
              R"({"symbols": [[7,1,9],[10,11,6],[7,14,9],[10,11,6],[7,8,9]]})"});
    waitForDialog<StyledStartFreeSpinsDialog>();
    EXPECT_EQ(lockedWilds(), "");
    tap("btnTapToStart");
    waitUntil([&] { return machine().isSpinning(); }, "a free spin");
    strip("features-wilds-lock", 0.6);
    shoot("features-wilds-locked");
    waitForReels();
    EXPECT_EQ(lockedWilds(), "0,1* 2,1 ");  // the run is broken on the second reel

    leave();
    // The middle row has a 3 on reels 1 and 3 only and would win nothing alone. With wilds locked
    // on reels 0 and 2 it becomes a run of four.
    force({R"({"symbols": [[7,8,9],[10,3,6],[7,8,9],[10,3,6],[7,8,9]]})", NOTHING});
    enter(FIXTURE);
    // The places come back after the return, but the star of the special form does not.
    EXPECT_EQ(lockedWilds(), "0,1 2,1 ");
    waitUntil([&] { return result().hasResult() && !machine().isSpinning(); }, "a win");
    strip("features-wilds-win", 1.6);
    waitForDialog<StyledEndFreeSpinsDialog>();
    tap("btnClose");
    EXPECT_EQ(lockedWilds(), "");
    play(NOTHING);
    EXPECT_EQ(lockedWilds(), "");
    expectBalancedBooks();
}

// Leaves while the dialog is still open. The picture taken at the end makes the scene draw once
// more after the machine has gone.
TEST_F(ReelFeaturesTest, ADialogInTheMachinesArtGoesWithTheMachine) {
    open();
    spin(SCATTERS);
    waitForDialog<StyledStartFreeSpinsDialog>();
    leave();
    run(1);
    EXPECT_FALSE(dialog<StyledStartFreeSpinsDialog>());
    look();
}

// The server grants a respin while the XML has its settings under another name. The turn must
// still come to rest instead of waiting for a respin that is not set up.
TEST_F(ReelFeaturesTest, ARespinEndsAlsoOnAMachineWithoutSettingsForIt) {
    changeTables = [](Tables& tables) { tables.respin.emplace(); };
    changeXml = {{"Respin>", "Unused>"}};
    open();
    spin(R"({"prp": 1, "fsw": 0, "bw": 0})");
    waitUntil([&] { return result().hasRespin(); }, "the reply");
    comeToRest();
    EXPECT_TRUE(machine().getRespinComponent().isRespinComplete());
    expectBalancedBooks();
}

// The reels report a complete stop twice, once for the spin and once for the respin. Between the
// two, exactly the reels named in the result may be active; after the second, each visible symbol
// is compared with the result.
TEST_F(ReelFeaturesTest, ARespinHoldsTheOtherReelsAndLandsOnTheFinalSymbols) {
    changeTables = [](Tables& tables) { tables.respin.emplace(); };
    open();
    const ReelsComponent& reels = machine().getReelsComponent();
    const int& stops = count(machine().getReelsComponent().signalAllReelsComplete);
    spin(R"({"prp": 1, "fsw": 0, "bw": 0})");
    waitUntil([&] { return stops == 1; }, "the first stop");
    run(0.6);
    shoot("features-respin");
    for (const auto& reel : reels.getReels()) {
        EXPECT_EQ(reel->isActive(), std::ranges::count(result().getRespinReels(), reel->getId()) > 0);
    }
    comeToRest();
    EXPECT_EQ(stops, 2);
    for (const auto& reel : reels.getReels()) {
        for (int row = 0; row < 3; ++row) {
            EXPECT_EQ(reel->symbolAt(row)->getId(), result().getReelSymbolIdList(reel->getId())[row]);
        }
    }
    expectBalancedBooks();
}

// Symbol 16 fills the middle row of the first three reels and turns into 4, which makes the win.
// At 0.9 s the signal must still be missing; at 1.15 s it must have come once.
TEST_F(ReelFeaturesTest, MysterySymbolsOpenReelByReelBeforeTheWinIsShown) {
    open();
    const int& shown = count(component<MysteryComponent>().signalMysteryShown);
    spin(R"({"symbols": [[7,16,9],[16,16,6],[7,16,9],[10,11,6],[7,8,9]], "mys": [4]})");
    waitForReels();
    strip("features-mystery", 0.9, 12);  // two swipes and the buffer are 1.05 s
    EXPECT_EQ(shown, 0);
    run(0.25);
    EXPECT_EQ(shown, 1);
    comeToRest();
    shoot("features-mystery-open");
    EXPECT_GT(result().getTotalWin(), 0);
    expectBalancedBooks();
}

TEST_F(ReelFeaturesTest, StacksGrowOnlyOnTheReelsOfTheirWin) {
    using Stacks = std::vector<ExpandingSymbolComponent::Stack>;
    open();
    machine().getMachineSettings().expandingSymbolIDs = {3};
    auto& expanding = component<ExpandingSymbolComponent>();
    const int& grown = count(expanding.signalExpandComplete);
    spin(R"({"symbols": [[3,3,7],[3,3,3],[3,7,3],[10,11,6],[7,3,3]]})");
    waitForReels();
    // An entry reads reel, first row, height, symbol. Reel 2 has two 3s that do not touch, so it
    // forms no stack; reel 4 has two that do, but lies beyond reel 3, where the run is broken.
    EXPECT_EQ(expanding.stacks(), (Stacks{{0, 0, 2, 3}, {1, 0, 3, 3}}));
    strip("features-stacks", 0.7);
    comeToRest();
    EXPECT_EQ(grown, 1);
    shoot("features-stacks-tall");
    // Reel 2 is full of 3s, but reel 1 has none, so there is no win and no stack may remain.
    spin(R"({"symbols": [[3,3,7],[10,11,6],[3,3,3],[10,11,6],[7,8,9]]})");
    strip("features-stacks-roll-away", 0.7);
    comeToRest();
    EXPECT_FALSE(expanding.hasStack());
    expectBalancedBooks();
}

// Pays the same kind of prize in three ways: by the prize reel in full, by the reel stopped early,
// and without the reel. The counts are totals over all three, so a prize paid twice would show.
TEST_F(ReelFeaturesTest, APrizeIsPaidOnceByTheReelOrByTheFountain) {
    setLevel(60);
    MachineVisit::open();
    PrizeComponent& prize = machine().getPrizeComponent();
    const int& paid = count(prize.signalPrizeDispatched);
    const int& flips = count(prize.prizeReelController->signalPrizeReelFliping);
    const int& spins = count(prize.prizeReelController->signalPrizeReelStopEnable);
    const auto expectPaid = [&](int times) {
        comeToRest();
        EXPECT_EQ(paid, times);
        EXPECT_FALSE(Core::collectionUserProgress->hasPendingPrize(FLORAL, result().getCollectionPrizeId()));
        expectBalancedBooks();
    };

    spin(PRIZE);
    waitForReels();
    // Ends at whichever comes first. Should the spin button be lit before the flip, the wait is
    // over with no flip counted and the next check fails.
    waitUntil([&] { return flips == 1 || canTap("SpinButton"); }, "the flip");
    EXPECT_EQ(flips, 1) << "SPIN was lit before it, and would not have spun";
    strip("features-prize-reel", 7, 24);
    expectPaid(1);

    spin(PRIZE);
    waitUntil([&] { return spins == 2; }, "the prize reel");
    prize.prizeReelController->stopNow();
    run(2);
    shoot("features-prize-reel-landed");
    run(2.9);  // a second sooner than without the stop
    EXPECT_EQ(paid, 2);
    expectPaid(2);

    zel::debug::Debugger::instance().setRegister(PrizeComponent::REGISTER_PRIZE_TYPE, "old");
    spin(PRIZE);
    expectPaid(3);
    // The third prize was paid without another flip, so with the register set the prize reel stays
    // out of it.
    EXPECT_EQ(flips, 2);
}

TEST_F(ReelFeaturesTest, LockedWildsMakeWayForThePrizeReelAndComeBack) {
    open();
    LockedFreeSpinComponent& layer = machine().getLockedFreeSpinComponent();
    // Of four places one remains: the second repeats the first, reel 5 does not exist on a machine
    // with reels 0 to 4, and row -1 lies outside the grid.
    layer.initLockedWilds({{4, 0}, {4, 0}, {5, 0}, {0, -1}});
    ASSERT_EQ(lockedWilds(), "4,0 ");
    const auto& reel = machine().getPrizeComponent().prizeReelController;
    spin(PRIZE);
    // The locked wild is hidden while the reel flips to the prize and shown again when the
    // flipping is over.
    for (const bool flipping : {true, false}) {
        waitUntil([&] { return reel->prizeFlipping() == flipping; }, "the prize reel");
        EXPECT_EQ(layer.items().front().getDisplay()->getVisible(), !flipping);
    }
}

TEST_F(ReelFeaturesTest, APrizeWithoutAPictureHoldsNothingUp) {
    // Works on a copy of the catalogue's entry and puts it back with add. This happens before the
    // machine is opened, so the visit already meets the changed prize symbol.
    server.with([](server::Game& game) {
        server::Machine floral = game.catalogue.at(FLORAL);
        floral.prizeSymbols = {15};
        game.catalogue.add(floral);
    });
    MachineVisit::open();
    const int& paid = count(machine().getPrizeComponent().signalPrizeDispatched);
    play(PRIZE);
    EXPECT_EQ(paid, 1);
    expectBalancedBooks();
}

// Needs no machine, only the launched app. Both taps are answered in turn, which shows that the
// first did not close the dialog. The 20% follows from the amounts: 1200 coins against 1000.
TEST_F(ReelFeaturesTest, TheOfferOfAVideoTellsTheChoiceAndStaysOpen) {
    launch();
    const auto offer = Dialog::openRewardVideoTapMeDialg(1000, 1200);
    std::string chosen;
    offer->coinsBoxClickedSignal.add(offer.get(), [&] { chosen += "coins "; });
    offer->videoBoxClickedSignal.add(offer.get(), [&] { chosen += "video "; });
    tap("Watch Ad");
    tap("No thanks");
    EXPECT_EQ(chosen, "video coins ");
    for (const char* text : {"+1,000 Coins!", "20% more", "1000 coins", "1200 coins"}) EXPECT_TRUE(shows(text)) << text;
    shoot("features-tap-me");
}

}  // namespace
