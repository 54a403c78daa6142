#pragma once
#include "main/common/purchasing/managers/CoinPurchaseManager.h"
#include "main/common/purchasing/managers/gems/GemsModel.h"
#include "main/playersegmentationoffers/models/PlayerSegmentationOfferVO.h"

namespace client::playersegmentationoffers::models {

// The offers that the player has now, and what they sell. A restart forgets them.
class PlayerSegmentationOfferModel : public Object, public common::purchasing::managers::ICoinPricePointProvider {
public:
    PlayerSegmentationOfferModel(EventDispatcher& eventBus, GemsModel& gems) : _eventBus(eventBus), _gems(gems) {}

    void add(const Offer& offer);                                  // unless it has one of the same id
    void remove(const std::string& id);                            // tells of it while it is still there
    Offer getOfferVOByID(const std::string& id) const;             // null if there is none
    Offer getOfferVOByAssetSourceID(const std::string& id) const;  // the first that its pack draws, or null
    const std::vector<Offer>& offerVOs() const { return _offers; }

    void addPricePoints(const Value& records);  // of coins or gems; those that it knows are left out
    CoinPricePoints getCoinPricePoints() const override { return _coinPricePoints; }

protected:
    void setUp() override;

private:
    EventDispatcher& _eventBus;
    GemsModel& _gems;
    std::vector<Offer> _offers;
    CoinPricePoints _coinPricePoints;
};

}  // namespace client::playersegmentationoffers::models

using client::playersegmentationoffers::models::PlayerSegmentationOfferModel;
