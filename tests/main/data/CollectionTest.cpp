/*
 * Checks how the prizes a player wins on a machine fill its sets and tiers, using hand-written
 * configuration and no server. The fixture puts its own request channel and progress object into
 * Core, then loads one machine and two tiers. A test first calls startWith, which writes the
 * player's record and hands back the progress of machine 7, and then changes it through prizes or
 * collections. Results are read from that progress, the player's coins, the event bus and the
 * bodies kept by the channel.
 */
#include <gmock/gmock.h>

#include "main/common/machines/MachinesHelpers.h"
#include "main/common/machines/MachinesModel.h"
#include "main/data/CollectionUserProgress.h"
#include "main/net/GameRequestManager.h"
#include "main/prizes/events/TierRewardEvent.h"
#include "support/Backstage.h"

namespace {

using namespace client::data;
using client::prizes::events::TierRewardEvent;
using support::json;

// Machine 7 has the symbols 3 and 4; sets have 3 prizes in the first tier and 5 from the second on.
struct CollectionTest : testing::Test, support::Backstage {
    // Keeps the JSON body of a request instead of sending it, and replies with the promise that
    // the request itself gives out.
    struct Channel : GameRequestManager {
        Reply executeRequest(const Request& request) override {
            sent.push_back(base::json::write(request->getSendObject()));
            return request->asPromise();
        }
        std::vector<std::string> sent;
    };

    CollectionTest() {
        Core::gameRequestManager = channel.get();
        Core::collectionUserProgress = progress.get();
        machines.init();
        machines.addMachine(create<PlayableMachineThemeData>(json(R"({"id": 7, "collectable_symbols": [3, 4]})"),
                                                             helpers, store, settings));
        collections.initData(json(R"({"tiers": {"2": {"np": 5, "ppv": 200}, "1": {"np": 3, "ppv": 100}}})"));
    }

    // Both symbols get the same numbers. Machine 99 gets the same record but is unknown to the
    // machines model, so a test can see that its progress is left out.
    std::shared_ptr<CollectionUserMachineProgress> startWith(int tier, int prizes, int collected = 0) {
        const Value symbol = Value::object({{"np", prizes}, {"c", collected}});
        const Value machine =
            Value::object({{"ltc", tier}, {"symbols", Value::object({{"3", symbol}, {"4", symbol}})}});
        progress->initData(Value::object({{"machines", Value::object({{"7", machine}, {"99", machine}})}}));
        return progress->getMachineProgress(7);
    }

    const std::shared_ptr<Channel> channel = create<Channel>();
    client::common::machines::MachinesHelpers helpers;
    MachinesModel machines;
    CollectionData collections;
    // Stays below collections and machines, because members are built in the order of declaration
    // and this one is built from both.
    const std::shared_ptr<CollectionUserProgress> progress = create<CollectionUserProgress>(collections, machines);
};

TEST_F(CollectionTest, SetsGrowWithTheTiersAndThenRepeat) {
    // Sets end at 3, 8, 13 and so on. With 17 prizes in tier 3, the earlier sets take 3 + 5 + 5 =
    // 13, so 4 of 5 are in this set and 1 is needed. With 19 there are 6, one too many: the need
    // falls to -1 while the progress stops at 1.
    const struct {
        int tier, prizes, inSet, needed;
        double progress;
    } cases[] = {{0, 2, 2, 1, 2 / 3.0}, {1, 4, 1, 4, 0.2}, {2, 8, 0, 5, 0}, {3, 17, 4, 1, 0.8}, {3, 19, 6, -1, 1}};
    for (const auto& c : cases) {
        const auto machine = startWith(c.tier, c.prizes);
        EXPECT_EQ(machine->getSymbolProgress(3)->getNumPrizesThisSet(), c.inSet) << c.prizes;
        EXPECT_EQ(machine->getSymbolProgress(3)->getNumPrizesTillSetComplete(), c.needed) << c.prizes;
        EXPECT_DOUBLE_EQ(machine->getTierProgress(), c.progress) << c.prizes;
    }
    EXPECT_FALSE(progress->getMachineProgress(99));

    // Without tiers there is no set size to divide by, and the progress must still be 0.
    collections.initData({});
    EXPECT_EQ(startWith(0, 0)->getTierProgress(), 0);
}

TEST_F(CollectionTest, APendingPrizeCountsOnceAndOneTooManyPaysCoins) {
    const auto machine = startWith(0, 2);
    int completed = 0;
    machine->signalSetComplete.add(bus.get(), [&] { ++completed; });
    // Symbol 3 is won four times but lacks one prize. The first award completes the set, the
    // second is surplus with its coins turned off, and the last two pay 100 each, which makes 200.
    // Symbol 11 does not belong to the machine and adds nothing.
    for (const int symbol : {3, 3, 3, 3, 11}) progress->registerPendingPrize(7, symbol);

    progress->awardPendingPrize(7, 4);  // was never won
    progress->awardPendingPrize(7, 3);
    progress->awardPendingPrize(7, 3, /*awardCoins=*/false);
    progress->awardAllPendingPrizes();
    progress->awardAllPendingPrizes();

    EXPECT_EQ(completed, 1);
    EXPECT_EQ(machine->getSymbolProgress(3)->numPrizes(), 3);
    EXPECT_TRUE(machine->getSymbolProgress(3)->isAwaitingCollection());
    EXPECT_EQ(machine->getSymbolProgress(4)->numPrizes(), 2);
    EXPECT_EQ(user.getPlayerData().getCoins()->get(), 200);
}

TEST_F(CollectionTest, TheLastSetOfATierBringsItsDialogOrPastTheLastTierASilentStep) {
    int dialogs = 0;
    bus->add(TierRewardEvent::COMPLETE, bus.get(), [&] { ++dialogs; });
    const auto collectAll = [](CollectionUserMachineProgress& machine) {
        for (const int id : {3, 4}) {
            const auto symbol = machine.getSymbolProgress(id);
            symbol->collect();
            symbol->signalCollect.dispatch(*symbol);
        }
        return machine.getTier();
    };

    EXPECT_EQ(collectAll(*startWith(0, 2)), 0);
    EXPECT_EQ(dialogs, 0);
    // 8 prizes fill the sets of 3 and 5, so the dialog's event comes and the tier stays at 1 for
    // now. With 13 the tier after the last is done: no event, and the number moves to 3 at once.
    EXPECT_EQ(collectAll(*startWith(1, 8, 1)), 1);
    EXPECT_EQ(collectAll(*startWith(2, 13, 2)), 3);
    EXPECT_EQ(dialogs, 1);
    EXPECT_THAT(channel->sent, testing::ElementsAre(R"({"m":"collectTierReward","sm":7})"));
}

}  // namespace
