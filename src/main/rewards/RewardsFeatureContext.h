#pragma once
#include "main/rewards/RewardManager.h"
#include "main/rewards/RewardsService.h"

namespace client::rewards {

// The once-off rewards, for code that the injector does not build: Core::rewards.
class RewardsFeatureContext {
public:
    RewardsFeatureContext(RewardManager& rewardManager, RewardsService& rewardsService)
        : manager(rewardManager), service(rewardsService) {}

    RewardManager& manager;
    RewardsService& service;
};

}  // namespace client::rewards
