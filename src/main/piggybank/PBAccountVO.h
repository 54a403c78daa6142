#pragma once
#include "main/common/purchasing/StockKeepingUnit.h"

namespace client::piggybank {

// How much a bank holds at most, and what it costs to break it. The server chooses the tier by the player's level.
struct PBTierVO {
    Sku pricePointToBreak;
    std::int64_t startingCoins = 0;
    std::int64_t coinCap = 0;
};

// One piggy bank. The server fills it while the player spins, and owns every amount.
struct PBAccountVO {
    const PBTierVO& currentTier() const { return tiers[currentTierIndex]; }
    bool isFull() const { return balance >= currentTier().coinCap; }

    std::string id;
    std::string name;      // as the player reads it
    std::string iconUrl;   // of its picture, whole
    std::string smashUrl;  // and in pieces
    std::vector<PBTierVO> tiers;
    std::size_t currentTierIndex = 0;  // always one of them
    std::int64_t balance = 0;
    std::int64_t pbMendDate = 0;  // when it is whole again, in server seconds
    bool coolDown = false;        // it is being mended
};

}  // namespace client::piggybank

using client::piggybank::PBAccountVO;
