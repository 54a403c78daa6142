#pragma once
#include "main/common/purchasing/managers/keys/KeysModel.h"
#include "main/shop/views/MoneyPage.h"

namespace client::shop::views {

// Keys for money, the fewest first. Where they would open nothing, the server offers none.
class TabPageKeys : public MoneyPage {
public:
    TabPageKeys(const KeysModel& keys, const ItemBuyer& store, IPurchaseController& purchases);

    void activate() override;

protected:
    void tileClickedH(std::size_t index) override;

private:
    std::vector<std::shared_ptr<const common::purchasing::managers::keys::KeysPricePointData>> _packs;
};

}  // namespace client::shop::views
