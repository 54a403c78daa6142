// The numbers of the economy that game and server both count with.
#include <gtest/gtest.h>

#include "main/chests/commands/ChestSlotsStartTimerCommand.h"
#include "main/cheststutorial/spinsLeft.h"
#include "main/data/PlayerData.h"
#include "main/fb/RequestInManager.h"
#include "main/leaderboard/models/LeaderBoardModel.h"
#include "main/offers/OfferManager.h"
#include "server/Economy.h"

namespace {

namespace economy = server::economy;

// Game and server each define these constants for themselves, so a change to one alone still
// compiles and shows up here.
TEST(BoundNumbersTest, AreTheSameOnBothSides) {
    EXPECT_EQ(client::data::PlayerData::MAX_XP_LEVEL, economy::Level::HIGHEST);
    EXPECT_EQ(client::chests::commands::ChestSlotsStartTimerCommand::SECONDS_FOR_A_GEM, economy::SECONDS_FOR_A_GEM);
    EXPECT_EQ(std::chrono::seconds(client::fb::RequestInManager::PERIOD).count(), economy::FRIENDS_PERIOD);
    EXPECT_EQ(LeaderBoardModel::BETS_TO_SCORE, economy::BETS_TO_SCORE);
    EXPECT_EQ(client::offers::OfferManager::DAY_BEGINS, economy::VIDEO_DAY_BEGINS);
    // The table has one entry fewer than the spins that lead to the first box: 10 spins would need
    // 9 entries. Whoever changes that number has to change the table's length as well.
    EXPECT_EQ(std::size(client::cheststutorial::SPINS_LEFT), economy::SPINS_TO_BOX[0] - 1);
}

}  // namespace
