/*
 * Keeps the once-off rewards from the boot variables and answers by name whether one can still be
 * collected.
 */
#include "main/rewards/RewardManager.h"

#include "main/Core.h"
#include "main/data/Record.h"

namespace client::rewards {

void RewardManager::initData() {
    // Emptied first, so that loading again does not double the list. Pointers from getReward() are
    // invalid from here on.
    _rewards.clear();
    for (const auto& [name, record] : Core::bootVars["onceOffRewards"].members()) {
        // The member's name becomes Reward::type, and the record's own "type" becomes the number
        // type_id.
        _rewards.push_back({name, data::toInt(record["type"]), record["coins"].whole(), record["given"].toBool()});
    }
}

const Reward* RewardManager::getReward(std::string_view rewardName) const {
    const auto found = std::ranges::find(_rewards, rewardName, &Reward::type);
    return found == _rewards.end() ? nullptr : &*found;
}

bool RewardManager::awardAvailable(std::string_view rewardName) const {
    const Reward* const reward = getReward(rewardName);
    return reward && !reward->given;
}

}  // namespace client::rewards
