/*
 * Provides the console commands and controls for trying offers and adverts. Menus store the chosen
 * provider or placement in registers that the displays show, and the command that shows offers
 * reads its placement back from there. Adverts go either through the advertising service or
 * through a cross promotion provider of this group's own, which waits by timer until it has
 * something to show. Selecting a provider and showing offers do nothing while there is no offer
 * manager.
 */
#include "debug/groups/ProviderGroups.h"

#include "main/Core.h"
#include "main/ads/CrossPromoAdProvider.h"
#include "main/providers/ProviderManager.h"
#include "main/ui/dialogs/SystemDialogs.h"

namespace debug::groups {

using client::ads::AdsModel;
using client::ads::AdsService;
using client::ads::CrossPromoAdProvider;
using client::offers::OfferManager;
using client::providers::AdvertisingSdkService;

namespace {

constexpr const char* OFFER = "provider_offer";
constexpr const char* OFFER_PLACEMENT = "provider_offer_placement";
constexpr const char* AD_PLACEMENT = "provider_add_placement";

void selectOffer(const Value& name) {
    if (!Core::offerManager) return;
    Core::offerManager->setOffer(Core::providerManager->getProvider(name.text()).getOffer());
    // Written after setOffer, and not at all without a manager, so that the display names an offer
    // which has been set.
    Console::set(OFFER, name);
}

// Each entry shows the name and runs the command with that name, quoted, as its argument.
void choices(zel::debug::view::ViewMenu& menu, const std::string& command, const std::vector<std::string>& names) {
    for (const std::string& name : names) menu.addItem(name, command + "(" + Console::quoted(name) + ")");
}

}  // namespace

ProviderOfferGroup::ProviderOfferGroup() {
    Console::addCommand("selectOfferProvider", selectOffer);
    Console::addCommand("selectOfferPlacement", [](const Value& where) { Console::set(OFFER_PLACEMENT, where); });
    Console::addCommand("offerShow", [](auto) {
        if (Core::offerManager) Core::offerManager->showOffers(Console::get(OFFER_PLACEMENT).text());
    });
    // A first placement, so that "Show Offer" has one before the menu is used.
    Console::set(OFFER_PLACEMENT, "buy_credit");

    choices(menu({0, 0, 6}, "Offer"), "selectOfferProvider", Core::providerManager->getOfferNameList());
    display({6, 0, 4}, OFFER);
    choices(menu({0, ROW, 6}, "Offer Placement"), "selectOfferPlacement", OfferManager::getPlacements());
    display({6, ROW, 4}, OFFER_PLACEMENT);
    button({0, 2 * ROW, 7}, "Show Offer").setClickedCommand("offerShow()");
    toggle({0, 3 * ROW, 8}, "EnableAdvertisingSDKError", "enable_advertisingSDK_error");
    toggle({0, 4 * ROW, 8}, "EnableNodePrizeDblError", "enable_advertisingSDK_prize_dbl");
}

// Shows the first advert that it gets, at once.
class ProviderAdGroup::DebugCrossPromoAdProvider : public CrossPromoAdProvider {
public:
    using CrossPromoAdProvider::CrossPromoAdProvider;

    void debugTheThing() {
        init();
        // Asks every 100 ms, with no limit, until an advert can be shown: one that is ready after
        // 250 ms shows at the third tick, at 300 ms.
        _wait.every(100ms, [this] {
            if (!canShow()) return;
            // Stopped before showing, so that the next tick does not show an advert again.
            _wait.stop();
            showAd();
        });
    }

private:
    platform::Timer _wait;
};

void ProviderAdGroup::setUp() {
    Console::addCommand("adShowInternal", *this, [this](auto) {
        // Held in a member, since the provider must live on after the command returns, while its
        // timer waits. Another press puts a new one in its place.
        _advert = create<DebugCrossPromoAdProvider>(Core::injector->getInstance<AdsService>());
        _advert->debugTheThing();
    });
    Console::addCommand("loadAdvertisingSDKAd",
                        [](auto) { Core::injector->getInstance<AdvertisingSdkService>().preloadAds(); });
    Console::addCommand("adShowAdvertisingSDK",
                        [](auto) { Core::injector->getInstance<AdvertisingSdkService>().showAd(); });
    Console::addCommand("resetAdTimer", [](auto) { Core::injector->getInstance<AdsModel>().clearTrackAdShowTime(); });
    Console::addCommand("showAdvertisingConsent", [](auto) {
        Dialog::openAlert("This game shows stand-ins for adverts, which ask for no consent.", "Ok", true);
    });
    Console::addCommand("selectAdPlacement", [](const Value& where) { Console::set(AD_PLACEMENT, where); });
    Console::set(AD_PLACEMENT, "test");

    choices(menu({0, 0, 6}, "ADD Placement"), "selectAdPlacement",
            {"test", "game_load", "collect_bonus", "low_coin", "back_to_lobby", "view_collection", "machine_loaded",
             "every_n_spins", "no_interaction"});
    display({6, 0, 4}, AD_PLACEMENT);
    button({0, ROW, 7}, "Show Cross Promo").setClickedCommand("adShowInternal()");
    button({0, 2 * ROW, 7}, "Show AdvertisingSDK Ad").setClickedCommand("adShowAdvertisingSDK()");
    button({0, 3 * ROW, 7}, "Force Load AdvertisingSDK Ad").setClickedCommand("loadAdvertisingSDKAd()");
    button({0, 4 * ROW, 7}, "Reset Ad Timer").setClickedCommand("resetAdTimer()");
    button({0, 5 * ROW, 7}, "Show AdvertisingSDK Consent").setClickedCommand("showAdvertisingConsent()");
}

}  // namespace debug::groups
