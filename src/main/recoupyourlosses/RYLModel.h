#pragma once
#include "main/common/purchasing/managers/CoinPurchaseManager.h"

namespace client::recoupyourlosses {

// At what price a player gets back the coins that he has lost on a machine.
class RYLModel : public common::purchasing::managers::ICoinPricePointProvider {
public:
    void reset(const Value& vars);  // the start-up configuration

    // Null if he has lost less than the lowest price is for. With only one price, any loss has that.
    CoinPricePoint getRYLPricePoint(double loss) const;
    bool containsSKUID(std::string_view sku) const;
    CoinPricePoints getCoinPricePoints() const override { return _pricePoints; }

    bool shownInMachineSession = false;        // since the machine was opened
    bool blockShowAdsOnReturnToLobby = false;  // who has just paid is spared the next advert

private:
    CoinPricePoints _pricePoints;     // by the loss from which each is offered, least first
    std::vector<double> _thresholds;  // those losses
};

}  // namespace client::recoupyourlosses

using client::recoupyourlosses::RYLModel;
