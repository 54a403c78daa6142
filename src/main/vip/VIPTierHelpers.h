#pragma once
#include "main/vip/VIPModel.h"
#include "main/vip/VIPViewModels.h"

namespace client::vip {

// What the VIP screens ask of the table of tiers. Asking before there is one is an error.
class VIPTierHelpers {
public:
    explicit VIPTierHelpers(const VIPModel& model) : _model(model) {}

    const Tiers& getAllTiers() const;
    Tier getTier(int points) const;                     // the highest that they reach; null below the first
    Tier getNextTier(const VIPTier& tier) const;        // null after the last
    Tier getTierFromName(std::string_view name) const;  // as displayed, in any case

    double getPercentProgressThroughTier(const VIPTier& tier, int points) const;  // may pass 100; 0 in the last
    int getPointsRequiredForNextTier(int points) const;                           // 0 in the last

    // For the screens, which need no table. Who is below the first tier is shown in that.
    VIPStatusViewModel statusOf(int points) const;
    VIPOverviewViewModel overviewOf(int points) const;

private:
    const Tiers& filledTiers(const char* complaint) const;

    const VIPModel& _model;
};

}  // namespace client::vip
