#pragma once
#include "main/common/purchasing/managers/CoinPurchaseManager.h"
#include "main/shop/models/ShopModel.h"
#include "main/shop/views/MoneyPage.h"

namespace client::shop::views {

// Coins for money, with what comes beside them.
class TabPageCoinsForMoney : public MoneyPage {
public:
    TabPageCoinsForMoney(const CoinPurchaseManager& coins, const ShopModel& model, const ItemBuyer& store,
                         IPurchaseController& purchases);

    void activate() override;

protected:
    std::shared_ptr<UIObject> createNote() override;
    std::shared_ptr<UIObject> createFoot() override;
    void tileClickedH(std::size_t index) override;

private:
    std::shared_ptr<ShopTile> createTile(std::size_t index) const;
    Item extrasOf(const CoinPricePoint& pack) const;
    Item tagOf(std::size_t index) const;

    const ShopModel& _model;
    const CoinPricePoints _packs;  // a sale that starts later is for the next shop
};

}  // namespace client::shop::views
