/*
 * Throws won prizes through the fountain overlay and checks when they are awarded, what a surplus
 * one pays and how the signals of a set are counted. A win is first registered as pending with the
 * user's progress, then handed to the overlay, which asks the prize screen for the point to fly
 * to. A symbol whose set is full pays coins in place of a prize, so those tests watch the balance
 * and the others watch the progress. The last test ticks single items by hand, apart from the
 * overlay's own run.
 */
#include "base/Json.h"
#include "machine/fountain/MachineFountainNewPrize.h"
#include "machine/fountain/MachineFountainOverlay.h"
#include "main/common/machines/MachinesHelpers.h"
#include "main/common/machines/MachinesModel.h"
#include "main/data/CollectionUserProgress.h"
#include "support/RewardsTest.h"

namespace machine::fountain {
namespace {

class FountainPrizesTest : public support::RewardsTest {
protected:
    static constexpr int MACHINE = 9001;
    static constexpr int NEEDED = 1;  // symbols: one whose set lacks three prizes, one whose set is full
    static constexpr int SPARE = 2;
    static constexpr int POT = 750;

    struct Screen : IPrizeScreen {
        std::optional<Point> getPrizePoint(int) const override { return target; }
        std::optional<Point> getCardButtonPoint() const override { return target; }
        std::optional<Point> getAwardedBoxPoint() const override { return target; }
        void triggerPrizeBurst(int) override { ++bursts; }
        std::shared_ptr<CoreTexture> getStaticSymbolTexture(int) const override { return picture(); }
        double getMachineScale() const override { return 1.2; }

        // All three point getters answer with this, so moving it moves the destination of whatever
        // is in flight.
        Point target{700, 40};
        int bursts = 0;
    };

    void SetUp() override {
        RewardsTest::SetUp();
        const auto json = [](const char* text) { return base::json::parse(text).value(); };
        Injector& injector = *Core::injector;
        injector.getInstance<MachinesModel>().addMachine(
            create<PlayableMachineThemeData>(json(R"({"id":9001,"collectable_symbols":[1,2]})"),
                                             injector.getInstance<client::common::machines::MachinesHelpers>(),
                                             *Core::machineUseCookie, *Core::settings));
        Core::collectionData->initData(json(R"({"tiers":{"1":{"np":3,"ppv":750}}})"));
        // Tier 1 asks for 3 prizes and symbol 2 has them already, so a further one pays the ppv of
        // 750, which is POT. Symbol 1 has no entry and starts at 0.
        Core::collectionUserProgress->initData(json(R"({"machines":{"9001":{"symbols":{"2":{"np":3}}}}})"));
        Gui::fountainOverlay->setPrizeScreen(screen);
    }

    static std::shared_ptr<CoreTexture> picture() { return Gui::guiTextureGroup->getTextureId("common.Crown"); }
    static MachineFountainOverlay::SpawnSet win(int count, int symbolId) {
        // One pending entry for each prize, made before the throw, so that an award finds the
        // entry it settles.
        for (int i = 0; i < count; ++i) Core::collectionUserProgress->registerPendingPrize(MACHINE, symbolId);
        return Gui::fountainOverlay->spawnPrizeSet(std::vector(count, MachinePrizeSymbol{symbolId, MACHINE}));
    }
    static int collected(int symbolId) {
        return Core::collectionUserProgress->getMachineProgress(MACHINE)->getSymbolProgress(symbolId)->numPrizes();
    }

    const std::shared_ptr<Screen> screen = std::make_shared<Screen>();
};

TEST_F(FountainPrizesTest, ASetIsThrownOneByOneAndAwardedAsItArrives) {
    int reports = 0;
    int swarms = 0;
    const std::shared_ptr<MachineFountainPrizeSpawnSet> sets[] = {
        win(3, NEEDED),
        Gui::fountainOverlay->spawnNewPrizeSet({{"1", "common"}, {"2", "common"}}),
    };
    sets[0]->signalPrizesSpawned.add(listener.get(), [&] { ++reports; });
    for (const auto& set : sets) set->signalPrizeSwarmFinished.add(listener.get(), [&] { ++swarms; });
    // Five prizes have been asked for, but only the first is out. The listeners added just above
    // are therefore in time for the signals of both sets.
    EXPECT_EQ(Gui::fountainOverlay->getItemCount(), 1);
    program.run(0.5);
    program.shoot("fountain-prizes");
    // The signal belongs to the set and not to the prize: three prizes give one report, and later
    // arrivals add none.
    EXPECT_EQ(reports, 1);
    EXPECT_EQ(collected(NEEDED), 0);
    EXPECT_EQ(swarms, 0);
    program.run(5.6);
    EXPECT_EQ(reports, 1);
    EXPECT_EQ(collected(NEEDED), 3);
    EXPECT_EQ(swarms, 2);
    // Five prizes arrived, but the two of the new prize set cause no burst.
    EXPECT_EQ(screen->bursts, 3);
}

TEST_F(FountainPrizesTest, ASparePrizePaysItsPotOnceHoweverItEnds) {
    win(1, SPARE);
    program.run(0.6);
    program.strip("fountain-burst", 1.6, 12);
    // The single spare prize has turned into five items by now. Aborting in the middle of that
    // must still pay the pot, and pay it once.
    EXPECT_EQ(Gui::fountainOverlay->getItemCount(), 5);
    Gui::fountainOverlay->abort();
    EXPECT_EQ(coinsGained(), POT);

    // Those that a stop has awarded early are still thrown, and hit the floor.
    win(3, SPARE);
    Gui::fountainOverlay->stopFountain();
    // The stop pays the three at once, 750 + 3 * 750 = 3000. The eight seconds that follow let the
    // thrown prizes finish without paying again.
    EXPECT_EQ(coinsGained(), 4 * POT);
    program.run(8);
    EXPECT_EQ(coinsGained(), 4 * POT);

    // Without a screen there is no point to fly to, so the prize is not thrown and its pot is paid
    // straight away.
    Gui::fountainOverlay->setPrizeScreen({});
    win(1, SPARE);
    EXPECT_EQ(Gui::fountainOverlay->getItemCount(), 0);
    EXPECT_EQ(coinsGained(), 5 * POT);
}

TEST_F(FountainPrizesTest, BoxesAndStickersFollowATargetThatMoves) {
    // Declared before the items because one of them is given a reference to it: locals are
    // destroyed in reverse order, so the world goes last.
    FountainWorld world;
    const std::shared_ptr<HomingItem> items[] = {
        create<MachineFountainPrizeBox>(*Gui::fountainOverlay, picture()),
        create<MachineFountainNewPrize>(*Gui::fountainOverlay, world, picture(), picture(), Point{}),
    };
    for (const auto& item : items) {
        int arrivals = 0;
        item->signalAnimFinished.add(listener.get(), [&] { ++arrivals; });
        EXPECT_NEAR(item->getDisplay()->x(), Core::screenWidth / 2, 0.01);
        item->sendToDestination();
        for (int i = 0; i < 50; ++i) {
            // The target stops moving once the item is complete, or the final comparison would
            // measure a target that moved on after the arrival.
            if (!item->isComplete()) screen->target.x -= 3;
            // Fifty ticks are about 0.83 seconds and run on past the arrival, which shows that a
            // completed item does not signal again.
            item->tick(1.0 / 60);
        }
        EXPECT_EQ(arrivals, 1);
        EXPECT_NEAR(item->getDisplay()->x(), screen->target.x, 0.01);
    }
}

}  // namespace
}  // namespace machine::fountain
