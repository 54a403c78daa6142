/*
 * Holds the offers in the order they came, together with the coin price points that they sell, and
 * tells the event bus when an offer is added or removed. Lookups walk the list and return shared
 * pointers, so an offer once found stays valid after it has left the list.
 */
#include "main/playersegmentationoffers/models/PlayerSegmentationOfferModel.h"

#include "main/app/events/AppEvent.h"
#include "main/playersegmentationoffers/events/PlayerSegmentationOfferEvent.h"

namespace client::playersegmentationoffers::models {

using common::purchasing::managers::coins::CoinPricePointData, common::purchasing::managers::coins::readPricePoints;
using events::PlayerSegmentationOfferEvent;

void PlayerSegmentationOfferModel::setUp() {
    _eventBus.add(app::events::AppEvent::SOFT_RESET, this, [this] {
        _offers.clear();
        _coinPricePoints.clear();
    });
}

void PlayerSegmentationOfferModel::add(const Offer& offer) {
    if (getOfferVOByID(offer->id())) return Log::debug(this, "known already: " + offer->id());
    // In the list before CREATE goes out, because listeners such as the mediators look the offer
    // up by id at once.
    _offers.push_back(offer);
    _eventBus.dispatchEvent(PlayerSegmentationOfferEvent(PlayerSegmentationOfferEvent::CREATE, offer));
}

void PlayerSegmentationOfferModel::remove(const std::string& id) {
    // This shared pointer keeps the offer alive through the event and the erase.
    const Offer offer = getOfferVOByID(id);
    if (!offer) return Log::debug(this, "no such offer: " + id);
    _eventBus.dispatchEvent(PlayerSegmentationOfferEvent(PlayerSegmentationOfferEvent::REMOVED, offer));
    std::erase(_offers, offer);
}

Offer PlayerSegmentationOfferModel::getOfferVOByID(const std::string& id) const {
    const auto found = std::ranges::find(_offers, id, &PlayerSegmentationOfferVO::id);
    return found == _offers.end() ? nullptr : *found;
}

Offer PlayerSegmentationOfferModel::getOfferVOByAssetSourceID(const std::string& id) const {
    const auto found = std::ranges::find(_offers, id, &PlayerSegmentationOfferVO::assetSourceID);
    return found == _offers.end() ? nullptr : *found;
}

void PlayerSegmentationOfferModel::addPricePoints(const Value& records) {
    for (const CoinPricePoint& pricePoint : readPricePoints(_gems.takeGems(records))) {
        // Checked against what this loop has added too, so of two records with one sku the first
        // stays.
        if (std::ranges::count(_coinPricePoints, pricePoint->sku, &CoinPricePointData::sku) > 0) continue;
        _coinPricePoints.push_back(pricePoint);
    }
}

}  // namespace client::playersegmentationoffers::models
