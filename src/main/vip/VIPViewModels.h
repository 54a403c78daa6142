#pragma once
#include "main/vip/VIPTier.h"

// What the VIP screens show; filled by whoever opens one.
namespace client::vip {

struct VIPStatusViewModel {
    double currentVIPPoints = 0;
    double vipPointsUntilNextLevel = 0;
    Tier currentTier;
    Tiers allTiers;
};

using VIPBenefitsDialogViewModel = VIPStatusViewModel;

struct VIPOverviewViewModel {
    Tier currentTier;
    Tier nextTier;  // null in the last
    double percentProgressThroughTier = 0;
};

}  // namespace client::vip
