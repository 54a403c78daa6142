#pragma once
#include "main/common/purchasing/managers/keys/KeysModel.h"
#include "main/shop/views/ShopPage.h"

namespace client::shop::views {

// Coins without money: for signing in to the social network, and for keys.
class TabPageExtras : public ShopPage {
public:
    explicit TabPageExtras(const KeysModel& keys);

    void activate() override;

protected:
    void tileClickedH(std::size_t index) override;

private:
    std::shared_ptr<ShopTile> createTile(std::int64_t coins, const char* icon, const Item& action) const;

    const KeysModel& _keys;
    std::vector<void (TabPageExtras::*)()> _actions;  // of the tiles

    void connect();
    void tradeIn();
};

}  // namespace client::shop::views
