#include "Vocabulary.h"
#include "main/rewards/RewardsFeatureContext.h"

namespace client {

void wireRewards(Wiring& w) {
    w.single<rewards::RewardsFeatureContext>();
    w.single<rewards::RewardManager>();
    w.single<rewards::RewardsService>();
}

}  // namespace client
