/*
 * Reads the settings of the advertising kit from the boot variables, and tells from the
 * configuration file whether a trial is on. AdvertisingSdkService and ProviderManager read the
 * resulting fields.
 */
#include "main/providers/AdvertisingSDKModel.h"

#include "main/Core.h"

namespace client::providers {

// The places go by the last configuration. The rest is kept where a later one is silent: the kit starts but once a run.
void AdvertisingSDKModel::parseBootVars(const Value& vars) {
    enableInHud = false;
    enableInShop = false;
    enableFreeCoinsCollectVideos = true;
    const Value& kit = vars["fyber"];
    // Without both entries the places stay at the defaults set above, and everything else keeps
    // its earlier value.
    if (!kit["account"].has("appId") || !kit["account"].has("key")) {
        return Log::debug(typeid(AdvertisingSDKModel), "missing account, appId, key combination");
    }
    // A missing name leaves the flag alone; one that is there with a false value turns it off.
    const auto take = [&kit](const char* name, bool& flag) {
        if (kit.has(name)) flag = kit[name].toBool();
    };
    take("enableInHud", enableInHud);
    take("enableInShop", enableInShop);
    take("enableFreeCoinsCollectVideos", enableFreeCoinsCollectVideos);
    take("enableRewardBeforeVideoStart", enableRewardBeforeVideoStart);
    valid |= kit["admobAppId"].toBool() || kit.has("ironsrcAppKey");
    if (!kit.has("ironsrcAppKey")) return;
    applicationKey = kit["ironsrcAppKey"].text();
    // Once there is a key, all four placements are set anew: one that is left out gets its
    // default, not its former value.
    advertPlacement = kit["ironsrcIntId"].text("DefaultInterstitial");
    videoPlacement = kit["ironsrcVidIdSelfServe"].text("SelfServe");
    prizeVideoPlacement = kit["ironsrcVidIdBonusCoinsCollect"].text("BonusCoinsCollect");
    tapMeVideoPlacement = kit["ironsrcVidIdTapMeOffer"].text("TapMeOffer");
}

bool AdvertisingSDKModel::isOnTrial() {
    const std::string value = Core::config["advertisingSDKvideoonly"].text();
    return value == "gylIitlbn" || value == "yesPlease";
}

}  // namespace client::providers
