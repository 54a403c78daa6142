#pragma once
#include "debug/groups/ToolGroup.h"
#include "main/prizes/services/PrizeService.h"

namespace debug::groups {

// What the next box of a completed set holds. The server obeys staff only.
class PrizeRewardGroup : public ToolGroup {
public:
    static constexpr const char* FORCED_TYPE = client::prizes::services::PrizeService::REGISTER_REWARD;

    PrizeRewardGroup() {
        std::vector<Choice> choices{{"Auto", "null"}};
        for (const char* type : {"coins", "prizeSymbols", "doubleXp", "xp", "spinBankCoins",
                                 "nextLevelUpCoinsMultiplier", "iap", "freeCoinsWheel", "nextCometBonusMultiplier"}) {
            choices.push_back({type, Console::quoted(type)});
        }
        menu({0, 0, 8}, "Prize Reward", FORCED_TYPE, choices);
        display({8, 0, 8}, FORCED_TYPE);
    }
};

}  // namespace debug::groups
