/*
 * Plays a slot machine whose trigger opens a choice of sacks, holding a bag of coins, free spins
 * or a card shooting game, and checks screen, sounds and coins against the server's result. A test
 * first calls visit, which stocks the sacks and opens the machine, then spins a forced grid, picks
 * a sack and plays on. Results queued with forceSpin are used up in order by the spins that
 * follow, so their number is matched to the free spins awarded. For the card game, openCards
 * answers the bonusGame message with the test's own script before it spins.
 */
#include <gmock/gmock.h>

#include <numbers>

#include "base/Json.h"
#include "bonus/ui/screens/end/BaseEndScreen.h"
#include "debug/Console.h"
#include "machine/component/expandingsymbol/ExpandingSymbolComponent.h"
#include "machine/theme/zazavizuriro/AnnounceWildFreeSpinsRetriggerDialog.h"
#include "machine/theme/zazavizuriro/BonusSelectDialog.h"
#include "main/paytable/views/PayTableDialog.h"
#include "server/Game.h"
#include "support/Ear.h"
#include "support/MachineVisit.h"

namespace {

using machine::theme::zazavizuriro::AnnounceWildFreeSpinsRetriggerDialog;
using machine::theme::zazavizuriro::BonusSelectDialog;
using machine::theme::zazavizuriro::PrizeCounter;
using server::slots::Sack;
using support::Ear;

class CanyonBelleTest : public testing::Test, public support::MachineVisit {
protected:
    static constexpr const char* TRIGGER = R"({"symbols": [[5, 4, 7], [8, 0, 8], [5, 0, 9], [8, 2, 7], [4, 4, 4]]})";
    static constexpr const char* NOTHING = R"({"gp": 0, "fsw": 0, "bag": 0})";

    // Replaces the whole list of sacks in the server's catalogue by way of a changed copy. Tests
    // call it again in mid-visit to set what the next trigger can award; a list of one sack leaves
    // no choice of award.
    void fillSacks(std::vector<Sack> sacks) {
        server.with([&](server::Game& game) {
            server::Machine changed = game.catalogue.at(CANYON_BELLE);
            changed.tables.sacks = sacks;
            game.catalogue.add(changed);
        });
    }
    // An empty list keeps the sacks the catalogue already has. The sacks are stocked before the
    // machine opens.
    void visit(std::vector<Sack> sacks = {}, const support::Shape& shape = support::TELEVISION) {
        unlock(CANYON_BELLE);
        if (!sacks.empty()) fillSacks(std::move(sacks));
        open(shape, CANYON_BELLE);
    }
    // The number is a place on the screen, not an index into the stocked sacks: with a single sack
    // in the list, tests still pick place 1 or 2.
    void pickSack(int which = 1) {
        waitFor("PICK A SACK");
        run(0.5);
        tap({BonusSelectDialog::SACK_ID, which});
    }
    // The counter's text has spaces between its digits, so "1 2 0 0" becomes "1200" and can be
    // compared as a number or measured by its length.
    std::string counter() {
        std::string digits = textOf(PrizeCounter::ID);
        std::erase(digits, ' ');
        return digits;
    }
    // The node keeps its angle in radians and whole turns stay in it, so the result can be well
    // over 360. The shared pointer keeps the node alive after the temporary Sight is gone. The id
    // has to be on screen, or at(0) throws, and has to belong to a Display2d, as the cast checks
    // nothing.
    static double degreesOf(const char* id) {
        const auto node = std::static_pointer_cast<Display2d>(support::Sight().find(id).at(0)->node);
        return node->getAngle() * 180 / std::numbers::pi;
    }

    // Needs a visit whose sacks can award the cards. The handler is set before the spin so that it
    // is there when the game asks. It copies the pointer, not the text, so the script has to
    // outlive it, as string literals do.
    void openCards(const char* script) {
        server.addMessage("bonusGame", [=](server::Player&, const Value&) {
            return Value::object({{"result", base::json::parse(script).value()}});
        });
        spin(TRIGGER);
        pickSack();
        waitFor("TAP TO SPIN");
        run(1);
    }
    // Cards move, so each poll takes a new Sight and taps in the same step in which it finds a
    // card. The wait ends on the first success, which keeps it to one shot for each call.
    void shootCard() {
        const auto isInReach = [](const support::Thing* card) {
            // Within 150 of the middle of the screen, and with some part of the card visible.
            return std::abs(card->middle().x - Core::screenWidth / 2) < 150 && card->seen.width > 0;
        };
        waitUntil(
            [&] {
                const support::Sight sight;
                const auto cards = sight.find("Card");
                const auto card = std::ranges::find_if(cards, isInReach);
                if (card != cards.end()) tapAt((*card)->middle());
                return card != cards.end();
            },
            "a card");
    }

    // Worth 12 times the total bet: 1,200 coins at a bet of 100.
    static constexpr Sack BAG{.bets = 12};
    static constexpr Sack FIVE_SPINS{.freeSpins = 5};
    static constexpr Sack CARDS{.bonus = true};
    static constexpr const char* BAG_TRIGGER =
        R"({"symbols": [[5, 4, 7], [8, 0, 8], [5, 0, 9], [8, 2, 7], [4, 4, 4]], "bag": 1})";
    // The prizes are multiplier times bet times lines: 10 x 2 x 25 = 500, 4 x 50 = 200 and so on,
    // 1,100 in sum. The winAmount is deliberately another number, which shows whether the end
    // screen takes the server's figure or adds up the shots.
    static constexpr const char* SIX_SHOTS =
        R"({"shootingBullets": 6, "betAmount": 2, "payLines": 25, "winAmount": 1234567,
        "shootingMultipliers": [10, 4, 2, 1, 1, 4], "shootingPrizes": [500, 200, 100, 50, 50, 200]})";
};

TEST_F(CanyonBelleTest, ABagIsCountedFromTheRightAndPaidOnce) {
    visit({BAG, FIVE_SPINS});
    Ear ear(*this);
    spin(BAG_TRIGGER);
    run(2.2);
    strip("canyon-tracers", 4, 12);
    waitForReels();
    for (int taps = 0; taps < 5; ++taps) {
        tapReels();  // nothing hurries past the sacks
        run(0.2);
    }
    waitUntil([this] { return dialog<BonusSelectDialog>() != nullptr; }, "the sacks");
    strip("canyon-sacks", 3.8, 12);
    // Read while the sacks are still closed. The bag's amount is already in the result by now, so
    // the pick reveals the prize but does not decide it.
    const std::int64_t before = coins();
    const std::int64_t bag = result().getBag().winAmount;
    EXPECT_EQ(bag, 12 * machine().getCurrentTotalBet());
    pickSack(0);
    EXPECT_FALSE(canTap({BonusSelectDialog::SACK_ID, 1}));
    strip("canyon-bag", 7, 12);
    waitFor("OK");
    // The counter has two digits more than the bet. At a bet of 100 that makes five for a prize of
    // 1,200, one more than the prize needs, which is why the next check compares numbers and not
    // text.
    EXPECT_EQ(counter().size(), std::to_string(machine().getCurrentTotalBet()).size() + 2);
    EXPECT_EQ(Value(counter()).whole(), bag);
    // The loop played while counting is chosen by the number of digits, so five digits end on
    // CoinsSpinLoop5.
    EXPECT_EQ(ear.take("CoinsSpinLoop").back(), "CoinsSpinLoop" + std::to_string(counter().size()));
    // Counting up adds nothing to the balance; the coins arrive after OK.
    EXPECT_EQ(coins(), before);
    tap("OK");
    strip("canyon-bag-win", 12, 12);
    comeToRest();
    EXPECT_GE(coins(), before + bag);
    EXPECT_LT(ear.takePeak(), 1);
    expectBalancedBooks();
}

TEST_F(CanyonBelleTest, TheCounterWidensForALongPrizeAndATapLocksIt) {
    // At a bet of 100 this is 12,345,600 coins, eight digits where the ordinary counter would have
    // five.
    visit({{.bets = 123'456}, FIVE_SPINS});
    spin(BAG_TRIGGER);
    pickSack();
    waitFor(PrizeCounter::ID);
    tapReels();
    run(0.6);
    // The tap cuts the counting short: after 0.6 seconds the full amount has to stand there, with
    // no padding in front.
    EXPECT_EQ(counter(), std::to_string(result().getBag().winAmount));
    tap("OK");
    comeToRest();
    expectBalancedBooks();
}

TEST_F(CanyonBelleTest, LeavingAtTheSacksLosesNoCoinAndNoSpin) {
    visit({BAG, FIVE_SPINS});
    spin(BAG_TRIGGER);
    pickSack();
    waitFor(PrizeCounter::ID);
    // Leaves while the counter is still running. Its sound has to stop with the screen, and the
    // prize still has to reach the balance.
    leave();
    comeToRest();
    EXPECT_FALSE(Ear::find("CoinsSpinLoop1"));
    expectBalancedBooks();

    fillSacks({{.freeSpins = 5, .multiplier = 3}});
    enter(CANYON_BELLE);
    spin(TRIGGER);
    waitFor("PICK A SACK");
    // One result for each of the five free spins. They are queued once and shared by both passes
    // below.
    for (int spins = 0; spins < 5; ++spins) server.forceSpin(R"({"gp": 1, "fsw": 0})");
    for (const bool quits : {false, true}) {
        // The first pass leaves with the sacks still unpicked, the second comes back after
        // quitting. Either way the free spins have to go on by themselves at 3X, with no second
        // choice of sacks.
        quits ? comeBack() : leave();
        enter(CANYON_BELLE);
        waitUntil([this] { return machine().isSpinning(); }, "a free spin");
        EXPECT_TRUE(shows("*ALL WINS 3X")) << "he quits: " << quits;
    }
    comeToRest();
    expectBalancedBooks();
}

TEST_F(CanyonBelleTest, TheWheelsStopOnTheAwardAndOnlyTheLastFreeSpinBringsSacksAgain) {
    visit({{.freeSpins = 5, .multiplier = 2}});
    spin(TRIGGER);
    // Five free spins and five more from a retrigger make ten: this trigger, eight blanks, and the
    // trigger that falls on the tenth. The first one announces a retrigger, the last one opens the
    // sacks again, and the five blanks after it serve that new award.
    server.forceSpin(TRIGGER);
    for (int spins = 0; spins < 8; ++spins) server.forceSpin(NOTHING);
    server.forceSpin(TRIGGER);
    for (int spins = 0; spins < 5; ++spins) server.forceSpin(NOTHING);
    pickSack(2);
    run(4.5);
    strip("canyon-wagon", 2.4, 12);
    waitFor("ALL WINS 2X");
    // The wheels come to rest at 1320 and 1290 degrees. Because whole turns are counted, this
    // checks the three full rounds as well as the place where each wheel stops.
    EXPECT_NEAR(degreesOf("FreeSpinsWheelSpins"), 3 * 360 + 180 + 60, 0.01);
    EXPECT_NEAR(degreesOf("FreeSpinsWheelMult"), 3 * 360 + 180 + 30, 0.01);
    EXPECT_TRUE(shows("5 FREE SPINS"));
    EXPECT_FALSE(Ear::find("WWW_Atmosphere"));

    waitForDialog<AnnounceWildFreeSpinsRetriggerDialog>();
    run(0.6);
    shoot("canyon-retrigger");
    EXPECT_EQ(textOf("retriggerSpins"), "5");
    EXPECT_EQ(textOf("retriggerMultiplier"), "2x");
    EXPECT_TRUE(Ear::find("Hoedown"));
    waitForNoDialog();
    run(3);
    shoot("canyon-free-spins");

    // Fatal on failure, since the steps after it need the sacks on screen.
    ASSERT_TRUE(runUntil([this] { return shows("PICK A SACK"); }, 120));
    // The new five are in the count before a sack is picked, just as the bag's amount is.
    EXPECT_EQ(machine().getFreeSpinCount(), 5);
    pickSack();
    waitFor("TAP TO STOP");
    tapReels();
    // Without a tap the wheels need longer, so the short limit shows that the tap stopped them.
    EXPECT_TRUE(runUntil([this] { return shows("ALL WINS 2X"); }, 4));
    comeToRest();
    expectBalancedBooks();
}

TEST_F(CanyonBelleTest, CardsWonInFreeSpinsNeedNoSack) {
    visit({FIVE_SPINS, CARDS});
    spin(R"({"fsw": 1})");
    // The first of the five free spins wins the cards and four blanks fill up the rest. No sack is
    // picked after it: the start of the card game has to appear by itself.
    server.forceSpin(R"({"bgw": 1})");
    for (int spins = 0; spins < 4; ++spins) server.forceSpin(NOTHING);
    pickSack();
    waitUntil([this] { return machine().isSpinning(); }, "a free spin");
    waitForReels();
    strip("canyon-free-bonus", 5, 8);
    waitFor("TAP TO SPIN");
    comeToRest();
    expectBalancedBooks();
}

TEST_F(CanyonBelleTest, StacksGrowMixesPayAndWestIsWild) {
    server.setStaff(true);
    visit();
    // Looks for a line of exactly this length, so a line of five does not count as one of four.
    const auto paid = [this](int symbolId, int length) {
        return std::ranges::any_of(result().getLineResultList(), [&](const machine::LineResult& line) {
            return line.getItemId() == symbolId && line.getLength() == length;
        });
    };
    spin(R"({"symbols": [[7, 9, 3], [8, 8, 4], [9, 10, 3], [9, 9, 4], [8, 8, 9]]})");
    waitForReels();
    // The grid holds no 13. It is the id under which a line of different symbols is paid, here
    // four long.
    EXPECT_TRUE(paid(13, 4));
    comeToRest();
    for (const auto& [test, symbolId] : {std::pair{"manstack", 3}, {"girlstack", 4}}) {
        debug::Console::set("zazavizuriro_test_feature", Value(test));
        spin();
        waitForReels();
        EXPECT_TRUE(paid(symbolId, 5));
        EXPECT_EQ(machine().machineInjector().getInstance<ExpandingSymbolComponent>().stacks().size(), 2);
        strip(std::string("canyon-") + test, 1, 4);
        comeToRest();
        run(3);
        shoot(std::string("canyon-tall-") + test);
    }

    debug::Console::set("zazavizuriro_test_feature", Value("mixed"));
    spin();
    waitForReels();
    EXPECT_TRUE(paid(14, 5));
    // A mixed line reaches across five reels but does not count as five in a row.
    EXPECT_FALSE(result().hasFiveInARow());
    strip("canyon-zoom", 6, 12);
    comeToRest();

    // The console setting outlasts a spin, so it is put back before a grid of the test's own is
    // played.
    debug::Console::set("zazavizuriro_test_feature", Value("NA"));
    spin(R"({"symbols": [[9, 8, 10], [5, 8, 11], [6, 8, 7], [9, 2, 10], [5, 11, 6]]})");
    waitForReels();
    // The middle row reads 8, 8, 8, 2, 11. The 2 stands in for an 8, which makes a line of four.
    EXPECT_TRUE(paid(8, 4));
    comeToRest();
    expectBalancedBooks();
}

TEST_F(CanyonBelleTest, SuspenseIsOnlyForTheFourthReel) {
    visit();
    Ear ear(*this);
    // In the first grid both the second and the third reel show a 0, and the build-up is heard
    // once. In the other one only the third does, and it stays silent.
    for (const auto& [grid, buildUps] : {std::pair{"[5, 6, 7], [8, 0, 9], [8, 0, 9], [8, 10, 9], [8, 10, 9]", 1},
                                         {"[5, 6, 7], [8, 10, 9], [8, 0, 9], [8, 2, 9], [8, 10, 9]", 0}}) {
        play(std::string(R"({"symbols": [)") + grid + "]}");
        // Taking the sounds also clears them, so the second grid is not charged with the first
        // one's build-up.
        EXPECT_EQ(std::ranges::count(ear.take(), "Anticipation"), buildUps);
    }
}

TEST_F(CanyonBelleTest, TheSacksWaitForThePickAndEndAutoSpin) {
    visit({BAG, FIVE_SPINS});
    play(NOTHING);
    server.forceSpin(R"({"bag": 1, "fiar": 0})");
    // Holding the button starts auto spin, and the queued bag is its first result.
    hold("SpinButton", 2);
    waitFor("PICK A SACK");
    const int spins = Core::spinCount;
    // Long enough for auto spin to have gone on if the sacks did not hold it. The same count at
    // the end shows that it was ended and not merely paused.
    run(20);
    EXPECT_EQ(Core::spinCount, spins);
    pickSack();
    waitFor("OK");
    tap("OK");
    comeToRest();
    EXPECT_EQ(Core::spinCount, spins);
    expectBalancedBooks();
}

TEST_F(CanyonBelleTest, TheGunPointsAtItsBulletsAndEachShotPaysItsPrize) {
    visit({CARDS});
    openCards(SIX_SHOTS);
    Ear ear(*this);
    tapReels();
    tapReels();
    strip("canyon-gun", 3, 12);
    // Four full turns and 134.8 degrees.
    EXPECT_NEAR(degreesOf("StartSceneSpinGun"), 1574.8, 0.01);
    EXPECT_TRUE(shows("6 BULLETS"));
    EXPECT_FALSE(shows("9 BULLETS"));

    waitFor("TAP TO SHOOT");
    EXPECT_THAT(texts(), testing::IsSupersetOf({"500", "200", "100", "50"}));
    shootCard();
    strip("canyon-shot", 0.5, 6);
    EXPECT_EQ(textOf("TotalWin"), "500");
    EXPECT_EQ(textOf("BulletsLeft"), "5");
    EXPECT_EQ(support::Sight().find("CylinderBullet").size(), 5);
    EXPECT_TRUE(shows("CardSpades"));
    // Starts at 1 because the first of the six bullets has already been fired above.
    for (int shots = 1; shots < 6; ++shots) {
        run(3);
        shootCard();
    }
    EXPECT_EQ(textOf("TotalWin"), "1,100");
    EXPECT_FALSE(shows("Card"));
    waitFor("GAME OVER");
    EXPECT_EQ(ear.take("CardLand").size(), 6);
    waitFor(BaseEndScreen::WIN_ID);
    EXPECT_EQ(textOf(BaseEndScreen::WIN_ID), "1234567");
    waitFor("CoinShower");
    const support::Sight sight;
    // Both pointers have to come from the same Sight, as the comparison is about their order
    // within it.
    EXPECT_LT(sight.find("CoinShower").at(0), sight.find("YOU HAVE WON").at(0)) << "the coins hide the words";
    EXPECT_FALSE(Ear::find("Ambient"));
    EXPECT_LT(ear.takePeak(), 1);
}

TEST_F(CanyonBelleTest, ABadScriptStillLeadsToTheEndScreen) {
    visit({CARDS});
    // The first script has no bullets or prizes at all, the second claims 40 bullets with two
    // prizes and one multiplier. Coming to rest is the whole check, and the second round also
    // shows that the machine can still be triggered after the first.
    for (const char* script :
         {R"({"winAmount": 7})", R"({"shootingBullets": 40, "shootingPrizes": [3, 4], "shootingMultipliers": [3]})"}) {
        openCards(script);
        comeToRest();
    }
}

TEST_F(CanyonBelleTest, WhoHasJustMissedACardHitsItWhereItFlies) {
    visit({CARDS});
    openCards(SIX_SHOTS);
    tapReels();
    std::optional<Point> ahead;
    const auto findCard = [&] {
        const support::Sight sight;
        for (const auto* card : sight.find("Card")) {
            const bool isInReach = std::abs(card->middle().x - Core::screenWidth / 2) < 50;
            // A point one card's width to the right of the card, copied so that it outlives this
            // Sight.
            if (isInReach) ahead = card->middle() + Point{card->seen.width, 0};
        }
        return ahead.has_value();
    };
    waitUntil(findCard, "a card");
    // The same point is tapped twice. At first nothing is there and all six bullets remain; 0.2
    // seconds later the card has flown into it and one bullet is spent.
    tapAt(*ahead);
    EXPECT_EQ(textOf("BulletsLeft"), "6");
    run(0.2);
    tapAt(*ahead);
    EXPECT_EQ(textOf("BulletsLeft"), "5");
}

// Adds only the parameter interface, because the base class is already a testing::Test and
// TestWithParam would bring in a second one.
class CanyonBelleLookTest : public CanyonBelleTest, public testing::WithParamInterface<support::Shape> {};

TEST_P(CanyonBelleLookTest, EveryScreenFits) {
    // The language is set before the visit opens the game.
    if (GetParam().width == support::TABLET.width) language = "fr_FR";
    visit({BAG, FIVE_SPINS}, GetParam());
    const std::string name = std::string("canyon-") + GetParam().name;
    play(NOTHING);
    shoot(name);
    support::ContactSheet sheet(name + "-screens", 3);
    for (const int page : {PayTableDialog::PAGE_SPECIAL, PayTableDialog::PAGE_PAYS}) {
        PayTableDialog::openAt(page);
        const auto table = waitForDialog<PayTableDialog>();
        sheet.add(look(), "paytable");
        table->close();
        waitForNoDialog();
    }

    spin(BAG_TRIGGER);
    waitFor("PICK A SACK");
    run(1);
    sheet.add(look(), "sacks");
    pickSack(0);
    run(4);
    sheet.add(look(), "revealed");
    waitFor("OK");
    sheet.add(look(), "coins");
    tap("OK");
    comeToRest();

    fillSacks({{.freeSpins = 15, .multiplier = 3}});
    spin(TRIGGER);
    // Fifteen blanks for the fifteen spins stocked above, so no other win or trigger gets between
    // the pictures.
    for (int spins = 0; spins < 15; ++spins) server.forceSpin(NOTHING);
    pickSack();
    run(7);
    sheet.add(look(), "wheels");
    waitFor("FreeSpinsAwardBg");
    run(0.5);
    sheet.add(look(), "award");
    comeToRest();

    fillSacks({CARDS});
    openCards(SIX_SHOTS);
    sheet.add(look(), "start");
    tapReels();
    waitFor("TAP TO SHOOT");
    run(4);
    sheet.add(look(), "cards");
    for (int shots = 0; shots < 6; ++shots) {
        shootCard();
        run(1);
        if (shots == 3) sheet.add(look(), "shot");
    }
    waitFor("GAME OVER");
    run(1);
    sheet.add(look(), "over");
    waitFor(BaseEndScreen::WIN_ID);
    run(1);
    sheet.add(look(), "end");
}

// With an empty prefix the tests are named by suite, test and shape alone.
INSTANTIATE_TEST_SUITE_P(, CanyonBelleLookTest, support::SHAPES, support::shapeName);

}  // namespace
