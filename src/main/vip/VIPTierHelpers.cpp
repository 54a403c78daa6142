/*
 * Answers questions about tiers and points from the model's current list, which is read anew on
 * each call. The list must run from the lowest threshold to the highest, with each tier's index
 * equal to its position. The strict lookups throw when there is no list; statusOf and overviewOf
 * return an empty view model instead. Both build on the strict ones, overviewOf taking its tier
 * from statusOf.
 */
#include "main/vip/VIPTierHelpers.h"

namespace client::vip {

namespace {

// Searches from the back, so of several matches the last in the list wins.
Tier highestTier(const Tiers& tiers, const auto& matches) {
    const auto found = std::find_if(tiers.rbegin(), tiers.rend(), matches);
    return found == tiers.rend() ? nullptr : *found;
}

}  // namespace

const Tiers& VIPTierHelpers::filledTiers(const char* complaint) const {
    if (!_model.tiers() || _model.tiers()->empty()) throw base::Error(complaint);
    return *_model.tiers();
}

const Tiers& VIPTierHelpers::getAllTiers() const {
    return filledTiers("Cannot get all tiers, tiers list is null or empty!");
}

Tier VIPTierHelpers::getTier(int points) const {
    // With thresholds 0, 100 and 500, 250 points match the first two, and the second is returned.
    return highestTier(filledTiers("Cannot get next tier, current tier or tiers list is null or empty!"),
                       [points](const Tier& tier) { return tier->requiredPoints <= points; });
}

Tier VIPTierHelpers::getNextTier(const VIPTier& tier) const {
    if (!_model.tiers()) throw base::Error("Cannot get next tier, current tier or tiers list is null!");
    const std::size_t next = static_cast<std::size_t>(tier.index) + 1;
    return next < _model.tiers()->size() ? (*_model.tiers())[next] : nullptr;
}

Tier VIPTierHelpers::getTierFromName(std::string_view name) const {
    return highestTier(
        filledTiers("Cannot get tier from name, tiers list is null or empty!"),
        [sought = base::text::toLower(name)](const Tier& tier) { return base::text::toLower(tier->name) == sought; });
}

double VIPTierHelpers::getPercentProgressThroughTier(const VIPTier& tier, int points) const {
    const Tier next = tier.isFinalTier ? nullptr : getNextTier(tier);
    if (!next) return 0;
    const double start = tier.requiredPoints;
    const double span = next->requiredPoints - start;
    // From 100 to 500, 200 points give 25; equal thresholds would divide by zero and count as
    // passed.
    return span == 0 ? 100 : (points - start) / span * 100;
}

int VIPTierHelpers::getPointsRequiredForNextTier(int points) const {
    if (!_model.tiers()) throw base::Error("Cannot get progress through tier, current tier or tiers list is null!");
    const Tier tier = getTier(points);
    const Tier next = tier ? getNextTier(*tier) : getAllTiers().front();
    // Subtracting as double keeps a large gap from overflowing int.
    return next ? base::number::toInt32(static_cast<double>(next->requiredPoints) - points) : 0;
}

VIPStatusViewModel VIPTierHelpers::statusOf(int points) const {
    if (!_model.tiers() || _model.tiers()->empty()) return {};
    const Tier reached = getTier(points);
    return {.currentVIPPoints = points,
            .vipPointsUntilNextLevel = getPointsRequiredForNextTier(points),
            .currentTier = reached ? reached : getAllTiers().front(),
            .allTiers = getAllTiers()};
}

VIPOverviewViewModel VIPTierHelpers::overviewOf(int points) const {
    const Tier tier = statusOf(points).currentTier;
    if (!tier) return {};
    // A player below the first tier is shown in it, so his progress is negative before the clamp.
    return {.currentTier = tier,
            .nextTier = getNextTier(*tier),
            .percentProgressThroughTier = std::clamp(getPercentProgressThroughTier(*tier, points), 0.0, 100.0)};
}

}  // namespace client::vip
