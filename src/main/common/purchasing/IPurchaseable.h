#pragma once
#include "main/common/purchasing/StockKeepingUnit.h"

namespace client::common::purchasing {

// A kind of goods that the store sells: coins, gems, keys ...
class IPurchaseable {
public:
    virtual ~IPurchaseable() = default;
    // All packages that may ever be offered, shown or not, so that each has its price in the player's money.
    virtual Skus getInAppPurchasePricePoints() const = 0;
};

}  // namespace client::common::purchasing

using client::common::purchasing::IPurchaseable;
