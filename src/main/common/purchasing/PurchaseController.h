/*
 * Declares the purchase controller, which adds no state of its own and only overrides purchase.
 */
#pragma once
#include "main/common/purchasing/IPurchaseController.h"

namespace client::common::purchasing {

class PurchaseController : public IPurchaseController {
public:
    Promise<bool> purchase(Sku sku, Signal<>& cancel, std::string source, std::int64_t customCoins) override;
};

}  // namespace client::common::purchasing
