/*
 * Plays a bonus show of three stages, strikers, a wheel and hats, from scripts of stages, and
 * checks sounds, running totals, end titles and the coins paid. openShow registers the script as
 * the answer to the bonusGame message, then visits and triggers the game, so the handler is in
 * place before it is asked. The last two tests need no screen: one reads a script into a
 * CircusResult and checks the layout of its wheel, the other draws thousands of shows from the
 * server's script and holds them to the rules and to the expected average.
 */
#include "base/Json.h"
#include "bonus/circus/CircusResult.h"
#include "bonus/ui/screens/end/BaseEndScreen.h"
#include "debug/Console.h"
#include "server/bonus/Script.h"
#include "support/Ear.h"
#include "support/MachineVisit.h"
#include "support/PayTableSheet.h"
#include "support/StaffMenu.h"

namespace {

using bonus::circus::CircusResult;
using client::paytable::views::PayTableDialog;
using Names = support::Ear::Names;

// Left open after "chosen": whoever uses it has to append a list of ids and the closing brace. It
// is defined ahead of the strings built from it, since these are initialised in the order they are
// written.
const std::string WHEEL = R"({
    "payTable": {"0": 0, "1": 0, "2": 40, "3": 45, "4": 50, "5": 50, "6": 55, "7": 55, "8": 60, "9": 650, "10": 70, "11": 75},
    "symbols": [2, 0, 11, 6, 3, 9, 7, 5, 10, 1, 4, 8], "nextStageSymbols": [1, 5, 8, 9, 11], "chosen": )";
const std::string ONE_CLOWN = R"({"picks": [{"strength": "c", "win": 5}]})";
const std::string WHOLE_SHOW = R"([{"picks": [{"strength": "w", "win": 9}, {"strength": "m", "win": 20},
    {"strength": "c", "win": 30}, {"strength": "s", "win": 150}]}, )" +
                               WHEEL +
                               R"([1, 8]}, {"payTable": {"0": 90, "1": 150, "2": 240, "3": 420}, "chosen": [3]}])";

// Not a testing::Test itself, so that it can be combined with either Test or TestWithParam without
// bringing in that base twice.
class CircusVisit : public support::MachineVisit {
protected:
    void visit(const support::Shape& shape = support::TELEVISION) {
        unlock(CIRCUS);
        open(shape, CIRCUS);
        back();  // the bets
        run(0.5);
    }
    void winShow() {
        spin(BONUS_GAME);
        waitFor("BonusGame");
    }
    // By a script of the test's own, at a bet of 100.
    void openShow(const std::string& stages, std::int64_t win, const support::Shape& shape = support::TELEVISION) {
        // Stages and win are captured by value, as the handler runs after this call's arguments
        // may be gone. The stages have to be valid JSON, though "null" will do.
        server.addMessage("bonusGame", [=](server::Player&, const Value&) {
            const Value result =
                Value::object({{"stages", base::json::parse(stages).value()}, {"betAmount", 100}, {"winAmount", win}});
            return Value::object({{"result", result}});
        });
        visit(shape);
        winShow();
    }
    // Gives up quietly after 1500 taps, about 150 seconds of play, so the caller has to check that
    // the end screen is there.
    void tapToTheEnd() {
        for (int taps = 0; taps < 1500 && !shows(BaseEndScreen::WIN_ID); ++taps) {
            tapAnywhere();
            run(0.1);
        }
    }
};

class CircusTest : public testing::Test, public CircusVisit {};

TEST_F(CircusTest, StacksMakeReelsWaitAndWinsZoom) {
    server.setStaff(true);
    visit();
    debug::Console::set("btb_cheat", "stack_on");
    spin();
    // Switched off once the spin is under way, so that the next spin shows the grid it asks for.
    debug::Console::set("btb_cheat", "NA");
    waitUntil([] { return support::Ear::find("StackedAnticipationProlongedS") != nullptr; }, "the build-up");
    strip("circus-stacks", 8, 12);
    comeToRest();

    spin(R"({"symbols": [[7, 4, 8], [9, 0, 10], [11, 4, 5], [6, 5, 6], [9, 10, 11]]})");
    waitForReels();
    strip("circus-zoom", 3, 12);
    run(2.5);
    shoot("circus-win");
    comeToRest();
    expectBalancedBooks();
}

TEST_F(CircusTest, TheThirdScatterAndTheThirdHatAreWaitedFor) {
    visit();
    // The first grid has a 1 on reels one and two, the second a 2 on reels one and three. In both,
    // two are down and the third is still awaited.
    for (const char* symbols :
         {"[[1,7,8],[1,9,10],[11,5,6],[7,8,9],[10,11,5]]", "[[7,2,8],[9,10,11],[5,2,6],[7,8,9],[10,11,5]]"}) {
        spin(R"({"symbols": )" + std::string(symbols) + "}");
        EXPECT_TRUE(runUntil([] { return support::Ear::find("Anticipation") != nullptr; }, 10)) << symbols;
        // The third character of the grid, 1 or 7, tells the two pictures apart.
        strip(std::string("circus-suspense-") + symbols[2], 4, 12);
        comeToRest();
    }
}

TEST_F(CircusTest, FreeSpinsAreTripledAtNight) {
    visit();
    PayTableDialog::openAt(PayTableDialog::PAGE_SPECIAL);
    waitFor("*Their line wins pay 3X.");
    waitForDialog<PayTableDialog>()->close();
    waitForNoDialog();
    spin(FREE_SPINS);
    // A win at the start of the free spins, so that the balance check also covers a multiplied
    // payment; losses follow it.
    server.forceSpin(SMALL_WIN);
    for (int spins = 0; spins < 20; ++spins) server.forceSpin(LOSS);
    waitUntil([this] { return machine().getFreeSpinCount() == 5; }, "the free spins");
    shoot("circus-free-spins");
    comeToRest();
    expectBalancedBooks();
}

TEST_F(CircusTest, EachActionOfTheShowHasItsSoundsAndItsCoins) {
    openShow(WHOLE_SHOW, 68'000);
    support::Ear ear(*this);
    // Drops what was heard up to here, so the count below starts from nothing.
    ear.take();
    run(3);
    // One for each of the four hits in the script.
    EXPECT_EQ(ear.take("Tok").size(), 4u);
    EXPECT_EQ(textOf("HitsToCome"), "4");
    tap("Play");
    run(0.5);
    // Drops the background loops and sorts the rest, so the order of sounds does not matter. A
    // list to compare with has to be in byte order, with capitals before small letters.
    const auto heard = [&] {
        Names names = ear.take();
        std::erase_if(names,
                      [](const std::string& name) { return name == "GameLoop" || name.find("Ambi") != name.npos; });
        std::ranges::sort(names);
        return names;
    };
    const auto strike = [&](int striker, const char* stripName) {
        // Called for its side effect: it clears the sounds left over from the step before.
        heard();
        tap({"Striker", striker});
        tapAt({Core::screenWidth / 2, Core::screenHeight / 2});  // too early for the next
        strip(stripName, 2.4, 12);
        run(2.2);
        return heard();
    };
    // The picks are used in script order, whichever striker is tapped: strikers 0, 3, 1 and 2 get
    // weak, medium, clown and strong.
    EXPECT_EQ(strike(0, "circus-weak"),
              (Names{"AxImpactWood", "ToughManGruntS", "ToughManLowS", "knifewhosh1", "puckup1", "wheeltick"}));
    // The script gives this weak hit a win of 9, yet it pays nothing. The medium one then pays 20
    // x 100 = 2000.
    EXPECT_EQ(textOf("TotalWin"), "TOTAL WIN : 0");
    EXPECT_EQ(std::ranges::count(strike(3, "circus-medium"), "DingS"), 1);
    EXPECT_EQ(textOf("TotalWin"), "TOTAL WIN : 2000");
    EXPECT_EQ(std::ranges::count(strike(1, "circus-clown"), "HighStrikerClownS"), 1);
    EXPECT_FALSE(canTap({"Striker", 1}));
    EXPECT_EQ(textOf("HitsLeft"), "1");
    tap({"Striker", 2});
    EXPECT_FALSE(shows("HitsLeft"));

    tap("Wheel");
    // 2000, 3000 for the clown and 15000 for the strong hit.
    EXPECT_EQ(textOf("TotalWin"), "TOTAL WIN : 20000");
    strip("circus-kick", 1, 12);
    run(7.2);
    // The first kick lands on id 1, which spins again; the second lands on id 8, a hat worth 60 x
    // 100 = 6000.
    EXPECT_TRUE(shows("HAT UNLOCKS FINAL ROUND"));
    tap("Wheel");
    waitFor("FINAL ROUND UNLOCKED!");
    EXPECT_EQ(ear.take("Cheer"), Names{"Cheer1"});

    waitFor("PICK A HAT!");
    run(0.5);
    tap({"Hat", 1});
    strip("circus-hats", 4, 16);
    run(2.5);
    EXPECT_EQ(ear.take("Cheer"), Names{"Cheer2"});
    EXPECT_EQ(textOf({"Hat", 0}) + " " + textOf({"Hat", 1}) + " " + textOf({"Hat", 2}), "9000 15000 24000");
    // 20000 from the strikers, 6000 from the wheel and 42000 from the hats. The script chose prize
    // 3, worth 420, whichever hat is tapped, and the three amounts above are the prizes not won.
    EXPECT_EQ(textOf("TotalWin"), "TOTAL WIN : 68000");
    waitFor("CONGRATULATIONS");
    EXPECT_FALSE(support::Ear::find("GameLoop"));
    EXPECT_LT(ear.takePeak(), 1);
}

struct Ending {
    const char* name;
    std::string stages;
    const char* title;

    // Lets a failing test print the short name and not the bytes of the struct.
    friend void PrintTo(const Ending& ending, std::ostream* out) { *out << ending.name; }
};

class CircusEndingTest : public testing::TestWithParam<Ending>, public CircusVisit {};

// The script may be nonsense, but the amount on the end screen is the winAmount sent with it,
// never a sum of its stages.
TEST_P(CircusEndingTest, AnyScriptLeadsToItsTitleAndTheServersWin) {
    openShow(GetParam().stages, 700);
    tapToTheEnd();
    EXPECT_TRUE(shows(GetParam().title));
    EXPECT_EQ(textOf(BaseEndScreen::WIN_ID), "700 coins");
}

// The cases are null stages, five clowns with an unknown strength and no wheel, a wheel choosing
// an id it does not have before landing on collect, and a one-symbol wheel with no pay table
// followed by a hat with no prize. The name in each row becomes part of the test's name, so it has
// to be unique and made of letters and digits.
INSTANTIATE_TEST_SUITE_P(
    , CircusEndingTest,
    testing::Values(
        Ending{"none", "null", "CONGRATULATIONS"},
        Ending{"fiveClowns", R"([{"picks": [{"strength": "c"}, {"strength": "c"}, {"strength": "c"}, {"strength": "c"},
                                            {"strength": "c"}, {"strength": "?"}]}])",
               "CONGRATULATIONS"},
        Ending{"collect", "[" + ONE_CLOWN + "," + WHEEL + "[77, 0]}, []]", "GAME OVER"},
        Ending{"shortWheelAndNoPrizes", R"([[], {"symbols": [4], "chosen": [4]}, {"chosen": [9]}])", "GAME OVER"}),
    [](const auto& row) { return row.param.name; });

TEST_F(CircusTest, StaffMakeUpAShowButThePayIsTheServers) {
    server.setStaff(true);
    visit();
    support::StaffMenu menu(*this);
    menu.toggle();
    menu.choose("Profile", "Spin");
    menu.press("Adv");
    menu.press("Machine Bonus Adv");
    menu.choose("Num of Strikes", "8");
    for (const char* stage : {"Stage 1 win", "Stage 2 win", "Stage 3 win"}) menu.press(stage);
    menu.toggle();
    winShow();
    run(4);
    EXPECT_EQ(textOf("HitsToCome"), "8");
    // The total has sixteen digits, far beyond 32 bits. It exists on screen only: the balanced
    // books at the end show that the server's own win was paid.
    for (int taps = 0; taps < 1500 && !shows("TOTAL WIN : 4000040000002060"); ++taps) {
        tapAnywhere();
        run(0.1);
    }
    shoot("circus-made-up");
    EXPECT_TRUE(shows("4000000000000000"));
    comeToRest();
    expectBalancedBooks();
}

class CircusLookTest : public testing::TestWithParam<support::Shape>, public CircusVisit {};

TEST_P(CircusLookTest, EveryScreenFits) {
    if (GetParam().width == support::TABLET.width) language = "fr_FR";
    const auto shot = [&](const std::string& what) { shoot(std::string("circus-") + GetParam().name + "-" + what); };
    openShow(WHOLE_SHOW, 68'000, GetParam());
    run(3);
    shot("start");
    tap("Play");
    run(2.4);
    shot("waiting");
    for (const int striker : {0, 1, 2, 3}) tap({"Striker", striker});
    run(1.7);
    shot("strikers");
    tap("Wheel");
    run(9);
    tap("Wheel");
    run(7.5);
    shot("wheel");
    waitFor("PICK A HAT!");
    run(1);
    shot("hats");
    tap({"Hat", 3});
    run(5.5);
    shot("rabbit");
    waitFor(BaseEndScreen::WIN_ID);
    run(1);
    shot("end");
    comeToRest();
    shot("machine");

    support::shootPayTable(*this, std::string("circus-paytable-") + GetParam().name);
}

INSTANTIATE_TEST_SUITE_P(, CircusLookTest, support::SHAPES, support::shapeName);

// The value 0 of id 1 puts it in slot 0 although it is listed with the next stage symbols, and id
// 0 goes to slot 6. The hats stand in the script as 11, 9, 5, 8 and fill slots 2, 4, 8, 10 as 8,
// 5, 9, 11; the plain prizes 2, 6, 3, 7, 10, 4 fill the odd slots as 4, 10, 7, 3, 6, 2.
TEST(CircusResultTest, EachKindFillsItsSlotsOfThePatternBackwards) {
    const Value result = base::json::parse(R"({"betAmount": 2, "stages": [[], )" + WHEEL + "[1, 8]}, []]}").value();
    const CircusResult read = CircusResult::read(result);
    std::vector<std::int64_t> ids;
    for (const auto& slot : read.slots) ids.push_back(slot.id);
    EXPECT_EQ(ids, (std::vector<std::int64_t>{1, 4, 8, 10, 5, 7, 0, 3, 9, 6, 11, 2}));
    // Rolls are slot numbers, not ids: 1 sits in slot 0 and 8 in slot 2.
    EXPECT_EQ(read.rolls, (std::vector<std::size_t>{0, 2}));
    EXPECT_FALSE(read.hats);
}

TEST(CircusResultTest, TheServersScriptsKeepTheRulesAndPayWhatTheyShow) {
    using Type = bonus::circus::SymbolData::Type;
    const server::bonus::Script& script = server::bonus::Script::named("circus");
    const server::bonus::Script::Prizes prizes{{10, 3}, {70, 1}};
    // A set seed makes the draws the same on each run, so the average below cannot fail by luck.
    server::Chance chance(1);
    constexpr int GAMES = 20000;
    constexpr int LINES = 10;
    double all = 0;
    for (int game = 0; game < GAMES; ++game) {
        auto [points, result] = script.draw(prizes, LINES, chance);
        // At a bet of 1, coins and points are the same number.
        result.set("betAmount", 1);
        const CircusResult show = CircusResult::read(result);
        std::int64_t seen = show.hats ? show.hats->amount.value() : 0;
        // Uses paid and not the win in the script, since a weak hit can carry a win that it does
        // not pay.
        for (const auto& hit : show.hits) seen += hit.paid();
        for (const std::size_t roll : show.rolls) seen += show.slots[roll].value;

        const auto clowns = std::ranges::count(show.hits, CircusResult::Strength::CLOWN, &CircusResult::Hit::strength);
        // Comparing the count with a truth value asks for exactly one clown when the wheel was
        // rolled and none when it was not.
        ASSERT_TRUE(seen == points && points > 0 && result["stages"].size() == 3 && clowns == !show.rolls.empty());
        // Hats appear just when the last roll stopped on one. Testing clowns first keeps back()
        // away from an empty list.
        ASSERT_EQ(show.hats.has_value(), clowns && show.slots[show.rolls.back()].getType() == Type::HAT);
        if (clowns) {
            ASSERT_TRUE(show.slots.at(0).getType() == Type::SPIN_AGAIN && show.slots.at(6).getType() == Type::COLLECT);
            // Each roll before the last one has to be a spin again, and the last one must not be.
            ASSERT_TRUE(show.rolls.back() != 0 && std::ranges::count(show.rolls, 0u) + 1 == std::ssize(show.rolls));
        }
        all += static_cast<double>(points);
    }
    EXPECT_NEAR(all / GAMES, script.meanPoints(prizes, LINES), 4);
}

}  // namespace
