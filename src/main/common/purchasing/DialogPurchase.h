#pragma once
#include "main/common/purchasing/IPurchaseController.h"

namespace client::common::purchasing {

// What a dialog sells. The dialog closes once the goods are paid out, and stays if nothing was bought. When it ends
// earlier, nobody waits for the purchase any more; what is paid arrives all the same.
class DialogPurchase : public Object {
public:
    explicit DialogPurchase(DisplayDialog& dialog) : _dialog(dialog) {}

    void buy(const Sku& goods, const std::string& source, std::int64_t customCoins = 0);  // unless he is buying already
    bool wasBought() const { return _wasBought; }

protected:
    void setUp() override;

private:
    void boughtH();

    DisplayDialog& _dialog;
    Signal<> _cancel;
    bool _isBuying = false;
    bool _wasBought = false;
};

}  // namespace client::common::purchasing

using client::common::purchasing::DialogPurchase;
