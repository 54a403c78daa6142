/*
 * Gives the pages that sell through the store their prices, their purchases and one way to call
 * these off. A derived page starts a purchase with buy(), which hands over _cancel; destroy() then
 * fires that one signal for all of them.
 */
#pragma once
#include "main/common/purchasing/IPurchaseController.h"
#include "main/common/purchasing/ItemBuyer.h"
#include "main/shop/views/ShopPage.h"

namespace client::shop::views {

// A page whose goods the store sells.
class MoneyPage : public ShopPage {
public:
    // An override must call this too, as PacksPage does, or _cancel is not fired.
    void destroy() override;

protected:
    MoneyPage(const Tab& itsTab, const ItemBuyer& store, IPurchaseController& purchases)
        : ShopPage(itsTab), _store(store), _purchases(purchases) {}

    std::string priceOf(const StockKeepingUnit& goods) const { return _store.getFormattedPrice(goods); }
    void buy(Sku goods, const std::string& source);

    // The first of those that bring most for their price.
    template <class PricePoints>
    static std::size_t bestValueOf(const PricePoints& goods) {
        // With bonuses 0, 20 and 20 the result is 1. An empty list gives 0, which is no valid
        // index then.
        const auto best = std::ranges::max_element(goods, {}, [](const auto& each) { return each->bonusPercent; });
        return static_cast<std::size_t>(best - goods.begin());
    }

private:
    const ItemBuyer& _store;
    IPurchaseController& _purchases;
    Signal<> _cancel;
};

}  // namespace client::shop::views
