/*
 * Plays each bonus game as an impatient player would and compares three sums: the win the server
 * announced, the win on the screen and the change in the player's coins. RushedVisit does the
 * playing. Its rush taps until the end screen shows, and leaveEndScreen then closes the game and
 * checks the books. The tests run over BONUS_GAMES cover a full game, a game resumed after a cut,
 * and double clicks; BonusFrameTest uses the pots game for what surrounds a game, and the last
 * test opens a bare game from the fixture.
 */
#include "base/Gate.h"
#include "bonus/BaseBonusGame.h"
#include "bonus/BonusVisit.h"
#include "main/data/PlayableMachineThemeData.h"
#include "main/managers/files/IFileManager.h"
#include "main/ui/FontCore.h"
#include "main/ui/dialogs/resume/ResumeBonusDialog.h"
#include "main/ui/panels/bonus/BonusPanel.h"
#include "support/Ear.h"
#include "support/FixtureVisit.h"
#include "zel/cache/request/ResourceCacheRequest.h"
#include "zel/gpustage/GpuStage.h"

// A game that has nothing but a text, for which the fixture has a style sheet.
namespace bonus::fixture {

struct BareScreen : BaseGameScreen {
    void loadResources(BonusResources& resources) override { _sounds.load(resources, {{"Missing"}}); }
    void init() override {
        setUI(with(create<UIBox>(), {text("Hello", {FontCore::mainAppFont, 30, 0xFFFFFF}, 0, "Greeting")}));
    }
    void start() override { _sounds["Missing"].play(); }
};

// create calls setUp once the game is shared, so the screen is set there and not in a constructor.
struct BareGame : BaseBonusGame {
    void setUp() override { setGameScreen(create<BareScreen>()); }
};

}  // namespace bonus::fixture

namespace {

using bonus::pick::PickItem;
using client::ui::dialogs::resume::ResumeBonusDialog;

struct BonusGame {
    const char* name;
    int machineId;
    const char* target;  // the id of what the player aims at; he also taps all over the screen
    const char* total;   // the id of the running win; null if it shows none
};

// GoogleTest finds this by its name and the type of its argument. Without it a failure would print
// the bytes of the row.
void PrintTo(const BonusGame& game, std::ostream* out) {
    *out << game.name;
}

// Stands on its own because the frame tests rush through it too, and before the table, which
// copies it.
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

// A player who is in a hurry.
class RushedVisit : public BonusVisit {
protected:
    // Clumsy ones touch with a second finger too, while the window changes its shape.
    enum class Hands { QUICK, CLUMSY };

    // With ten taps a second, up to the end screen. Gives the last running win that he saw.
    std::int64_t rush(const BonusGame& game, Hands hands = Hands::QUICK) {
        // At 0.1 seconds a tap this allows five minutes of play. If the end screen has not come by
        // then, the loop gives up and the checks of the callers fail, instead of the test hanging.
        constexpr int MOST_TAPS = 3000;
        std::int64_t total = 0;
        for (int taps = 0; taps < MOST_TAPS && !shows(BaseEndScreen::WIN_ID); ++taps) {
            // Read before each tap, so the result is the last sum seen while the game still ran,
            // not the one on the end screen.
            if (game.total && shows(game.total)) total = numberIn(game.total);
            const support::Sight sight;
            const auto targets = sight.find(game.target);
            // Every other tap goes anywhere, so halving the count moves the aimed taps on by one
            // target each time.
            const auto turn = static_cast<std::size_t>(taps / 2);
            if (hands == Hands::CLUMSY && !targets.empty()) {
                // Evaluated from left to right. With turn 5 and four targets, 5 % 3 is 2, times 5
                // is 10, and 10 % 4 is 2, while the first finger goes to 5 % 4, which is 1.
                touchWithSecondFinger(targets[turn % 3 * turn % targets.size()]->middle());
            }
            if (taps % 2 == 1 || targets.empty()) {
                tapAnywhere();
            } else if (taps % 8 == 6) {  // some games want a swipe
                // Reached at taps 6, 14, 22 and so on, which is one in four of the aimed taps.
                dragAt(targets[turn % targets.size()]->middle(), {0, 60}, 0.1);
            } else {
                tapAt(targets[turn % targets.size()]->middle());
            }
            run(0.1);
            // The window changes every two seconds: narrow at tap 10, wide at 30, narrow again at
            // 50.
            if (hands == Hands::CLUMSY && taps % 20 == 10) changeWindow(taps % 40 == 10);
        }
        return total;
    }
    // It goes down, or up again.
    void touchWithSecondFinger(Point place) {
        using platform::window::PointerEvent;
        // The state is a member, so a finger still down when one rush ends is lifted by the next
        // call.
        _isSecondDown = !_isSecondDown;
        touch(_isSecondDown ? PointerEvent::DOWN : PointerEvent::UP, place, 2);
    }
    void changeWindow(bool isNarrow) {
        const support::Shape& shape = isNarrow ? support::TABLET : support::TELEVISION;
        // Goes through the gate, so that whatever the resize queues is run when the outermost call
        // ends.
        base::Gate::enter([&] { stage->resize(shape.width, shape.height); });
    }

    void leaveEndScreen() {
        tap(BaseEndScreen::SKIP_ID);
        waitUntilGone("BonusGame");
        comeToRest();
        expectBalancedBooks();
    }

private:
    bool _isSecondDown = false;
};

class BonusGamesTest : public RushedVisit, public testing::WithParamInterface<BonusGame> {};

TEST_P(BonusGamesTest, WhatIsShownAndCreditedIsWhatTheServerPays) {
    const BonusGame& game = GetParam();
    server.changePlayer([](server::Player& player) { player.coins.add(1'000'000); });
    unlock(game.machineId);
    open(support::TELEVISION, game.machineId);
    for (int round = 0; round < 3; ++round) {
        const std::int64_t win = winBonus();
        // Read once the game is open, when the spin that won it is already booked, so that the
        // difference below is the bonus win alone.
        const std::int64_t before = server.player().coins;
        const std::int64_t total = rush(game, round == 2 ? Hands::CLUMSY : Hands::QUICK);
        // Without a running win on the screen rush returns 0, which says nothing.
        if (game.total) {
            EXPECT_EQ(total, win);
        }
        run(3);  // it may count up
        EXPECT_EQ(numberIn(BaseEndScreen::WIN_ID), win);
        EXPECT_EQ(server.player().coins - before, win);
        leaveEndScreen();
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
    // The resumed game must carry the same win as the one that was cut off, not a newly drawn one.
    EXPECT_EQ(waitForGame(), win);
    rush(GetParam());
    leaveEndScreen();
    EXPECT_EQ(coins(), before + win);
    // One more spin and another start show that a game played to its end is not offered again.
    play(LOSS);
    comeBack();
    run(3);
    EXPECT_FALSE(dialog<ResumeBonusDialog>());
    expectBalancedBooks();
}

// Many people click everything twice. The second click must not pick what lies under the card that the first has
// closed.
TEST_P(BonusGamesTest, ADoubleClickOnItsCardPicksNothing) {
    const char* const target = GetParam().target;
    unlock(GetParam().machineId);
    open(support::TELEVISION, GetParam().machineId);
    winBonus();
    // Where to click if neither button is shown. It starts at the middle of the screen and is
    // later moved onto a target, so that a second click that falls through the card would hit
    // something.
    Point place{Core::screenWidth / 2, Core::screenHeight / 2};
    int picks = 0;
    const auto closeCard = [&](int clicks) {
        run(1);
        const char* const button = shows("Detector") ? "Detector" : "Play";
        const Point at = shows(button) ? boundsOf(button).middle() : place;
        for (int click = 0; click < clicks; ++click) {
            tapAt(at);
            run(0.1);
        }
        // The target can be tapped only when the card is out of the way, so this waits for the
        // card to close.
        waitUntil([&] { return canTap(target); }, target);
    };
    closeCard(1);
    place = boundsOf(target).middle();
    comeBack();
    waitForDialog<ResumeBonusDialog>();
    tap("Play");
    waitForGame();
    // Added only after the dialog and the game have opened, so that just the two clicks on the
    // card are counted.
    Core::gpuStage->signalTouch.add(Core::gpuStage, [&](const SwipeEvent&, const zel::gpustage::CoreDisplay& touched) {
        picks += touched.getId() == target;
    });
    closeCard(2);
    EXPECT_EQ(picks, 0);
}

// The prefix is empty and the row's name becomes part of the test's name, so names must be unique
// and made of letters, digits or underscores.
INSTANTIATE_TEST_SUITE_P(, BonusGamesTest, testing::ValuesIn(BONUS_GAMES),
                         [](const auto& row) { return row.param.name; });

using BonusFrameTest = RushedVisit;

TEST_F(BonusFrameTest, OneThatIsCutOffPaysOnceWhatItHadBrought) {
    open();
    const std::int64_t win = winBonus();
    const std::int64_t before = server.player().coins;
    tap("Play");
    pickItems({0, 1});
    run(7);
    const std::int64_t brought = numberIn("TotalWin");
    // The sum must lie strictly between nothing and the full win. Otherwise the check after
    // "Collect" could not tell a part payment from none or from all of it.
    EXPECT_GT(brought, 0);
    EXPECT_LT(brought, win);
    comeBack();
    waitForDialog<ResumeBonusDialog>();
    tap("Collect");
    comeToRest();
    EXPECT_EQ(coins(), before + brought);

    enter();
    winBonus();
    // rush stops at the end screen without leaving it. A cut at that point must neither offer the
    // game again nor pay a second time.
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
    pickItems({0, 1});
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
    // Playing again pays the full win once; what the first two picks had brought is not added to
    // it.
    EXPECT_EQ(coins(), before + win);
}

TEST_F(BonusFrameTest, ARestartEndsItAndItsSounds) {
    open();
    winBonus();
    tap("Play");
    pickItems({0});
    Core::automateRestart();
    waitForDialog<ResumeBonusDialog>();
    EXPECT_FALSE(shows("BonusGame"));
    EXPECT_FALSE(support::Ear::find("GameLoop"));
}

TEST_F(BonusFrameTest, FreeSpinsGoOnAfterIt) {
    open();
    spin(FREE_SPINS);
    server.forceSpin(R"({"bgw": 1, "fsw": 0})");
    // Queued behind the spin that brings the bonus game, the losses keep the free spins after it
    // from depending on chance.
    for (int spins = 0; spins < 25; ++spins) server.forceSpin(LOSS);
    waitForGame();
    rush(POTS);
    leaveEndScreen();
}

TEST_F(BonusFrameTest, AnEmptyScriptStillLeadsToTheEndScreen) {
    openGame(FLORAL, picking("null"));
    tap("Play");
    waitFor(BaseEndScreen::WIN_ID);
    // With no symbols there is nothing to pick, yet the end screen still shows the winAmount that
    // picking puts into each script.
    EXPECT_EQ(numberIn(BaseEndScreen::WIN_ID), 3000);
}

TEST(BareBonusTest, ItOpensWithoutStartScreenOrSoundsAndIsStyled) {
    support::FixtureVisit visit;
    // The server answers with an empty object, so the game has to open without any result to go
    // by.
    visit.server.addMessage("bonusGame", [](server::Player&, const Value&) { return Value::object({}); });
    visit.open();
    const auto package = create<ResourceCacheRequest>(visit.machine().getPlayableThemeData().getMachineUrl());
    Core::fileManager->execute(package);
    // The panel is handed the package, so the files must have arrived before it is made.
    visit.waitUntil([&] { return package->isComplete(); }, "the package");
    const auto panel = create<client::ui::panels::bonus::BonusPanel>(create<bonus::fixture::BareGame>(),
                                                                     MachineBase::open(), package, false);
    panel->requestResult({});
    Core::app->showBonus(panel);
    panel->loadBonus();
    visit.waitFor("Greeting");
    const Rectangle bounds = visit.boundsOf("Greeting");
    // The text's middle must lie 120 units, times the machine's bonus scale, to the right of the
    // screen's middle, give or take 5.
    EXPECT_NEAR(bounds.x + bounds.width / 2 - Core::screenWidth / 2, 120 * visit.machine().getBonusScale(), 5);
}

}  // namespace
