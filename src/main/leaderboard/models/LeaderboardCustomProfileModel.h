#pragma once
#include "main/leaderboard/vos/LeaderBoardItemAvatarVO.h"

namespace client::leaderboard::models {

// What the player tells the others of himself in the tournament, as the server keeps it.
struct LeaderboardCustomProfileModel {
    static constexpr const char* NO_GENDER = " ";

    void addPurchasedAvatar(int id) {
        for (LeaderBoardItemAvatarVO& avatar : avatars) avatar.owned |= avatar.id == id;
    }

    auto saved() const { return std::tie(name, msg, age, gender, location, picSupplied); }  // as a whole

    std::string name;
    std::string msg;
    int age = 0;  // 0 if he keeps it to himself
    std::string gender = NO_GENDER;
    std::string location;
    int picSupplied = 1;  // an avatar, or 0 for the picture of the social network
    std::vector<LeaderBoardItemAvatarVO> avatars;

    // Given names, which nobody reads.
    std::string profilePicUrl;
    std::string vipStatus;
    std::string vipStatusNext;
};

}  // namespace client::leaderboard::models

using client::leaderboard::models::LeaderboardCustomProfileModel;
