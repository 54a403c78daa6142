/*
 * Gives each purchase a SessionPurchase of its own, which keeps itself alive through the context
 * once the attempt has begun.
 */
#include "main/common/purchasing/PurchaseController.h"

#include "main/Core.h"
#include "main/common/purchasing/SessionPurchase.h"

namespace client::common::purchasing {

Promise<bool> PurchaseController::purchase(Sku sku, Signal<>& cancel, std::string source, std::int64_t customCoins) {
    return Core::injector->instantiateUnmapped<SessionPurchase>()->purchase(sku, cancel, source, customCoins);
}

}  // namespace client::common::purchasing
