#pragma once
#include "main/common/purchasing/managers/coins/CoinPricePointData.h"

namespace client::prizes {

// What was in the mystery prize box of a complete set.
struct PrizeRewardVO {
    // The names that the server uses.
    static constexpr std::string_view COINS = "coins";
    static constexpr std::string_view PRIZE_SYMBOLS = "prizeSymbols";
    static constexpr std::string_view DOUBLE_XP = "doubleXp";
    static constexpr std::string_view XP = "xp";
    static constexpr std::string_view NEXT_LEVELUP_COINS_MULTIPLIER = "nextLevelUpCoinsMultiplier";
    static constexpr std::string_view IAP = "iap";

    // The first that the game knows of those in a reply; null: there is none.
    static std::shared_ptr<PrizeRewardVO> read(const Value& reply, int machineId);

    void add(const PrizeRewardVO& more);  // another of its type

    std::string type;
    std::int64_t value = 0;  // coins, prizes, minutes, experience, or how many times as many coins
    bool doubleUpAble = false;
    std::vector<int> addedPrizes{};  // symbols of the machine
    int machineID = 0;
    std::string iapId{};          // of a coin offer
    CoinPricePoint pricePoint{};  // null if the server has not told it
};

using PrizeReward = std::shared_ptr<PrizeRewardVO>;

}  // namespace client::prizes
