/*
 * Checks a package against the blocked attributes and keeps the last purchase in two entries of
 * the settings store, so that it outlives the run.
 */
#include "main/common/purchasing/PurchaseModel.h"

#include "main/Core.h"
#include "main/data/Record.h"
#include "zel/data/Cookie.h"

namespace client::common::purchasing {

PurchaseModel::PurchaseModel()
    : _lastSession(Core::cookie->getData("LASTPURCHASESESSION")),
      _lastSku(Core::cookie->getData("PurchaseModel_LAST_PURCHASE_SKU")) {}

bool PurchaseModel::canPurchase(const StockKeepingUnit& sku) const {
    // An attribute that the package lacks counts as 0 and doesn't block. While the list is empty,
    // every package may be bought.
    return std::ranges::none_of(blockedIAPAttributes,
                                [&](const std::string& blocked) { return sku.rawData[blocked].number(0) > 0; });
}

int PurchaseModel::getlastPurchaseSessionId() const {
    return data::toInt(_lastSession->get());
}

std::string PurchaseModel::getLastPurchaseSKU_ID() const {
    return _lastSku->get().text();
}

void PurchaseModel::setLastPurchase(int session, const std::string& sku) {
    _lastSession->set(session);
    if (!sku.empty()) _lastSku->set(sku);
}

}  // namespace client::common::purchasing
