#include <gtest/gtest.h>

#include "base/Gate.h"
#include "base/Json.h"
#include "bonus/BaseBonusGame.h"
#include "bonus/pick/PickBoard.h"
#include "bonus/pick/PickItem.h"
#include "bonus/rurazazazude/DuckMotion.h"
#include "bonus/vodivivavoziz/ui/screens/game/GameScreen.h"
#include "main/data/PlayableMachineThemeData.h"
#include "main/managers/files/IFileManager.h"
#include "main/ui/FontCore.h"
#include "main/ui/dialogs/resume/ResumeBonusDialog.h"
#include "main/ui/panels/bonus/BonusPanel.h"
#include "support/Ear.h"
#include "support/FixtureVisit.h"
#include "zel/cache/request/ResourceCacheRequest.h"

// A game that has nothing but a text, for which the fixture has a style sheet.
namespace bonus::fixture {

struct BareScreen : BaseGameScreen {
    void loadResources(BonusResources& resources) override { _sounds.load(resources, {{"Missing"}}); }
    void init() override {
        setUI(with(create<UIBox>(), {text("Hello", {FontCore::mainAppFont, 30, 0xFFFFFF}, 0, "Greeting")}));
    }
    void start() override { _sounds["Missing"].play(); }
};

struct BareGame : BaseBonusGame {
    void setUp() override { setGameScreen(create<BareScreen>()); }
};

}  // namespace bonus::fixture

namespace {

using bonus::pick::PickBoard;
using bonus::pick::PickItem;
using bonus::pick::PickScript;
using client::ui::dialogs::resume::ResumeBonusDialog;

struct BonusGame {
    const char* name;
    int machineId;
    const char* target;  // the id of what the player aims at; he also taps all over the screen
    const char* total;   // the id of the running win; null if it shows none
};

void PrintTo(const BonusGame& game, std::ostream* out) {
    *out << game.name;
}

const BonusGame POTS{"pots", support::MachineVisit::FLORAL, PickItem::ID, "TotalWin"};
const BonusGame BONUS_GAMES[] = {
    POTS,
    {"circus", support::MachineVisit::CIRCUS, "Striker", "TotalWin"},
    {"cards", support::MachineVisit::CANYON_BELLE, "Card", "TotalWin"},
    {"detector", support::MachineVisit::CRAB_COVE, PickItem::ID, "TotalWin"},
    {"eggs", support::MachineVisit::VOLCANO_VALLEY, PickItem::ID, nullptr},
    {"statues", support::MachineVisit::LAPIS_TOMB, PickItem::ID, "TotalWin"},
    {"sheep", support::MachineVisit::HARVEST_HILL, PickItem::ID, "TotalWin"},
    {"vases", support::MachineVisit::MARBLE_THUNDER, PickItem::ID, "TotalWin"},
    {"mounds", support::MachineVisit::PUPPY_PATCH, PickItem::ID, nullptr},
    {"crates", support::MachineVisit::AMBER_SAVANNA, PickItem::ID, "TotalWin"},
    {"knives", support::MachineVisit::CORAL_WRECK, PickItem::ID, "TotalWin"},
    {"merchants", support::MachineVisit::LANTERN_BAZAAR, PickItem::ID, "TotalWin"},
    {"records", support::MachineVisit::MIDNIGHT_MIX, PickItem::ID, "TotalWin"},
    {"crossbow", support::MachineVisit::RATTLEBONE_RUINS, PickItem::ID, "TotalWin"},
    {"gems", support::MachineVisit::DRAGONS_HOARD, PickItem::ID, "TotalWin"},
    {"dishes", support::MachineVisit::PORCELAIN_PARLOUR, PickItem::ID, "TotalWin"},
    {"wishes", support::MachineVisit::EMERALD_GLEN, "WishReel", "TotalWin"},
    {"ducks", support::MachineVisit::DUCKLING_DECK, "DuckLane", nullptr},
    {"presents", support::MachineVisit::IVORY_VOWS, PickItem::ID, nullptr},
};

class BonusVisit : public testing::Test, public support::MachineVisit {
protected:
    // Gives what the server will pay.
    std::int64_t winBonus() {
        spin(BONUS_GAME);
        waitUntil([this] { return shows("BonusGame") || shows("PICK A SACK"); }, "the game, or the sacks before it");
        if (shows("PICK A SACK")) tap({"BonusSelectSack", 0});
        return waitForGame();
    }
    std::int64_t waitForGame() {
        waitFor("BonusGame");
        return Gui::bonus->getResultObject()["winAmount"].whole();
    }

    std::int64_t numberIn(const support::Query& what) {
        std::string digits = textOf(what);
        std::erase_if(digits, [](char c) { return c < '0' || c > '9'; });
        return Value(digits).whole(-1);
    }

    // Clumsy ones touch with a second finger too, while the window changes its shape.
    enum class Hands { QUICK, CLUMSY };

    // With ten taps a second, up to the end screen. Gives the last running win that he saw.
    std::int64_t rush(const BonusGame& game, Hands hands = Hands::QUICK) {
        constexpr int MOST_TAPS = 3000;
        std::int64_t total = 0;
        for (int taps = 0; taps < MOST_TAPS && !shows(BaseEndScreen::WIN_ID); ++taps) {
            if (game.total && shows(game.total)) total = numberIn(game.total);
            const support::Sight sight;
            const auto targets = sight.find(game.target);
            const auto turn = static_cast<std::size_t>(taps / 2);
            if (hands == Hands::CLUMSY && !targets.empty()) {
                touchWithSecondFinger(targets[turn % 3 * turn % targets.size()]->middle());
            }
            if (taps % 2 == 1 || targets.empty()) {
                tapAnywhere();
            } else if (taps % 8 == 6) {  // some games want a swipe
                dragAt(targets[turn % targets.size()]->middle(), {0, 60}, 0.1);
            } else {
                tapAt(targets[turn % targets.size()]->middle());
            }
            run(0.1);
            if (hands == Hands::CLUMSY && taps % 20 == 10) changeWindow(taps % 40 == 10);
        }
        return total;
    }
    // It goes down, or up again.
    void touchWithSecondFinger(Point place) {
        using platform::window::PointerEvent;
        _isSecondDown = !_isSecondDown;
        touch(_isSecondDown ? PointerEvent::DOWN : PointerEvent::UP, place, 2);
    }
    void changeWindow(bool isNarrow) {
        const support::Shape& shape = isNarrow ? support::TABLET : support::TELEVISION;
        base::Gate::enter([&] { stage->resize(shape.width, shape.height); });
    }

    void leaveEndScreen(const char* button = BaseEndScreen::SKIP_ID) {
        tap(button);
        waitUntilGone("BonusGame");
        comeToRest();
        expectBalancedBooks();
    }

    // By a script of the test's own.
    void openGame(int machineId, const std::string& result, const support::Shape& shape = support::TELEVISION) {
        server.addMessage("bonusGame", [=](server::Player&, const Value&) {
            return Value::object({{"result", base::json::parse(result).value()}});
        });
        unlock(machineId);
        open(shape, machineId);
        winBonus();
    }
    void openPots(const char* symbols, std::int64_t win, const support::Shape& shape = support::TELEVISION) {
        openGame(FLORAL,
                 R"({"payTable": {"0": 2.7, "1": 10, "2": 50000000}, "betAmount": 100, "symbols": )" +
                     std::string(symbols) + R"(, "winAmount": )" + std::to_string(win) + "}",
                 shape);
    }
    void tapPots(std::initializer_list<int> pots) {
        for (const int pot : pots) tap({PickItem::ID, pot});
    }

    void shootStart(support::ContactSheet& sheet) {
        run(1);
        sheet.add(look(), "start");
        tapAnywhere();
        waitFor(PickItem::ID);
    }
    void shootEnd(support::ContactSheet& sheet) {
        waitFor(BaseEndScreen::WIN_ID);
        run(1);
        sheet.add(look(), "end");
    }

private:
    bool _isSecondDown = false;
};

class BonusGamesTest : public BonusVisit, public testing::WithParamInterface<BonusGame> {};

TEST_P(BonusGamesTest, WhatIsShownAndCreditedIsWhatTheServerPays) {
    const BonusGame& game = GetParam();
    server.changePlayer([](server::Player& player) { player.coins.add(1'000'000); });
    unlock(game.machineId);
    open(support::TELEVISION, game.machineId);
    for (int round = 0; round < 3; ++round) {
        const std::int64_t win = winBonus();
        const std::int64_t before = server.player().coins;
        const std::int64_t total = rush(game, round == 2 ? Hands::CLUMSY : Hands::QUICK);
        if (game.total) {
            EXPECT_EQ(total, win);
        }
        run(3);  // it may count up
        EXPECT_EQ(numberIn(BaseEndScreen::WIN_ID), win);
        EXPECT_EQ(server.player().coins - before, win);
        leaveEndScreen(BaseEndScreen::SKIP_ID);
    }
}

TEST_P(BonusGamesTest, OneThatWasCutOffIsPlayedAtTheNextStart) {
    unlock(GetParam().machineId);
    open(support::TELEVISION, GetParam().machineId);
    const std::int64_t win = winBonus();
    const std::int64_t before = server.player().coins;
    comeBack();
    waitForDialog<ResumeBonusDialog>();
    tap("Play");
    EXPECT_EQ(waitForGame(), win);
    rush(GetParam());
    leaveEndScreen();
    EXPECT_EQ(coins(), before + win);
    play(LOSS);
    comeBack();
    run(3);
    EXPECT_FALSE(dialog<ResumeBonusDialog>());
    expectBalancedBooks();
}

INSTANTIATE_TEST_SUITE_P(, BonusGamesTest, testing::ValuesIn(BONUS_GAMES),
                         [](const auto& row) { return row.param.name; });

using BonusFrameTest = BonusVisit;

TEST_F(BonusFrameTest, OneThatWasBegunIsPaidOnceWhereverItIsCutOff) {
    open();
    const std::int64_t win = winBonus();
    const std::int64_t before = server.player().coins;
    tap("Play");
    tapPots({0, 1});
    run(7);
    comeBack();
    waitForDialog<ResumeBonusDialog>();
    tap("Collect");
    comeToRest();
    EXPECT_EQ(coins(), before + win);

    enter();
    winBonus();
    rush(POTS);
    run(1);
    const std::int64_t paid = server.player().coins;
    comeBack();
    run(3);
    EXPECT_FALSE(dialog<ResumeBonusDialog>());
    EXPECT_EQ(coins(), paid);
}

TEST_F(BonusFrameTest, OneThatWasBegunMayBePlayedAgain) {
    open();
    const std::int64_t win = winBonus();
    const std::int64_t before = server.player().coins;
    tap("Play");
    tapPots({0, 1});
    run(7);
    comeBack();
    waitForDialog<ResumeBonusDialog>();
    EXPECT_TRUE(shows("Collect"));
    tap("Play");
    waitForGame();
    rush(POTS);
    run(1);
    shoot("pots-played-again");
    leaveEndScreen();
    EXPECT_EQ(coins(), before + win);
}

TEST_F(BonusFrameTest, ARestartEndsItAndItsSounds) {
    open();
    winBonus();
    tap("Play");
    tapPots({0});
    Core::automateRestart();
    waitForDialog<ResumeBonusDialog>();
    EXPECT_FALSE(shows("BonusGame"));
    EXPECT_FALSE(support::Ear::find("GameLoop"));
}

TEST_F(BonusFrameTest, FreeSpinsGoOnAfterIt) {
    open();
    spin(FREE_SPINS);
    server.forceSpin(R"({"bgw": 1, "fsw": 0})");
    for (int spins = 0; spins < 25; ++spins) server.forceSpin(LOSS);
    waitForGame();
    rush(POTS);
    leaveEndScreen(BaseEndScreen::SKIP_ID);
}

TEST_F(BonusFrameTest, AnEmptyScriptStillLeadsToTheEndScreen) {
    openPots("null", 700);
    tap("Play");
    waitFor(BaseEndScreen::WIN_ID);
    EXPECT_EQ(numberIn(BaseEndScreen::WIN_ID), 700);
}

TEST(BareBonusTest, ItOpensWithoutStartScreenOrSoundsAndIsStyled) {
    support::FixtureVisit visit;
    visit.server.addMessage("bonusGame", [](server::Player&, const Value&) { return Value::object({}); });
    visit.open();
    const auto package = create<ResourceCacheRequest>(visit.machine().getPlayableThemeData().getMachineUrl());
    Core::fileManager->execute(package);
    visit.waitUntil([&] { return package->isComplete(); }, "the package");
    const auto panel = create<client::ui::panels::bonus::BonusPanel>(create<bonus::fixture::BareGame>(),
                                                                     MachineBase::open(), package, false);
    panel->requestResult({});
    Core::app->showBonus(panel);
    panel->loadBonus();
    visit.waitFor("Greeting");
    const Rectangle bounds = visit.boundsOf("Greeting");
    EXPECT_NEAR(bounds.x + bounds.width / 2 - Core::screenWidth / 2, 120 * visit.machine().getBonusScale(), 5);
}

TEST(PickBoardTest, EachRuleStopsItAndTheRestIsRevealedInOrder) {
    using Rule = PickBoard::StopRule;
    const struct {
        Rule rule;
        const char* symbols;
        int picks;
        bool won;
    } cases[] = {
        {{Rule::LIVES, 2, 3}, "[-1, -1, 1, 1, 1]", 2, false}, {{Rule::LIVES, 2, 3}, "[1, 1, 1, -1, -1]", 3, true},
        {{Rule::LIVES, 2, 3}, "[1, -1, 7, 1, -1]", 4, true},  {{Rule::LIVES, 2, 3}, "[1]", 1, true},
        {{Rule::LIVES, 1, 5}, "[1, 1, 1, 1, 1]", 5, true},    {{Rule::LIVES, 2}, "[1, -1, 1, 1, -1]", 5, false},
        {{Rule::ALIKE, 3}, "[1, 2, 1, 1, 2]", 4, true},       {{Rule::ALIKE, 3}, "[1, 2, 3, 4, 5, 6]", 5, true},
        {{Rule::PICKS, 2}, "[1, 1, 1, 1, 1]", 2, true},
    };
    for (const auto& [rule, symbols, picks, won] : cases) {
        SCOPED_TRACE(symbols);
        PickBoard board(PickScript(PickScript::read(base::json::parse(symbols).value(), {})), 5, rule);
        for (const std::size_t item : {4, 4, 3, 2, 1, 0}) board.pick(item);
        EXPECT_EQ(board.getPicks(), picks);
        EXPECT_EQ(board.didWin(), won);
        for (int left = 0; left < 5 - picks; ++left) EXPECT_EQ(board.revealNext().value().first, left);
        EXPECT_FALSE(board.revealNext());
    }
}

TEST(DuckMotionTest, TheDucksOfARaceArriveInTheirOrder) {
    using bonus::rurazazazude::DuckMotion;
    for (int race = 0; race < 50; ++race) {
        int last = 0;
        for (DuckMotion& duck : DuckMotion::forRace(5)) {
            int steps = 0;
            double way = 0;
            for (; !duck.hasArrived(); ++steps) {
                const double next = duck.getNextXpos();
                EXPECT_GE(next, way);
                way = next;
            }
            EXPECT_EQ(way, 1);
            EXPECT_GT(steps, last);
            last = steps;
        }
    }
}

using PotGameTest = BonusVisit;

TEST_F(PotGameTest, APotIsTendedAndOnlyThenCounts) {
    openPots("[0, -1, 2, -1, 1, 1, 1, 1, 1]", 5'000'000'200);
    tap("Play");
    support::Ear ear(*this);
    ear.take();
    tapPots({5});
    strip("pots-tending", 5.2, 20);
    EXPECT_EQ(numberIn("TotalWin"), 0);
    run(0.5);
    EXPECT_EQ(numberIn("TotalWin"), 200);
    auto heard = ear.take();
    std::erase(heard, "GameLoop");
    EXPECT_EQ(heard, (support::Ear::Names{"Dig", "Fertilise", "Water", "Spray", "GoodPick"}));

    tapPots({0, 1, 2});
    EXPECT_FALSE(canTap({PickItem::ID, 3}));
    EXPECT_EQ(textOf("Strikes"), "0 out of 2 strikes");
    waitFor("Game Over!");
    run(2);
    shoot("pots-lost");
    EXPECT_EQ(textOf("Strikes"), "2 out of 2 strikes");
    EXPECT_EQ(numberIn("TotalWin"), 5'000'000'200);
    waitFor(BaseEndScreen::WIN_ID);
    EXPECT_FALSE(support::Ear::find("GameLoop"));
}

TEST_F(PotGameTest, ItShrinksWithItsWindow) {
    openPots("[1]", 1000);
    tap("Play");
    base::Gate::enter([this] { stage->resize(640, 480); });
    run(0.1);
    shoot("pots-resized");
}

class PotGameLookTest : public BonusVisit, public testing::WithParamInterface<support::Shape> {};

TEST_P(PotGameLookTest, EveryScreenFits) {
    if (GetParam().width == support::TABLET.width) language = "fr_FR";
    openPots("[0, 1, -1, 1, 0, 1, 1, 0, -1]", 4600, GetParam());
    support::ContactSheet sheet(std::string("pots-") + GetParam().name, 2);
    run(1);
    sheet.add(look(), "start");
    tap("Play");
    for (int pot = 0; pot < 8; ++pot) {
        tapPots({pot});
        run(0.5);
    }
    sheet.add(look(), "game");
    waitFor("Well Done!");
    run(1);
    sheet.add(look(), "won");
    shootEnd(sheet);
}

INSTANTIATE_TEST_SUITE_P(, PotGameLookTest, support::SHAPES, support::shapeName);

const std::string DIG = R"({"payTable": {"0": 10, "1": 20, "2": 30, "3": 40, "4": 50000000}, "betAmount": 100,
    "winAmount": 5000009000, "choices": [4, 6, 8], "symbols": [0, 1, 2, 3, 4, 0, 0, 0, 0, 0, 0, 0], "choice": )";

using DetectorGameTest = BonusVisit;

TEST_F(DetectorGameTest, ThePickedDetectorShowsTheDraw) {
    openGame(CRAB_COVE, DIG + "6}");
    support::Ear ear(*this);
    tap({"Detector", 2});
    EXPECT_FALSE(canTap({"Detector", 0}));
    run(2.5);
    EXPECT_TRUE(shows("6") && shows("4") && shows("8"));
    waitFor("Picks left: 6");
    ear.take();
    tap({PickItem::ID, 7});
    run(1);
    EXPECT_EQ(textOf("TotalWin"), "Total win: 1,000");
    EXPECT_EQ(textOf("Strikes"), "Picks left: 5");
    for (int spot = 0; spot < 5; ++spot) tap({PickItem::ID, spot});
    EXPECT_FALSE(canTap({PickItem::ID, 9}));
    EXPECT_EQ(numberIn("TotalWin"), 5'000'011'000);
    waitFor(BaseEndScreen::WIN_ID);
    EXPECT_EQ(numberIn(BaseEndScreen::WIN_ID), 5'000'009'000);
    EXPECT_FALSE(support::Ear::find("GameLoop"));
}

TEST_F(DetectorGameTest, AChoiceOfNoneLeadsToTheEnd) {
    openGame(CRAB_COVE, DIG + "0}");
    tap({"Detector", 0});
    waitFor(BaseEndScreen::WIN_ID);
}

class DetectorLookTest : public BonusVisit, public testing::WithParamInterface<support::Shape> {};

TEST_P(DetectorLookTest, EveryScreenFits) {
    if (GetParam().width == support::TABLET.width) language = "fr_FR";
    openGame(CRAB_COVE, DIG + "6}", GetParam());
    support::ContactSheet sheet(std::string("detector-") + GetParam().name, 2);
    run(1);
    sheet.add(look(), "start");
    tap({"Detector", 1});
    run(2.2);
    sheet.add(look(), "drawn");
    waitFor(PickItem::ID);
    for (int spot = 0; spot < 5; ++spot) tap({PickItem::ID, 2 * spot});
    run(0.7);
    sheet.add(look(), "game");
    tap({PickItem::ID, 1});
    shootEnd(sheet);
}

INSTANTIATE_TEST_SUITE_P(, DetectorLookTest, support::SHAPES, support::shapeName);

std::string matching(const char* symbols) {
    return R"({"payTable": {"0": 10, "1": 20, "2": 30, "3": 40, "4": 50000000}, "betAmount": 100,
        "winAmount": 3000, "symbols": )" +
           std::string(symbols) + "}";
}

using EggGameTest = BonusVisit;

TEST_F(EggGameTest, TheThirdOfAKindWinsAndTheRestHatch) {
    openGame(VOLCANO_VALLEY, matching("[2, 0, 2, 1, 2, 0, 1, 3, 4, 0, 1, 3, 4, 3, 4]"));
    tap("START");
    support::Ear ear(*this);
    run(0.5);
    ear.take();
    for (const int egg : {14, 3, 7, 0}) tap({PickItem::ID, egg});
    EXPECT_FALSE(shows("Win!"));
    EXPECT_EQ(ear.take(), support::Ear::Names(4, "GameOpen"));
    tap({PickItem::ID, 10});
    EXPECT_EQ(ear.take(), support::Ear::Names{"GameWin"});
    EXPECT_FALSE(canTap({PickItem::ID, 1}));
    run(8.5);
    EXPECT_FALSE(shows(BaseEndScreen::WIN_ID));
    run(1);
    EXPECT_EQ(numberIn(BaseEndScreen::WIN_ID), 3000);
}

TEST_F(EggGameTest, AFaultyScriptLeadsToTheEnd) {
    openGame(VOLCANO_VALLEY, matching("[7, 1, -1]"));
    tap("START");
    tap({PickItem::ID, 0});
    waitFor(BaseEndScreen::WIN_ID);
}

class EggLookTest : public BonusVisit, public testing::WithParamInterface<support::Shape> {};

TEST_P(EggLookTest, EveryScreenFits) {
    if (GetParam().width == support::TABLET.width) language = "fr_FR";
    openGame(VOLCANO_VALLEY, matching("[0, 1, 2, 3, 4, 4, 2, 0, 4, 3, 2, 0, 1, 3, 1]"), GetParam());
    support::ContactSheet sheet(std::string("eggs-") + GetParam().name, 2);
    shootStart(sheet);
    for (const int egg : {0, 2, 5, 7, 9, 10, 12, 14}) tap({PickItem::ID, egg});
    run(0.6);
    sheet.add(look(), "game");
    tap({PickItem::ID, 3});
    run(2.2);
    sheet.add(look(), "won");
    shootEnd(sheet);
}

INSTANTIATE_TEST_SUITE_P(, EggLookTest, support::SHAPES, support::shapeName);

std::string guarding(const char* symbols) {
    return R"({"payTable": {"0": 10, "1": 20, "6": 50000000}, "betAmount": 100, "winAmount": 3000, "symbols": )" +
           std::string(symbols) + "}";
}

using StatueGameTest = BonusVisit;

TEST_F(StatueGameTest, AGhostLeavesAJewelAndACatTakesALife) {
    openGame(LAPIS_TOMB, guarding("[6, -1, -1, -1, 0, 1, 0, 1, 0, 1, 0]"));
    tap("START!");
    support::Ear ear(*this);
    run(0.5);
    ear.take();
    tap({PickItem::ID, 4});
    run(5);
    auto heard = ear.take();
    std::erase(heard, "GameLoop");
    EXPECT_EQ(heard, (support::Ear::Names{"VaseRocking", "VaseOpenGood", "JewelLand"}));
    EXPECT_EQ(numberIn("TotalWin"), 5'000'000'000);
    tap({PickItem::ID, 0});
    run(3);
    heard = ear.take();
    std::erase(heard, "GameLoop");
    EXPECT_EQ(heard, (support::Ear::Names{"VaseRocking", "VaseOpenBad", "CatEmerge"}));
    for (const int statue : {1, 2}) tap({PickItem::ID, statue});
    EXPECT_FALSE(canTap({PickItem::ID, 3}));
    waitFor("Game Over!");
    waitFor(BaseEndScreen::WIN_ID);
    EXPECT_FALSE(support::Ear::find("GameLoop"));
}

class StatueLookTest : public BonusVisit, public testing::WithParamInterface<support::Shape> {};

TEST_P(StatueLookTest, EveryScreenFits) {
    if (GetParam().width == support::TABLET.width) language = "fr_FR";
    openGame(LAPIS_TOMB, guarding("[0, 1, -1, 6, 0, 1, -1, 0, 1, 0, -1]"), GetParam());
    support::ContactSheet sheet(std::string("statues-") + GetParam().name, 2);
    shootStart(sheet);
    for (const int statue : {0, 2, 9}) tap({PickItem::ID, statue});
    run(2.4);
    tap({PickItem::ID, 8});
    run(1.3);
    sheet.add(look(), "game");
    for (const int statue : {1, 3, 4, 5, 6, 7}) tap({PickItem::ID, statue});
    run(5);
    sheet.add(look(), "won");
    shootEnd(sheet);
}

INSTANTIATE_TEST_SUITE_P(, StatueLookTest, support::SHAPES, support::shapeName);

std::string picking(const char* symbols) {
    return R"({"payTable": {"0": 10, "1": 20, "2": 50000000}, "betAmount": 100, "winAmount": 3000, "symbols": )" +
           std::string(symbols) + "}";
}

using SheepGameTest = BonusVisit;

TEST_F(SheepGameTest, ShornSheepPayAndTheWolfEndsIt) {
    openGame(HARVEST_HILL, picking("[2, 1, -1, 0, 1, 0, 1, 0, 1]"));
    tapAnywhere();
    waitFor(PickItem::ID);
    tap({PickItem::ID, 8});
    run(1.7);
    EXPECT_EQ(textOf("TotalWin"), "Total win: 5,000,000,000");
    tap({PickItem::ID, 3});
    tap({PickItem::ID, 4});
    EXPECT_FALSE(canTap({PickItem::ID, 7}));
    run(2);
    EXPECT_EQ(numberIn("TotalWin"), 5'000'002'000);
    waitFor("GAME OVER");
    waitFor("Too bad!");
    EXPECT_FALSE(support::Ear::find("GameLoop"));
}

class SheepLookTest : public BonusVisit, public testing::WithParamInterface<support::Shape> {};

TEST_P(SheepLookTest, EveryScreenFits) {
    if (GetParam().width == support::TABLET.width) language = "fr_FR";
    openGame(HARVEST_HILL, picking("[0, 1, 2, 0, 1, 0, 1, 0, -1]"), GetParam());
    support::ContactSheet sheet(std::string("sheep-") + GetParam().name, 2);
    shootStart(sheet);
    for (const int sheep : {0, 3, 6}) tap({PickItem::ID, sheep});
    run(1.8);
    tap({PickItem::ID, 7});
    run(0.6);
    sheet.add(look(), "game");
    for (const int sheep : {1, 2, 4, 5}) tap({PickItem::ID, sheep});
    run(5.2);
    sheet.add(look(), "won");
    shootEnd(sheet);
}

INSTANTIATE_TEST_SUITE_P(, SheepLookTest, support::SHAPES, support::shapeName);

using VaseGameTest = BonusVisit;

TEST_F(VaseGameTest, ZeusStrikesTheCyclopesAndTheSecondEndsIt) {
    openGame(MARBLE_THUNDER, picking("[2, -1, -1, 0, 1, 0, 1, 0, 1]"));
    tapAnywhere();
    waitFor(PickItem::ID);
    support::Ear ear(*this);
    run(0.5);
    ear.take();
    tap({PickItem::ID, 7});
    run(3);
    EXPECT_EQ(numberIn("TotalWin"), 5'000'000'000);
    tap({PickItem::ID, 8});
    EXPECT_EQ(textOf("Strikes"), "0 out of 2 strikes");
    run(3);
    EXPECT_EQ(textOf("Strikes"), "1 out of 2 strikes");
    auto heard = ear.take();
    std::erase(heard, "GameLoop");
    EXPECT_EQ(heard, (support::Ear::Names{"GoodPick", "BadPick", "ZeusBadPick", "CyclopsDeath", "CyclopsDeathEnd"}));
    tap({PickItem::ID, 0});
    EXPECT_FALSE(canTap({PickItem::ID, 1}));
    waitFor("GAME OVER");
    waitFor(BaseEndScreen::WIN_ID);
    EXPECT_FALSE(support::Ear::find("GameLoop"));
}

class VaseLookTest : public BonusVisit, public testing::WithParamInterface<support::Shape> {};

TEST_P(VaseLookTest, EveryScreenFits) {
    if (GetParam().width == support::TABLET.width) language = "fr_FR";
    openGame(MARBLE_THUNDER, picking("[0, -1, 1, 2, 0, 1, 0, 1, -1]"), GetParam());
    support::ContactSheet sheet(std::string("vases-") + GetParam().name, 2);
    shootStart(sheet);
    tap({PickItem::ID, 5});
    run(2);
    tap({PickItem::ID, 8});
    run(0.4);
    tap({PickItem::ID, 6});
    run(0.7);
    sheet.add(look(), "game");
    for (const int vase : {0, 1, 2, 3, 4}) tap({PickItem::ID, vase});
    waitFor("WELL DONE");
    run(0.4);
    sheet.add(look(), "won");
    shootEnd(sheet);
}

INSTANTIATE_TEST_SUITE_P(, VaseLookTest, support::SHAPES, support::shapeName);

class MoundGameTest : public BonusVisit {
protected:
    void expectTune(const char* tune, const char* symbols) {
        openGame(PUPPY_PATCH, matching(symbols));
        tap("PLAY");
        for (const int mound : {11, 3, 7, 0}) tap({PickItem::ID, mound});
        EXPECT_TRUE(canTap({PickItem::ID, 1}));
        tap({PickItem::ID, 1});
        EXPECT_FALSE(canTap({PickItem::ID, 2}));
        run(2.1);
        EXPECT_TRUE(shows("WIN!"));
        waitFor(BaseEndScreen::WIN_ID);
        EXPECT_EQ(numberIn(BaseEndScreen::WIN_ID), 3000);
        EXPECT_TRUE(support::Ear::find(tune));
        EXPECT_FALSE(support::Ear::find("GameLoopS"));
    }
};

TEST_F(MoundGameTest, TheThirdOfTheBestKindWinsWithATuneOfItsOwn) {
    expectTune("EndScreenWinS", "[4, 0, 4, 1, 4, 0, 1, 2, 3, 2, 3, 1]");
}

TEST_F(MoundGameTest, TheThirdOfAnyOtherKindWinsToo) {
    expectTune("EndScreenLoseS", "[2, 0, 2, 1, 2, 0, 1, 4, 3, 4, 3, 1]");
}

TEST_F(MoundGameTest, AFaultyScriptLeadsToTheEnd) {
    openGame(PUPPY_PATCH, matching("[5, 1, -1]"));
    tap("PLAY");
    tap({PickItem::ID, 0});
    waitFor(BaseEndScreen::WIN_ID);
}

class MoundLookTest : public BonusVisit, public testing::WithParamInterface<support::Shape> {};

TEST_P(MoundLookTest, EveryScreenFits) {
    if (GetParam().width == support::TABLET.width) language = "fr_FR";
    openGame(PUPPY_PATCH, matching("[0, 1, 2, 3, 4, 4, 2, 0, 4, 3, 1, 0]"), GetParam());
    support::ContactSheet sheet(std::string("mounds-") + GetParam().name, 2);
    shootStart(sheet);
    for (const int mound : {0, 2, 5, 7, 9, 10, 11}) tap({PickItem::ID, mound});
    run(1.8);
    sheet.add(look(), "game");
    tap({PickItem::ID, 3});
    tap({PickItem::ID, 4});
    run(4);
    sheet.add(look(), "won");
    shootEnd(sheet);
}

INSTANTIATE_TEST_SUITE_P(, MoundLookTest, support::SHAPES, support::shapeName);

using CrateGameTest = BonusVisit;

TEST_F(CrateGameTest, MasksPayAndTheSecondDancerEndsIt) {
    openGame(AMBER_SAVANNA, picking("[2, -1, 1, -1, 0, 1, 0, 1, 0]"));
    tapAnywhere();
    waitFor(PickItem::ID);
    support::Ear ear(*this);
    ear.take();
    tap({PickItem::ID, 4});
    EXPECT_EQ(numberIn("TotalWin"), 0);
    run(2.7);
    EXPECT_EQ(numberIn("TotalWin"), 5'000'000'000);
    EXPECT_EQ(ear.take(), (support::Ear::Names{"GameBoxOpen", "GameClick", "GameWin"}));
    for (const int crate : {0, 8}) tap({PickItem::ID, crate});
    run(2.7);
    EXPECT_EQ(textOf("Strikes"), "1 OUT OF 2 STRIKES");
    tap({PickItem::ID, 3});
    EXPECT_FALSE(canTap({PickItem::ID, 1}));
    waitFor("GAME OVER");
    EXPECT_EQ(textOf("Strikes"), "2 OUT OF 2 STRIKES");
    waitFor(BaseEndScreen::WIN_ID);
    EXPECT_TRUE(shows("Game Over!"));
}

class CrateLookTest : public BonusVisit, public testing::WithParamInterface<support::Shape> {};

TEST_P(CrateLookTest, EveryScreenFits) {
    if (GetParam().width == support::TABLET.width) language = "fr_FR";
    openGame(AMBER_SAVANNA, picking("[0, 2, -1, 1, 0, 1, 0, 1, -1]"), GetParam());
    support::ContactSheet sheet(std::string("crates-") + GetParam().name, 2);
    shootStart(sheet);
    for (const int crate : {0, 4}) tap({PickItem::ID, crate});
    run(1.6);
    tap({PickItem::ID, 5});
    run(1.5);
    tap({PickItem::ID, 8});
    run(1.1);
    sheet.add(look(), "game");
    for (const int crate : {1, 2, 6, 7}) tap({PickItem::ID, crate});
    run(4.4);
    sheet.add(look(), "won");
    shootEnd(sheet);
}

INSTANTIATE_TEST_SUITE_P(, CrateLookTest, support::SHAPES, support::shapeName);

const std::string THROW = R"({"payTable": {"0": 10, "1": 20, "2": 30, "3": 50000000}, "betAmount": 100,
    "winAmount": 5000003000, "choices": [3, 4, 5], "symbols": [3, 0, 1, 2, 0, 1, 2], "choice": )";

using KnifeGameTest = BonusVisit;

TEST_F(KnifeGameTest, EachKnifeBurstsABalloonUntilNoneIsLeft) {
    openGame(CORAL_WRECK, THROW + "3}");
    support::Ear ear(*this);
    run(0.5);
    ear.take();
    for (int taps = 0; taps < 3; ++taps) tapAnywhere();
    run(5);
    EXPECT_EQ(ear.take(), support::Ear::Names{"StartSpin"});
    EXPECT_FALSE(shows(PickItem::ID));
    waitFor("3 KNIVES LEFT");
    tap({PickItem::ID, 6});
    EXPECT_EQ(numberIn("TotalWin"), 5'000'000'000);
    EXPECT_TRUE(shows("2 KNIVES LEFT"));
    for (const int balloon : {0, 3}) tap({PickItem::ID, balloon});
    EXPECT_FALSE(canTap({PickItem::ID, 1}));
    EXPECT_EQ(numberIn("TotalWin"), 5'000'003'000);
    waitFor(BaseEndScreen::WIN_ID);
}

TEST_F(KnifeGameTest, AChoiceOfNoneLeadsToTheEnd) {
    openGame(CORAL_WRECK, THROW + "0}");
    tapAnywhere();
    waitFor(BaseEndScreen::WIN_ID);
}

class KnifeLookTest : public BonusVisit, public testing::WithParamInterface<support::Shape> {};

TEST_P(KnifeLookTest, EveryScreenFits) {
    if (GetParam().width == support::TABLET.width) language = "fr_FR";
    openGame(CORAL_WRECK, THROW + "5}", GetParam());
    support::ContactSheet sheet(std::string("knives-") + GetParam().name, 2);
    run(1);
    sheet.add(look(), "start");
    tapAnywhere();
    run(4.2);
    sheet.add(look(), "drawn");
    waitFor(PickItem::ID);
    for (const int balloon : {0, 3, 5}) tap({PickItem::ID, balloon});
    run(0.9);
    tap({PickItem::ID, 2});
    run(0.15);
    sheet.add(look(), "game");
    tap({PickItem::ID, 6});
    run(2.2);
    sheet.add(look(), "won");
    shootEnd(sheet);
}

INSTANTIATE_TEST_SUITE_P(, KnifeLookTest, support::SHAPES, support::shapeName);

using MerchantGameTest = BonusVisit;

TEST_F(MerchantGameTest, APrizeLeadsToTheNextMerchantAndASkullEndsIt) {
    openGame(LANTERN_BAZAAR, picking("[[2, 0, -1, 1, 0], [1, 0, 1, 0, -1], [-1, 0, 1, 0, 1], [0], [0]]"));
    tapAnywhere();
    waitFor(PickItem::ID);
    support::Ear ear(*this);
    run(0.5);
    ear.take();
    tap({PickItem::ID, 3});
    EXPECT_EQ(ear.take(), support::Ear::Names{"GameWin"});
    EXPECT_EQ(numberIn("TotalWin"), 5'000'000'000);
    EXPECT_FALSE(canTap({PickItem::ID, 0}));
    run(5);
    tap({PickItem::ID, 0});
    EXPECT_EQ(numberIn("TotalWin"), 5'000'002'000);
    run(5);
    ear.take();
    tap({PickItem::ID, 4});
    EXPECT_EQ(ear.take(), support::Ear::Names{"GameLose"});
    waitFor("Game Over!");
}

TEST_F(MerchantGameTest, AShortScriptLeadsToTheEnd) {
    openGame(LANTERN_BAZAAR, picking("[[1, 0]]"));
    tapAnywhere();
    waitFor(PickItem::ID);
    tap({PickItem::ID, 2});
    waitFor(BaseEndScreen::WIN_ID);
}

class MerchantLookTest : public BonusVisit, public testing::WithParamInterface<support::Shape> {};

TEST_P(MerchantLookTest, EveryScreenFits) {
    if (GetParam().width == support::TABLET.width) language = "fr_FR";
    openGame(LANTERN_BAZAAR,
             picking("[[0, 1, -1, 2, 0], [1, -1, 0, 2, 1], [2, 0, -1, 1, 0], [0, 1, -1, 0, 1], [1, 0, 2, -1, 0]]"),
             GetParam());
    support::ContactSheet sheet(std::string("merchants-") + GetParam().name, 2);
    run(1);
    sheet.add(look(), "start");
    tapAnywhere();
    for (int page = 0; page < 5; ++page) {
        waitFor(PickItem::ID);
        tap({PickItem::ID, page});
        run(3);
        sheet.add(look(), "merchant " + std::to_string(page + 1));
        run(2);
    }
    waitFor(BaseEndScreen::WIN_ID);
    EXPECT_TRUE(shows(GetParam().width == support::TABLET.width ? "Bravo !" : "Well Done!"));
    run(1);
    sheet.add(look(), "end");
}

INSTANTIATE_TEST_SUITE_P(, MerchantLookTest, support::SHAPES, support::shapeName);

std::string spinning(const char* symbols) {
    return R"({"payTable": {"0": 10, "1": 20, "2": 50000000, "3": 0}, "betAmount": 100, "winAmount": 3000, "symbols": )" +
           std::string(symbols) + "}";
}

using RecordGameTest = BonusVisit;

TEST_F(RecordGameTest, GoodRecordsBringInTheMusicAndBadOnesSilenceIt) {
    openGame(MIDNIGHT_MIX, spinning("[0, 1, -1, 2, 3, -1, 0, 1, 0, 1, 0, 1, 0, 1, 0]"));
    tapAnywhere();
    waitFor(PickItem::ID);
    const auto audible = [] {
        std::string heard;
        for (int loop = 0; loop < 9; ++loop) {
            const auto item = support::Ear::find("GameLoop" + std::to_string(loop));
            if (item && item->getVolume() > 0) heard += std::to_string(loop);
        }
        return heard;
    };
    EXPECT_EQ(audible(), "0");
    for (const auto& [record, loop] :
         std::initializer_list<std::pair<int, const char*>>{{14, "1"}, {3, "2"}, {7, ""}, {0, "3"}, {1, ""}}) {
        tap({PickItem::ID, record});
        EXPECT_EQ(audible(), loop);
    }
    EXPECT_EQ(numberIn("TotalWin"), 5'000'003'000);
    tap({PickItem::ID, 2});
    EXPECT_FALSE(canTap({PickItem::ID, 4}));
    waitFor(BaseEndScreen::WIN_ID);
    EXPECT_FALSE(support::Ear::find("GameLoop0"));
}

class RecordLookTest : public BonusVisit, public testing::WithParamInterface<support::Shape> {};

TEST_P(RecordLookTest, EveryScreenFits) {
    if (GetParam().width == support::TABLET.width) language = "fr_FR";
    openGame(MIDNIGHT_MIX, spinning("[0, 1, -1, 2, 0, 1, 0, 1, -1, -1, 0, 1, -1, 1, 0]"), GetParam());
    support::ContactSheet sheet(std::string("records-") + GetParam().name, 2);
    shootStart(sheet);
    for (const int record : {0, 2, 6, 9, 12}) tap({PickItem::ID, record});
    run(0.7);
    sheet.add(look(), "game");
    for (const int record : {1, 3, 4, 5, 7}) tap({PickItem::ID, record});
    run(4);
    sheet.add(look(), "revealed");
    shootEnd(sheet);
}

INSTANTIATE_TEST_SUITE_P(, RecordLookTest, support::SHAPES, support::shapeName);

using GemGameTest = BonusVisit;

TEST_F(GemGameTest, AllFiveWinAndTheFirstThatWakesTheDragonEndsIt) {
    openGame(DRAGONS_HOARD, picking("[0, 1, 2, 0, 1, -1]"));
    tapAnywhere();
    waitFor(PickItem::ID);
    for (const int gem : {4, 0, 2, 1}) tap({PickItem::ID, gem});
    EXPECT_EQ(numberIn("TotalWin"), 5'000'004'000);
    tap({PickItem::ID, 3});
    waitFor("Well Done!");
    EXPECT_FALSE(support::Ear::find("GameLoop"));
    tap(BaseEndScreen::SKIP_ID);
    waitUntilGone("BonusGame");
    comeToRest();

    server.addMessage("bonusGame", [](server::Player&, const Value&) {
        return Value::object({{"result", base::json::parse(picking("[0, -1, 1, 1, 1, 1]")).value()}});
    });
    winBonus();
    tap("BonusCard");
    waitFor(PickItem::ID);
    tap({PickItem::ID, 0});
    tap({PickItem::ID, 1});
    EXPECT_FALSE(canTap({PickItem::ID, 2}));
    strip("gems-caught", 3, 15);
    EXPECT_EQ(numberIn("TotalWin"), 1000);
    waitFor("Game Over!");
}

class GemLookTest : public BonusVisit, public testing::WithParamInterface<support::Shape> {};

TEST_P(GemLookTest, EveryScreenFits) {
    if (GetParam().width == support::TABLET.width) language = "fr_FR";
    openGame(DRAGONS_HOARD, picking("[0, 1, 2, 1, 0, -1]"), GetParam());
    support::ContactSheet sheet(std::string("gems-") + GetParam().name, 2);
    shootStart(sheet);
    run(1);
    sheet.add(look(), "waiting");
    for (const int gem : {0, 3, 4}) tap({PickItem::ID, gem});
    run(1.1);
    sheet.add(look(), "game");
    for (const int gem : {1, 2}) tap({PickItem::ID, gem});
    shootEnd(sheet);
}

INSTANTIATE_TEST_SUITE_P(, GemLookTest, support::SHAPES, support::shapeName);

std::string shooting(const char* symbols) {
    return R"({"payTable": {"0": 10, "1": 20, "2": 30, "3": 0}, "betAmount": 100, "winAmount": 3000, "symbols": )" +
           std::string(symbols) + "}";
}

TEST(CrossbowPrizesTest, TheStrikesAtTheEndGetTheirShare) {
    const struct {
        const char* symbols;
        std::vector<std::int64_t> worth;
    } cases[] = {
        {"[1, 0, 2, 0, 0, 1, 3, 0, 0, -1, -1, -1]", {130, 65, 200, 65, 65, 130, 265, 65, 65, 175, 175, 200}},
        {"[1, -1, -1, 0]", {200, 0, 0, 100}},
        {"[4, 4, -1, -1]", {5, 5, 5, 5}},
        {"[-1, -1]", {0, 0}},
    };
    for (const auto& [symbols, worth] : cases) {
        SCOPED_TRACE(symbols);
        auto entries =
            PickScript::read(base::json::parse(symbols).value(),
                             base::json::parse(R"({"0": 100, "1": 200, "2": 300, "3": 400, "4": 5})").value());
        bonus::vodivivavoziz::ui::screens::game::GameScreen::spreadPrizes(entries);
        std::vector<std::int64_t> spread;
        for (const auto& entry : entries) spread.push_back(entry.value);
        EXPECT_EQ(spread, worth);
    }
}

class CrossbowGameTest : public BonusVisit {
protected:
    // Waits until somebody comes up.
    void shoot() {
        waitUntil([this] { return !targets().empty(); }, "a skeleton");
        tapAt(targets().front());
    }
    static std::vector<Point> targets() {
        std::vector<Point> middles;
        const support::Sight sight;
        for (const auto* item : sight.find(PickItem::ID)) {
            if (sight.obstacle(*item).empty()) middles.push_back(item->middle());
        }
        return middles;
    }
};

TEST_F(CrossbowGameTest, AMissCostsABoltAndTheThirdLosesIt) {
    openGame(RATTLEBONE_RUINS, shooting("[2, -1, 0, -1, -1, 1, 0, 1, 0, 1, 0, 1]"));
    tapAnywhere();
    waitFor("Tap the skeletons!");
    shoot();
    run(1.2);
    EXPECT_EQ(numberIn("TotalWin"), 3000);
    shoot();
    run(0.6);
    EXPECT_TRUE(shows("Miss"));
    strip("crossbow", 3, 15);
    for (int shots = 0; shots < 3; ++shots) shoot();
    waitFor("Bad Luck!");
    EXPECT_EQ(numberIn("TotalWin"), 4000);
    waitFor("Game Over");
    EXPECT_FALSE(support::Ear::find("GameLoop"));
}

class CrossbowLookTest : public CrossbowGameTest, public testing::WithParamInterface<support::Shape> {};

TEST_P(CrossbowLookTest, EveryScreenFits) {
    if (GetParam().width == support::TABLET.width) language = "fr_FR";
    openGame(RATTLEBONE_RUINS, shooting("[0, 1, -1, 2, 0, 1, 0, 1, 0, 1, -1, -1]"), GetParam());
    support::ContactSheet sheet(std::string("crossbow-") + GetParam().name, 2);
    run(1);
    sheet.add(look(), "start");
    tapAnywhere();
    run(6);
    sheet.add(look(), "waiting");
    for (int shots = 0; shots < 3; ++shots) shoot();
    run(0.7);
    sheet.add(look(), "game");
    for (int shots = 0; shots < 9; ++shots) shoot();
    run(3.4);
    sheet.add(look(), "won");
    shootEnd(sheet);
}

INSTANTIATE_TEST_SUITE_P(, CrossbowLookTest, support::SHAPES, support::shapeName);

std::string serving(int picks, const char* dishes) {
    return R"({"betAmount": 100, "winAmount": 3000, "picks": )" + std::to_string(picks) + R"(, "picksMade": )" +
           std::string(dishes) + "}";
}

// Coins, coins and a pick, two picks, and nothing.
const char* const DISHES =
    R"([{"win": 1000, "extraPicks": 0}, {"win": 2000, "extraPicks": 1}, {"win": 0, "extraPicks": 2},
    {"win": 0, "extraPicks": 0}, {"win": 0, "extraPicks": 0}, {"win": 0, "extraPicks": 0}, {"win": 5000, "extraPicks": 0},
    {"win": 0, "extraPicks": 2}, {"win": 400, "extraPicks": 1}])";

using DishesGameTest = BonusVisit;

TEST_F(DishesGameTest, ExtraPicksFlyToTheCounterOrCountAtTheNextPick) {
    openGame(PORCELAIN_PARLOUR, serving(6, DISHES));
    EXPECT_FALSE(canTap({PickItem::ID, 0}));
    tap("Play");
    tap({PickItem::ID, 4});
    run(2);
    EXPECT_EQ(textOf("Strikes"), "Picks: 2");
    EXPECT_EQ(numberIn("TotalWin"), 1000);
    tap({PickItem::ID, 0});
    strip("dishes-extra-pick", 4.5, 20);
    EXPECT_EQ(textOf("Strikes"), "Picks: 2");
    tap({PickItem::ID, 0});
    run(1);
    EXPECT_EQ(textOf("Strikes"), "Picks: 1");
    tap({PickItem::ID, 0});
    EXPECT_EQ(textOf("Strikes"), "Picks: 2");
    for (int dish = 0; dish < 2; ++dish) tap({PickItem::ID, 0});
    EXPECT_FALSE(canTap({PickItem::ID, 0}));
    waitFor("GAME OVER");
    EXPECT_FALSE(support::Ear::find("Atmosphere"));
}

class DishesLookTest : public BonusVisit, public testing::WithParamInterface<support::Shape> {};

TEST_P(DishesLookTest, EveryScreenFits) {
    if (GetParam().width == support::TABLET.width) language = "fr_FR";
    openGame(PORCELAIN_PARLOUR, serving(6, DISHES), GetParam());
    support::ContactSheet sheet(std::string("dishes-") + GetParam().name, 2);
    run(1);
    sheet.add(look(), "start");
    tap("Play");
    run(1);
    sheet.add(look(), "waiting");
    for (int dish = 0; dish < 3; ++dish) tap({PickItem::ID, 0});
    run(0.8);
    sheet.add(look(), "game");
    for (int dish = 0; dish < 3; ++dish) tap({PickItem::ID, 0});
    run(2.5);
    sheet.add(look(), "revealed");
    shootEnd(sheet);
}

INSTANTIATE_TEST_SUITE_P(, DishesLookTest, support::SHAPES, support::shapeName);

// Each reel stops where the server says; the first on its top prize.
const char* const WISHES =
    R"({"betAmount": 10, "winAmount": 21000, "prizeStops": [0, 3, 3], "prizeWins": [12000, 900, 8100],
    "prizeList": [[40, 2, 3, 5, 2, 8, 12, 3, 2, 20], [40, 2, 5, 3, 2, 8, 12, 3, 2, 20], [50, 2, 3, 27, 2]]})";

class WishesGameTest : public BonusVisit {
protected:
    // From left to right.
    static Point middleOf(std::size_t reel) {
        const support::Sight sight;
        std::vector<Point> middles;
        for (const auto* each : sight.find("WishReel")) middles.push_back(each->middle());
        std::ranges::sort(middles, {}, &Point::x);
        return middles.at(reel);
    }
    void swipe(std::size_t reel) { dragAt(middleOf(reel), {0, 90}, 0.2); }
};

TEST_F(WishesGameTest, AReelRunsWhenItIsSwipedAndInItsTurn) {
    openGame(EMERALD_GLEN, WISHES);
    tap("Play");
    run(2);
    tapAt(middleOf(0));
    swipe(1);
    run(1);
    EXPECT_EQ(numberIn("TotalWin"), 0) << "a tap is no swipe, and the second reel must wait";
    swipe(0);
    strip("wishes-spin", 4.5, 20);
    EXPECT_EQ(numberIn("TotalWin"), 12000);
    swipe(1);
    run(4);
    EXPECT_EQ(numberIn("TotalWin"), 12900);
    swipe(2);
    run(4);
    EXPECT_EQ(numberIn("TotalWin"), 21000);
    waitFor(BaseEndScreen::WIN_ID);
    EXPECT_FALSE(support::Ear::find("GameLoop"));
}

class WishesLookTest : public WishesGameTest, public testing::WithParamInterface<support::Shape> {};

TEST_P(WishesLookTest, EveryScreenFits) {
    if (GetParam().width == support::TABLET.width) language = "fr_FR";
    openGame(EMERALD_GLEN, WISHES, GetParam());
    support::ContactSheet sheet(std::string("wishes-") + GetParam().name, 2);
    run(1);
    sheet.add(look(), "start");
    tap("Play");
    run(3.5);
    sheet.add(look(), "waiting");
    for (std::size_t reel = 0; reel < 3; ++reel) {
        swipe(reel);
        run(3.4);
        if (reel != 1) sheet.add(look(), reel == 0 ? "first" : "last");
    }
    shootEnd(sheet);
}

INSTANTIATE_TEST_SUITE_P(, WishesLookTest, support::SHAPES, support::shapeName);

// The duck comes in second, then first, and is last in the final.
const char* const RACES = R"({"betAmount": 100, "winAmount": 31000, "stages": [
    {"place": 2, "winAmounts": [80, 50, 30, 20, 10]}, {"place": 1, "winAmounts": [160, 100, 60]},
    {"place": 2, "winAmounts": [200, 100]}]})";

using DucksGameTest = BonusVisit;

TEST_F(DucksGameTest, TheBestMeetAgainUntilTheFinal) {
    openGame(DUCKLING_DECK, RACES);
    tap("Play");
    waitFor("RACE 1: Pick a Duck");
    const auto laneAt = [](double row) { return Point{Core::screenWidth / 2, Core::screenHeight / 2 + 100 * row}; };
    tapAt(laneAt(0));
    strip("ducks-race", 11.5, 20);
    waitFor("RACE 2: Pick a Duck");
    EXPECT_EQ(support::Sight().find("DuckLane").size(), 3u);
    tapAt(laneAt(0));  // it has qualified
    waitFor("WINNER");
    waitFor("FINAL RACE: Pick a Duck");
    EXPECT_EQ(support::Sight().find("DuckLane").size(), 2u);
    tapAt(laneAt(0));
    waitFor("CONGRATULATIONS");
    EXPECT_FALSE(support::Ear::find("BackgroundRacing"));
}

class DucksLookTest : public BonusVisit, public testing::WithParamInterface<support::Shape> {};

TEST_P(DucksLookTest, EveryScreenFits) {
    if (GetParam().width == support::TABLET.width) language = "fr_FR";
    openGame(DUCKLING_DECK, RACES, GetParam());
    support::ContactSheet sheet(std::string("ducks-") + GetParam().name, 2);
    run(1);
    sheet.add(look(), "start");
    tap("Play");
    run(1);
    sheet.add(look(), "waiting");
    tapAt({Core::screenWidth / 2, Core::screenHeight / 2 + 20});
    run(1.2);
    sheet.add(look(), "steady");
    run(4);
    sheet.add(look(), "race");
    run(5);
    sheet.add(look(), "arrived");
    for (int taps = 0; taps < 400 && !shows(BaseEndScreen::WIN_ID); ++taps) {
        tapAt({Core::screenWidth / 2, Core::screenHeight / 2 + 20});
        run(0.1);
    }
    run(1);
    sheet.add(look(), "end");
}

INSTANTIATE_TEST_SUITE_P(, DucksLookTest, support::SHAPES, support::shapeName);

// Coins, a factor, a cake that turns out to be coins, and a second chance that ends it.
const char* const PRESENTS = R"({"betAmount": 100, "winAmount": 24000, "picks": 4, "picksMade": [
    {"win": 2000}, {"win": 0, "multiplierIncrement": 2}, {"win": 4000, "fromMinigame": 1},
    {"win": 2000, "fromSecondChanceWheel": 1}, {"win": 500}, {"win": 0, "instantCollect": 1}, {"win": 0, "fromMinigame": 1}],
    "minigameOpts": {"0": {"win": 4000}, "1": {"win": 0, "multiplierIncrement": 1}, "2": {"win": 900},
        "3": {"win": 0, "multiplierIncrement": 2}, "4": {"win": 1500}, "5": {"win": 0, "instantCollect": 1}},
    "secondChanceOpts": {"0": {"win": 0, "secondChance": 1}, "1": {"win": 800}, "2": {"win": 0, "secondChance": 1},
        "3": {"win": 2000}, "4": {"win": 700}, "5": {"win": 1100}}})";

using PresentsGameTest = BonusVisit;

TEST_F(PresentsGameTest, EachOfTheHeapCanBeReached) {
    openGame(IVORY_VOWS, PRESENTS);
    tap("Play");
    run(0.5);
    const support::Sight sight;
    const auto presents = sight.find(PickItem::ID);
    EXPECT_EQ(presents.size(), 28);
    for (const auto* present : presents) EXPECT_EQ(sight.obstacle(*present), "");
}

TEST_F(PresentsGameTest, FactorsFlyAndWheelsSettleWhatIsInACake) {
    openGame(IVORY_VOWS, PRESENTS);
    EXPECT_FALSE(canTap({PickItem::ID, 0}));
    tap("Play");
    tap({PickItem::ID, 0});
    run(3);
    EXPECT_EQ(numberIn("TotalWin"), 2000);
    tap({PickItem::ID, 0});
    strip("presents-factor", 4, 16);
    EXPECT_EQ(textOf("Strikes"), "MULTIPLIER x3");
    tap({PickItem::ID, 0});
    EXPECT_FALSE(canTap({PickItem::ID, 0}));
    waitFor("CakeWheel");
    run(0.5);
    tap("CakeWheel");
    strip("presents-cake", 9, 20);
    waitUntilGone("CakeWheel");
    run(2);
    EXPECT_EQ(numberIn("TotalWin"), 6000);
    tap({PickItem::ID, 0});
    waitFor("CakeWheel");
    run(0.5);
    tap("CakeWheel");
    run(2);
    tap("CakeWheel");
    waitUntilGone("CakeWheel");
    waitFor(BaseEndScreen::WIN_ID);
    EXPECT_EQ(numberIn(BaseEndScreen::WIN_ID), 24000);
    EXPECT_TRUE(shows("WIN: 8,000") && shows("MULTIPLIER x3"));
    EXPECT_FALSE(support::Ear::find("BB_Atmosphere"));
}

class PresentsLookTest : public BonusVisit, public testing::WithParamInterface<support::Shape> {};

TEST_P(PresentsLookTest, EveryScreenFits) {
    if (GetParam().width == support::TABLET.width) language = "fr_FR";
    openGame(IVORY_VOWS, PRESENTS, GetParam());
    support::ContactSheet sheet(std::string("presents-") + GetParam().name, 2);
    run(1);
    sheet.add(look(), "start");
    tap("Play");
    run(1);
    sheet.add(look(), "waiting");
    for (int pick = 0; pick < 2; ++pick) {
        tap({PickItem::ID, 0});
        run(2);
    }
    sheet.add(look(), "game");
    for (int pick = 0; pick < 2; ++pick) {
        run(2);
        tap({PickItem::ID, 0});
        waitFor("CakeWheel");
        run(0.7);
        if (pick == 0) sheet.add(look(), "cake");
        tap("CakeWheel");
        waitUntilGone("CakeWheel");
    }
    run(3.5);
    sheet.add(look(), "revealed");
    shootEnd(sheet);
}

INSTANTIATE_TEST_SUITE_P(, PresentsLookTest, support::SHAPES, support::shapeName);

}  // namespace
