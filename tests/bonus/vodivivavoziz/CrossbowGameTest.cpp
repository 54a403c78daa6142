/*
 * Plays a shooting game whose targets come and go, so a shot waits for one that is free instead of
 * naming an item. The script decides what the shot brings, whichever target is hit: a pay, or a
 * miss for -1. The prizes are tested apart from the game, by calling spreadPrizes() on entries
 * read from a script.
 */
#include "base/Json.h"
#include "bonus/BonusVisit.h"
#include "bonus/vodivivavoziz/ui/screens/game/GameScreen.h"
#include "support/Ear.h"

namespace {

using bonus::pick::PickScript;

const char* const CROSSBOW_PAYS = R"({"0": 10, "1": 20, "2": 30, "3": 0})";

TEST(CrossbowPrizesTest, TheStrikesAtTheEndGetTheirShare) {
    // Only strikes at the end of a script get a share. In the first case the hits fall from 1600
    // to 1050 and the three strikes get the other 550. In the second a hit comes last, so nothing
    // changes. Prizes of 5 stay as they are, and each strike gets 5 as well.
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
            // A target that cannot be touched, or has something in front of it, would not take the
            // tap.
            if (item->node->canTouch() && sight.obstacle(*item).empty()) middles.push_back(item->middle());
        }
        return middles;
    }
};

TEST_F(CrossbowGameTest, AMissCostsABoltAndTheThirdLosesIt) {
    // The last entry is a hit, so the strikes before it get no share and remain misses.
    openGame(RATTLEBONE_RUINS, picking("[2, -1, 0, -1, -1, 1, 0, 1, 0, 1, 0, 1]", CROSSBOW_PAYS));
    tapAnywhere();
    waitFor("Tap the skeletons!");
    shoot();
    run(1.2);
    EXPECT_EQ(numberIn("TotalWin"), 3000);
    shoot();
    run(0.6);
    EXPECT_TRUE(shows("Miss"));
    strip("crossbow", 3, 15);
    // Draws 0, which adds 1000, and then the second and the third miss.
    for (int shots = 0; shots < 3; ++shots) shoot();
    waitFor("Bad Luck!");
    EXPECT_EQ(numberIn("TotalWin"), 4000);
    waitFor("Game Over");
    EXPECT_FALSE(support::Ear::find("GameLoop"));
    waitFor("CoinShower");
    const support::Sight sight;
    EXPECT_GT(sight.find("CoinShower").at(0), sight.find("EndShade").at(0)) << "the slate hides the coins";
}

using CrossbowLookTest = InEachShape<CrossbowGameTest>;

TEST_P(CrossbowLookTest, EveryScreenFits) {
    openGame(RATTLEBONE_RUINS, picking("[0, 1, -1, 2, 0, 1, 0, 1, 0, 1, -1, -1]", CROSSBOW_PAYS), GetParam());
    support::ContactSheet sheet(std::string("crossbow-") + GetParam().name, 2);
    run(1);
    sheet.add(look(), "start");
    tapAnywhere();
    run(6);
    sheet.add(look(), "waiting");
    for (int shots = 0; shots < 3; ++shots) shoot();
    run(0.7);
    sheet.add(look(), "game");
    // With these all twelve entries are drawn. The two -1 at the end are of the kind that gets a
    // share.
    for (int shots = 0; shots < 9; ++shots) shoot();
    run(3.4);
    sheet.add(look(), "won");
    shootEnd(sheet);
}

INSTANTIATE_TEST_SUITE_P(, CrossbowLookTest, support::SHAPES, support::shapeName);

}  // namespace
