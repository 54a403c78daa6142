#pragma once
#include "Vocabulary.h"

namespace client::jackpots::models {

// The progressive jackpot of one machine, as the server told it last, or as it has grown since.
struct Jackpot {
    // How near it is to the value at which it is won at the latest, from 0 to 1.
    double getProgress() const { return maxValue > 0 ? std::clamp(coinValue / maxValue, 0.0, 1.0) : 0; }

    std::string machineId;  // its id name
    double coinValue = 0;
    double maxValue = 0;
    double startingValue = 0;
    std::int64_t minimumBet = 0;  // the lowest total bet that can win it
    double startDate = 0;         // on the server's clock: once it is won, another one starts
    double growthRate = 0;        // coins a second
};
using Jackpots = std::vector<Jackpot>;

}  // namespace client::jackpots::models

using client::jackpots::models::Jackpot, client::jackpots::models::Jackpots;
