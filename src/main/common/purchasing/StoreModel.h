#pragma once
#include "main/app/events/AppEvent.h"
#include "main/common/purchasing/IPurchaseable.h"

namespace client::common::purchasing {

// All kinds of goods that are for sale. Some end with the log-in, so a restart forgets them all, and the next start
// registers them anew.
class StoreModel : public Object {
public:
    explicit StoreModel(EventDispatcher& eventBus) {
        eventBus.add(app::events::AppEvent::SOFT_RESET, this, [this] { _goods.clear(); });
    }

    bool addPurchaseAbleType(const IPurchaseable& goods) {
        if (std::ranges::find(_goods, &goods) != _goods.end()) return false;
        _goods.push_back(&goods);
        return true;
    }

    Skus getInAppPurchasePricePoints() const {
        Skus all;
        for (const IPurchaseable* goods : _goods) {
            for (const Sku& sku : goods->getInAppPurchasePricePoints()) all.push_back(sku);
        }
        return all;
    }
    Sku getStockUnit(std::string_view sku) const {  // null if it is not for sale
        const Skus all = getInAppPurchasePricePoints();
        const auto found = std::ranges::find(all, sku, &StockKeepingUnit::sku);
        return found == all.end() ? nullptr : *found;
    }

private:
    std::vector<const IPurchaseable*> _goods;  // in the order of their registration
};

}  // namespace client::common::purchasing
