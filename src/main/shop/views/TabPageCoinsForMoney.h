#pragma once
#include "main/common/purchasing/managers/CoinPurchaseManager.h"
#include "main/shop/models/ShopModel.h"
#include "main/shop/views/PacksPage.h"

namespace client::shop::views {

// Coins for money, with what comes beside them.
class TabPageCoinsForMoney : public PacksPage {
public:
    TabPageCoinsForMoney(const CoinPurchaseManager& coins, const ShopModel& model, const ItemBuyer& store,
                         IPurchaseController& purchases, std::shared_ptr<PageOffers> offers);

protected:
    Skus packs() const override { return {_packs.begin(), _packs.end()}; }
    std::shared_ptr<UIObject> createNote() override;
    std::shared_ptr<UIObject> createFoot() override;
    std::shared_ptr<ShopTile> createTile(std::size_t index) const override;
    Item pictureOf(std::size_t index) const override;
    void tileClickedH(std::size_t index) override;

private:
    Item extrasOf(const CoinPricePoint& pack) const;
    Item tagOf(std::size_t index) const;

    const ShopModel& _model;
    const CoinPricePoints _packs;  // a sale that starts later is for the next shop
};

}  // namespace client::shop::views
