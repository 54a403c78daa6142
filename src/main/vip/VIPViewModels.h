#pragma once
#include "main/vip/VIPTier.h"

// What the VIP screens show of a player. Without a table of tiers there is no current one.
namespace client::vip {

struct VIPStatusViewModel {
    int currentVIPPoints = 0;
    int vipPointsUntilNextLevel = 0;
    Tier currentTier;
    Tiers allTiers;
    bool isWhole = false;  // with all benefits, and plain numbers, as the dialog of its own shows it
};

struct VIPOverviewViewModel {
    Tier currentTier;
    Tier nextTier;                          // null in the last
    double percentProgressThroughTier = 0;  // a given name, which nobody reads
};

}  // namespace client::vip
