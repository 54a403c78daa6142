#pragma once
#include "main/common/purchasing/managers/CoinPurchaseManager.h"

namespace client::removeads {

// The offer to buy the adverts away.
class RemoveAdsModel : public common::purchasing::managers::ICoinPricePointProvider {
public:
    enum class DialogType { SIMPLE, EXTRAVAGANT };

    void reset(const Value& vars);  // the start-up configuration

    bool canShowDialog() const;                                       // once a run, to who has never paid
    const CoinPricePoint& pricePoint() const { return _pricePoint; }  // null if nothing is offered
    DialogType dialogTypeToShow() const { return _type; }
    CoinPricePoints getCoinPricePoints() const override;

    bool hasBeenShown = false;

private:
    CoinPricePoint _pricePoint;
    DialogType _type = DialogType::SIMPLE;
};

}  // namespace client::removeads

using client::removeads::RemoveAdsModel;
