#pragma once
#include "main/leaderboard/enums/LeaderBoardTierTypesEnum.h"

namespace client::leaderboard::vos {

// Where the player stands in the tournament, and what that brings him. All but tier and stage come with the board.
struct LeaderBoardTierVO {
    const LeaderBoardTierTypesEnum* type = nullptr;  // null if it isn't known
    int curStage = 0;
    int maxStage = 0;  // 0 if it isn't known
    bool isPenultimateStage = false;
    bool isFinalStage = false;
    int perkHourlyBonusPercent = 0;
    int perkPurchaseBonusPercent = 0;
    std::int64_t prizePoolCoins = 0;
    std::int64_t prizePoolGrowthRateSec = 0;
    std::string minPlayersNotice;  // under the rows of his group
};

}  // namespace client::leaderboard::vos

using client::leaderboard::vos::LeaderBoardTierVO;
