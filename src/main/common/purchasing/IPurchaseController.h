#pragma once
#include "main/common/purchasing/StockKeepingUnit.h"

namespace client::common::purchasing {

// The one way to buy something in the store.
class IPurchaseController {
public:
    virtual ~IPurchaseController() = default;
    // Resolves once the goods are paid out; is rejected if nothing was bought. `cancel` ends the wait for it, as the
    // end of the dialog that sells. `source` names who sells, and `customCoins` the coins of an offer of his own.
    virtual Promise<bool> purchase(Sku sku, Signal<>& cancel, std::string source, std::int64_t customCoins = 0) = 0;
};

}  // namespace client::common::purchasing

using client::common::purchasing::IPurchaseController;
