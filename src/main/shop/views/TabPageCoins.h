#pragma once
#include "main/shop/models/ShopModel.h"
#include "main/shop/views/ShopPage.h"

namespace client::shop::views {

// Coins for gems. It has no tab: it shows when it is asked for by its id.
class TabPageCoins : public ShopPage {
public:
    explicit TabPageCoins(const ShopModel& model);

    void activate() override;

protected:
    std::shared_ptr<UIObject> createFoot() override;
    void tileClickedH(std::size_t index) override;

private:
    std::shared_ptr<ShopTile> createTile(std::size_t index) const;

    const ShopModel& _model;
    std::shared_ptr<IButton> _money;
};

}  // namespace client::shop::views
