#pragma once
#include "Vocabulary.h"

namespace client::jackpots::models {

// The progressive jackpot of one machine, as the server told it last.
struct Jackpot {
    std::string machineId;  // its id name
    double coinValue = 0;
    std::int64_t minimumBet = 0;  // the lowest total bet that can win it
};

}  // namespace client::jackpots::models

using client::jackpots::models::Jackpot;
