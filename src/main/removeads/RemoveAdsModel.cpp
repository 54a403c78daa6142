/*
 * Holds the remove-ads offer from the start-up configuration and decides whether it may be shown.
 * A null _pricePoint stands for "no offer" throughout.
 */
#include "main/removeads/RemoveAdsModel.h"

#include "main/Core.h"
#include "main/data/PlayerData.h"
#include "main/data/UserManager.h"

namespace client::removeads {

void RemoveAdsModel::reset(const Value& vars) {
    constexpr DialogType TYPES[] = {DialogType::SIMPLE, DialogType::EXTRAVAGANT};
    const Value& offer = vars["removeAds"];
    const Value& type = offer["dialogType"];
    // Cleared before the checks, so each early return leaves no offer, even if an earlier reset()
    // had found one. _type may then keep its old value, but canShowDialog() is false.
    _pricePoint = nullptr;
    if (offer.isMissing()) return Log::debug(this, "WARNING: Cannot find the removeAds part in the bootvars!");
    if (!offer["pricePoint"].isObject()) {
        return Log::warn(this, "Cannot find the removeAds.pricePoint part in the bootvars!");
    }
    // TYPES has two entries: 0 gives SIMPLE, 1 gives EXTRAVAGANT, and 2 or -1 ends here without an
    // offer.
    if (!type.isNumber() || type.whole() < 0 || type.whole() >= std::ssize(TYPES)) {
        return Log::warn(this, "Unknown server dialog type: " + type.toText());
    }
    _type = TYPES[type.whole()];
    _pricePoint = std::make_shared<common::purchasing::managers::coins::CoinPricePointData>(offer["pricePoint"]);
}

bool RemoveAdsModel::canShowDialog() const {
    return _pricePoint && !hasBeenShown && !Core::userManager->currentPlayer()->isPayingUser();
}

CoinPricePoints RemoveAdsModel::getCoinPricePoints() const {
    return _pricePoint ? CoinPricePoints{_pricePoint} : CoinPricePoints{};
}

}  // namespace client::removeads
