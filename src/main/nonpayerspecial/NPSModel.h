#pragma once
#include "main/common/purchasing/managers/CoinPurchaseManager.h"

namespace client::nonpayerspecial {

// The special offer for a player whom the server has chosen since he has never paid. Its coins stand in his own data.
class NPSModel : public common::purchasing::managers::ICoinPricePointProvider {
public:
    void reset(const Value& vars) {  // the start-up configuration
        using common::purchasing::managers::coins::CoinPricePointData;
        if (vars["nps_price_points"].isMissing()) {
            Log::debug(this, "Property: [nps_price_points] was not sent by BE, using default value: []");
        }
        _pricePoints.clear();
        for (const Value& record : vars["nps_price_points"].items()) {
            if (record["nps"].isNumber()) _pricePoints.push_back(std::make_shared<CoinPricePointData>(record));
        }
        wasBought = false;
    }

    CoinPricePoint getNPSPricePoint() const { return _pricePoints.empty() ? nullptr : _pricePoints.front(); }
    CoinPricePoints getCoinPricePoints() const override { return _pricePoints; }

    bool wasBought = false;  // since the last log-in, which knows whether there is another

private:
    CoinPricePoints _pricePoints;
};

}  // namespace client::nonpayerspecial

using client::nonpayerspecial::NPSModel;
