/*
 * Checks how a player's points become a tier, a progress figure and an announcement. The fixture
 * feeds a small tier table to the model as a server reply, and the helpers answer from that model,
 * so each test starts from the same four tiers. The last test runs the whole chain: points stored
 * in the player's data, the points event on the bus, the command run for it and the tier-up event.
 */
#include <gmock/gmock.h>

#include "main/common/persistance/CoreCookiePersistanceManager.h"
#include "main/vip/PlayerVIPPointsChangedCommand.h"
#include "main/vip/UserTierupEvent.h"
#include "support/Backstage.h"

namespace {

using namespace client::vip;
using support::json;

struct VIPTest : testing::Test, support::Backstage {
    VIPTest() {
        model->updateFromServer(json(R"({"vip": {"tiers": [
            {"id": "starlight", "name": "royal flush", "pointsRequired": 10, "accessSpecialOffers": 2},
            {"id": "neon", "name": "Gold", "pointsRequired": 100},
            {"id": "gold", "name": "Gold", "pointsRequired": 100, "accessSpecialOffers": "1"},
            {"id": "comet", "pointsRequired": 300}]}})"));
    }

    // The model is built from the factory and the persistance, and the helpers from the model, so
    // these members must stay in this order.
    VIPTierFactory factory;
    client::common::persistance::CoreCookiePersistanceManager persistance;
    const std::shared_ptr<VIPModel> model = create<VIPModel>(factory, persistance);
    VIPTierHelpers helpers{*model};
};

TEST_F(VIPTest, PointsReachTheHighestTierThatTheyMeet) {
    // With 55 points the tier begins at 10 and the next needs 100, so 45 are missing and (55 - 10)
    // / (100 - 10) makes 50 percent. At 100 points two tiers match and the later one, index 2,
    // wins. In the last tier both figures are 0.
    const struct {
        int points, tier, missing;
        double percent;
    } cases[] = {{10, 0, 90, 0}, {55, 0, 45, 50}, {100, 2, 200, 0}, {150, 2, 150, 25}, {1'000'000, 3, 0, 0}};
    for (const auto& c : cases) {
        const Tier tier = helpers.getTier(c.points);
        EXPECT_EQ(tier->index, c.tier) << c.points;
        EXPECT_EQ(helpers.getPointsRequiredForNextTier(c.points), c.missing) << c.points;
        EXPECT_EQ(helpers.getPercentProgressThroughTier(*tier, c.points), c.percent) << c.points;
    }
    // Below the first tier there is none to return, yet the way to it still counts: 10 - 4 = 6.
    EXPECT_FALSE(helpers.getTier(9));
    EXPECT_EQ(helpers.getPointsRequiredForNextTier(4), 6);
}

TEST_F(VIPTest, AConfigurationWithoutTiersFailsAndLeavesTheOldOnes) {
    EXPECT_THROW(model->updateFromServer(json("{}")), base::Error);
    const Tiers& tiers = helpers.getAllTiers();
    EXPECT_EQ(helpers.getTierFromName("GOLD"), tiers.at(2));
    EXPECT_EQ(tiers[0]->nameTitleCase(), "Royal Flush");
    // The flag 2 reads as no access and the text "1" as access.
    EXPECT_TRUE(!tiers[0]->grantsAccessToSpecialOffers && tiers[2]->grantsAccessToSpecialOffers);
    EXPECT_EQ(tiers.at(3)->getVIPThemeLocationName(), "dialogs.vip.starlight");
}

TEST_F(VIPTest, OnlyThePlayersMoveToAnotherTierIsAnnounced) {
    std::vector<int> announced;
    bus->add(UserTierupEvent::CHANGED, bus.get(),
             [&](const UserTierupEvent& event) { announced.push_back(event.tier->index); });
    bus->add(UserVIPPointsChangedEvent::VIPPOINTS_CHANGED, bus.get(), [&](const UserVIPPointsChangedEvent& event) {
        create<PlayerVIPPointsChangedCommand>(event, *users, helpers, *bus)->execute();
    });
    const auto tell = [](UserData& whom, int points) {
        whom.getPlayerData().storeServerData(Value::object({{"vip", points}}));
    };

    tell(user, 20);  // during the start
    user.getPlayerData().parseData(json(R"({"vip": 20})"), {});
    tell(users->getUserData("7"), 150);
    // 30 stays in tier 0 and is silent, 400 and 150 move to tiers 3 and 2, 0 leaves the tiers
    // without news, and 10 enters tier 0 again.
    for (const int points : {30, 400, 150, 0, 10}) tell(user, points);
    EXPECT_THAT(announced, testing::ElementsAre(3, 2, 0));
}

}  // namespace
