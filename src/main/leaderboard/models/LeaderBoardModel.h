#pragma once
#include "main/leaderboard/enums/LeaderBoardTypesEnum.h"
#include "main/leaderboard/vos/FBLeaderboardProfileImageVO.h"
#include "main/leaderboard/vos/LeaderBoardItemVO.h"
#include "main/leaderboard/vos/LeaderBoardTierVO.h"

namespace client::leaderboard::models {

// The daily tournament, as the server has told it last.
class LeaderBoardModel {
public:
    static constexpr int NO_RANK = -1;
    static constexpr int BETS_TO_SCORE = 5;  // that a spin must win

    void reset();  // all but that the board has opened by itself

    // The player's group, which has nobody before he joins. His own row tells where he stands; without one he keeps his
    // place.
    const LeaderBoardRows& tieredLeadBoard() const { return _tieredLeadBoard; }
    void setTieredLeadBoard(LeaderBoardRows rows);
    void resetTieredLeadBoard();                                           // the period is over
    int rank() const { return _rank; }                                     // from 1
    std::string_view leaderBoardType() const { return _leaderBoardType; }  // the tier's name in his own row, or empty
    void setStage(std::string_view tierId, int stage);

    // Whose rows have come. Those of a new period show that it has begun.
    void setPeriod(std::int64_t period);

    const LeaderBoardRows& getLeadersByType(LeaderBoardTypesEnum type) const {
        static const LeaderBoardRows NONE;
        return type == LeaderBoardTypesEnum::DAILY    ? _tieredLeadBoard
               : type == LeaderBoardTypesEnum::GLOBAL ? globalLeaderBoard
                                                      : NONE;
    }

    // What has been loaded for somebody in that size; null if nothing has.
    std::shared_ptr<platform::drawing::Bitmap> getFBImage(const std::string& fbID, double size) const;
    void keepFBImage(const FBLeaderboardProfileImageVO& image) { _fbImages[{image.fbID, image.size}] = image; }

    bool enabled = false;
    int tieredLeaderboardMinLevel = 0;          // from which it is open
    std::int64_t tieredLeaderboardEndTime = 0;  // of the present period, in server seconds
    std::int64_t tlbPeriod = 0;
    bool clientTimerExpired = false;       // it is over, and no rows of the next one have come
    double clientLbPeriodEndPollSecs = 0;  // from then on, until the server is asked
    bool isPolling = false;                // it is asked, or will be
    LeaderBoardTierVO tier;
    LeaderBoardRows globalLeaderBoard;
    bool hasLeadersAutoOpened = false;
    bool hasEditedProfile = false;  // a given name, which nobody reads

private:
    LeaderBoardRows _tieredLeadBoard;
    int _rank = NO_RANK;
    std::string_view _leaderBoardType;
    std::map<std::pair<std::string, double>, FBLeaderboardProfileImageVO> _fbImages;
};

}  // namespace client::leaderboard::models

using client::leaderboard::models::LeaderBoardModel;
