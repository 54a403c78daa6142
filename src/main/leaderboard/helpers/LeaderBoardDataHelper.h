#pragma once
#include "main/leaderboard/vos/LeaderBoardItemVO.h"
#include "main/leaderboard/vos/LeaderBoardTierVO.h"

namespace client::leaderboard::helpers {

// Reads what the server tells of the tournament.
struct LeaderBoardDataHelper {
    static bool hasReward(const Value& result);  // `lbr` of the player's record
    // The rows of a game reply are sorted here, those of a board have come in their order.
    static LeaderBoardRows parseTieredLeaderBoard(const Value& records, bool needSort = true);
    static LeaderBoardTierVO parseTierVO(const Value& board);
};

}  // namespace client::leaderboard::helpers

using client::leaderboard::helpers::LeaderBoardDataHelper;
