#pragma once
#include "main/common/purchasing/managers/gems/GemsModel.h"
#include "main/shop/views/MoneyPage.h"

namespace client::shop::views {

// Gems for money; players know them as chips.
class TabPageGems : public MoneyPage {
public:
    TabPageGems(const GemsModel& gems, const ItemBuyer& store, IPurchaseController& purchases);

    void activate() override;

protected:
    void tileClickedH(std::size_t index) override;

private:
    std::shared_ptr<ShopTile> createTile(std::size_t index) const;

    const GemsPricePoints _packs;
};

}  // namespace client::shop::views
