#pragma once
#include "Vocabulary.h"

namespace client::leaderboard::vos {

// A picture that the player may choose for himself.
struct LeaderBoardItemAvatarVO {
    int id = 0;
    std::string sku;  // of those that are sold
    bool owned = false;
    std::string price;  // the store's, once the player has come to choose; a given name, which nobody reads
};

}  // namespace client::leaderboard::vos

using client::leaderboard::vos::LeaderBoardItemAvatarVO;
