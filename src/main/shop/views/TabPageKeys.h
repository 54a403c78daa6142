#pragma once
#include "main/common/purchasing/managers/keys/KeysModel.h"
#include "main/shop/views/MoneyPage.h"
#include "main/unlocking/UnlockingHelpers.h"

namespace client::shop::views {

// Keys for money, the fewest first. There are none where they would open nothing.
class TabPageKeys : public MoneyPage {
public:
    TabPageKeys(const KeysModel& keys, const unlocking::UnlockingHelpers& unlocking, const ItemBuyer& store,
                IPurchaseController& purchases);

    void activate() override;

protected:
    void tileClickedH(std::size_t index) override;

private:
    const unlocking::UnlockingHelpers& _unlocking;
    std::vector<std::shared_ptr<const common::purchasing::managers::keys::KeysPricePointData>> _packs;
};

}  // namespace client::shop::views
