#pragma once
#include "main/common/purchasing/StockKeepingUnit.h"

namespace client::common::purchasing {

// Which packages may not be bought, and what was bought last.
struct PurchaseModel {
    PurchaseModel();

    // One that holds any of the blocked attributes may not.
    bool canPurchase(const StockKeepingUnit& sku) const;

    // Of the last purchase in any run, on this device; 0 and empty before the first.
    int getlastPurchaseSessionId() const;
    std::string getLastPurchaseSKU_ID() const;
    void setLastPurchase(int session, const std::string& sku);  // an empty one leaves the last

    std::string blockedIAPMsg;  // empty: it is refused in silence
    std::vector<std::string> blockedIAPAttributes;

private:
    const std::shared_ptr<CookieData> _lastSession;
    const std::shared_ptr<CookieData> _lastSku;
};

}  // namespace client::common::purchasing

using client::common::purchasing::PurchaseModel;
