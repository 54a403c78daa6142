#pragma once
#include "main/ads/AdsModel.h"
#include "main/ads/AdvertisingSDKAdProvider.h"
#include "main/ads/CrossPromoAdProvider.h"
#include "zel/math/WeightedRandomiser.h"

namespace client::ads {

// Decides who shows the next advert: the maker himself, or the kit.
class StandardAdProviderChooser {
public:
    StandardAdProviderChooser(CrossPromoAdProvider& internal, AdvertisingSDKAdProvider& external, const AdsModel& model,
                              const UserManager& users, const zel::math::WeightedRandomiser& randomiser)
        : _internal(internal), _external(external), _model(model), _users(users), _randomiser(randomiser) {}

    IAdProvider* chooseProviderToShow() const;  // null: nobody has one for this player

private:
    CrossPromoAdProvider& _internal;
    AdvertisingSDKAdProvider& _external;
    const AdsModel& _model;
    const UserManager& _users;
    const zel::math::WeightedRandomiser& _randomiser;
};

}  // namespace client::ads
