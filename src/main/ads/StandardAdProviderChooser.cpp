/*
 * Draws by weight which of two providers is asked first, then returns the first that has a weight,
 * suits the player and has an advert ready. The other is thus a fallback for the one drawn.
 */
#include "main/ads/StandardAdProviderChooser.h"

namespace client::ads {

// Needs loaded settings and a logged-in player; both are used unchecked.
IAdProvider* StandardAdProviderChooser::chooseProviderToShow() const {
    struct Category {
        IAdProvider* provider;
        int weight;  // without any it is not even tried second
        bool isForPlayer;
    };
    const AdsSettingsVO& settings = *_model.settings;
    const PlayerData& player = *_users.currentPlayer();
    const double level = player.getLevel()->get();
    // On trial the maker's adverts get 0 and the kit 100, so only the kit can be returned.
    const int weight = providers::AdvertisingSDKModel::isOnTrial() ? 0 : settings.internalAdWeightingPercent;
    std::array categories{
        Category{&_internal, weight, level >= settings.minimumLevelForInternalAds},
        Category{&_external, 100 - weight, level >= settings.minimumLevelForExternalAds && !player.isPayingUser()},
    };
    // With a weight of 30 the draw is between 30 and 70; index 1 puts the kit first. With 100 the
    // kit weighs 0 and is skipped below, even if the maker has nothing ready.
    if (_randomiser.pick(std::vector{0, 1}, std::array{weight, 100 - weight}) == 1) std::ranges::reverse(categories);
    for (const Category& category : categories) {
        if (category.weight > 0 && category.isForPlayer && category.provider->canShow()) return category.provider;
    }
    return nullptr;
}

}  // namespace client::ads
