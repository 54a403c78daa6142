/*
 * Feeds rows of a board and a tier as JSON through the parsing helper into the model, then checks
 * the rank and stage it draws from them. The player is recognized by Core::naid, so that has to be
 * set before rows are given. The helper's test for rewards stands by itself.
 */
#include "main/leaderboard/models/LeaderBoardModel.h"

#include <gmock/gmock.h>

#include "main/Core.h"
#include "main/leaderboard/helpers/LeaderBoardDataHelper.h"
#include "support/Backstage.h"

namespace client::leaderboard {
namespace {

using support::json;

TEST(LeaderBoardModelTest, TheOwnRowTellsRankAndStage) {
    Core::naid = "7";
    LeaderBoardModel model;
    model.tier = LeaderBoardDataHelper::parseTierVO(json(R"({"tier": "3", "stage": 2, "maxStage": 5})"));
    const auto set = [&model](std::string_view rows) {
        model.setTieredLeadBoard(LeaderBoardDataHelper::parseTieredLeaderBoard(json(rows)));
        return model.rank();
    };
    // The other's 900 beats his 500, so he is second. Scores and ids may come as text or as
    // numbers.
    EXPECT_EQ(set(R"([{"naid": "7", "score": 500, "tier_id": "3", "stage_id": 2}, {"naid": "9", "score": "900"}])"), 2);
    EXPECT_EQ(model.tier.maxStage, 5) << "what the board has told stays true";
    // His row now names another tier, so the old maxStage of 5 no longer holds and becomes 0. The
    // equal score does not push him down, and the bare 5 among the rows is passed over.
    EXPECT_EQ(set(R"([{"naid": 7, "score": 900, "tier_id": 4, "stage_id": 1}, {"naid": "3", "score": 900}, 5])"), 1);
    EXPECT_EQ(model.tier.type->name, "Platinum");
    EXPECT_EQ(model.tier.maxStage, 0);
    // Without a row of his own the rank stays at 1, until the board is reset.
    EXPECT_EQ(set(R"([{"naid": "8"}, {"naid": "10", "score": null}])"), 1) << "others' rows say nothing of him";
    model.resetTieredLeadBoard();
    EXPECT_EQ(model.rank(), LeaderBoardModel::NO_RANK);

    model.hasLeadersAutoOpened = true;
    model.reset();
    EXPECT_FALSE(model.tier.type);
    // A reset forgets the tier but not that the board has already opened by itself.
    EXPECT_TRUE(model.hasLeadersAutoOpened);
}

TEST(LeaderBoardDataHelperTest, AnyAmountIsAReward) {
    EXPECT_FALSE(LeaderBoardDataHelper::hasReward({}));
    // A text is no amount, and neither zero nor null counts. One amount above zero is enough, as
    // the next check shows.
    EXPECT_FALSE(LeaderBoardDataHelper::hasReward(json(R"({"msg": "Well played", "cr": 0, "gems": null})")));
    EXPECT_TRUE(LeaderBoardDataHelper::hasReward(json(R"({"cr": 0, "pp_gems": 1})")));
}

}  // namespace
}  // namespace client::leaderboard
