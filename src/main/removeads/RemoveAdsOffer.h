#pragma once
#include "main/common/purchasing/DialogPurchase.h"
#include "main/common/purchasing/managers/coins/CoinPricePointData.h"

namespace client::removeads {

// What both dialogs of the offer say and do.
struct RemoveAdsOffer {
    static std::string describe(const std::string& price, const std::string& coins);

    std::string price() const;
    std::string coins() const;

    const CoinPricePoint pricePoint;
    const std::function<void()> declinedH;  // the dialog has closed
};

}  // namespace client::removeads
