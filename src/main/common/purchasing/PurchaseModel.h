#pragma once
#include "main/common/purchasing/StockKeepingUnit.h"

namespace client::common::purchasing {

// Which packages may not be bought, and what was bought last.
struct PurchaseModel {
    // One that holds any of the blocked attributes may not.
    bool canPurchase(const StockKeepingUnit& sku) const {
        return std::ranges::none_of(blockedIAPAttributes,
                                    [&](const std::string& blocked) { return sku.rawData[blocked].number(0) > 0; });
    }

    std::string blockedIAPMsg;  // empty: it is refused in silence
    std::vector<std::string> blockedIAPAttributes;
};

}  // namespace client::common::purchasing

using client::common::purchasing::PurchaseModel;
