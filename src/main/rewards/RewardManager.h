#pragma once
#include "Vocabulary.h"
#include "main/rewards/Reward.h"

namespace client::rewards {

// The once-off rewards, as the start-up configuration lists them.
class RewardManager {
public:
    void initData();
    const Reward* getReward(std::string_view rewardName) const;  // null: there is none of that name
    bool awardAvailable(std::string_view rewardName) const;      // and he has not had it yet

    bool isFourHourReminded = false;  // for features to set and read

private:
    std::vector<Reward> _rewards;
};

}  // namespace client::rewards
