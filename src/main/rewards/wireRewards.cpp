/*
 * Registers the once-off rewards with the injector and fills their list at player load.
 * Core::bootVars must be there by then, since initData() reads it.
 */
#include "Vocabulary.h"
#include "main/Core.h"
#include "main/app/PlayerLoad.h"
#include "main/rewards/RewardsFeatureContext.h"

namespace client {

void wireRewards(Wiring& w) {
    w.single<rewards::RewardsFeatureContext>();
    w.single<rewards::RewardManager>();
    w.single<rewards::RewardsService>();
}

void loadRewards(const app::PlayerLoad& /*load*/) {
    Core::rewards->manager.initData();
}

}  // namespace client
