/*
 * Checks how a new set of jackpots becomes events and how the shown value grows between two
 * reports of the server. The fixture writes each event down as a sign, the machine and the value,
 * so one list shows kind, order and amount together. The estimator is tested apart from the model,
 * with times passed in, so no clock has to run.
 */
#include <gmock/gmock.h>

#include "main/jackpots/events/JackpotEvent.h"
#include "main/jackpots/models/JackpotDisplayValueEstimator.h"
#include "main/jackpots/models/JackpotsModel.h"

namespace {

using client::jackpots::events::JackpotEvent;
using client::jackpots::models::JackpotDisplayValueEstimator;
using testing::ElementsAre;

struct JackpotsModelTest : testing::Test {
    JackpotsModelTest() {
        for (const auto& [type, sign] :
             {std::pair(JackpotEvent::ACTIVATED, "+"), {JackpotEvent::DEACTIVATED, "-"}, {JackpotEvent::UPDATED, ""}}) {
            // A plus stands for a jackpot that has come, a minus for one that has gone, and no
            // sign for a changed value.
            bus->add(type, bus.get(), [this, sign](const JackpotEvent& event) {
                heard.push_back(sign + event.jackpot.machineId + base::number::toText(event.jackpot.coinValue));
            });
        }
    }
    std::vector<std::string> set(Jackpots jackpots) {
        heard.clear();
        model.setJackpots(std::move(jackpots));
        return heard;
    }

    // Declared before the model, which takes it by reference, so it is built first and destroyed
    // last.
    const std::shared_ptr<EventDispatcher> bus = create<EventDispatcher>();
    JackpotsModel model{*bus};
    std::vector<std::string> heard;
};

TEST_F(JackpotsModelTest, TellsWhatHasComeGoneAndChanged) {
    EXPECT_THAT(set({{"rose", 1}, {"comet", 2}}), ElementsAre("+rose1", "+comet2"));
    // New ones are told first, then those that are gone, then the changed ones.
    EXPECT_THAT(set({{"comet", 3}, {"peacock", 4}}), ElementsAre("+peacock4", "-rose1", "comet3"))
        << "the one that is gone with its last value";
}

TEST_F(JackpotsModelTest, ASetFromWithinAnAnnouncementIsAnnouncedAfterIt) {
    // Fires once, during "+rose1". The first set is still announced to its end with "+comet2", and
    // only then is the new one compared with it: rose goes and comet rises from 2 to 5.
    bus->addOnce(JackpotEvent::ACTIVATED, bus.get(), [this] { model.setJackpots({{"comet", 5}}); });
    EXPECT_THAT(set({{"rose", 1}, {"comet", 2}}), ElementsAre("+rose1", "+comet2", "-rose1", "comet5"));
    EXPECT_EQ(model.jackpots().size(), 1);
}

TEST(JackpotDisplayValueEstimatorTest, GrowsByTheClockAndFallsOnlyInANewCycle) {
    JackpotDisplayValueEstimator estimator;
    Jackpot jackpot{.coinValue = 500, .maxValue = 600, .startDate = 1, .growthRate = 10};
    estimator.setLastRealJackpot(jackpot, 0s);
    EXPECT_EQ(estimator.estimate(0s), 500);
    // 500 and five seconds at 10 a second make 550.
    EXPECT_EQ(estimator.estimate(5s), 550);

    jackpot.coinValue = 520;
    estimator.setLastRealJackpot(jackpot, 5s);
    EXPECT_EQ(estimator.estimate(5s), 550) << "the server is behind";
    // By the rate it would be 550 + 55 * 10 = 1,100, but the value stops at 599, one below the
    // maximum of 600.
    EXPECT_EQ(estimator.estimate(60s), 599) << "it must have been won before";

    // The new startDate marks a new cycle, so the value may fall from 599 to 100. A hundred
    // seconds later it is 100 + 100 * 10 = 1,100, far below the new limit of 5,000.
    jackpot = {.coinValue = 100, .maxValue = 5000, .startDate = 2, .growthRate = 10};
    estimator.setLastRealJackpot(jackpot, 60s);
    EXPECT_EQ(estimator.estimate(160s), 1100) << "each cycle has its own limit";

    jackpot.growthRate = 0;
    jackpot.coinValue = 900;
    estimator.setLastRealJackpot(jackpot, 160s);
    EXPECT_EQ(estimator.estimate(170s), 900) << "without a rate there is only the server";
}

}  // namespace
