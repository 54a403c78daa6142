#pragma once
#include "Vocabulary.h"

namespace client::jackpots::models {

// Somebody has won a jackpot: the player himself, or another one.
struct JackpotWinner {
    std::int64_t coins = 0;
    std::string userId;
    std::string machineIdName;
    std::string winnerName;  // as the server writes it: no markup
};

}  // namespace client::jackpots::models

using client::jackpots::models::JackpotWinner;
