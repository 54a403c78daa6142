#pragma once
#include "main/chests/views/ChestContentsDialog.h"

namespace client::chests::views {

// A box of the shop, and the button that buys and opens it.
class PurchaseChestConfirmationDialog : public ChestContentsDialog {
public:
    explicit PurchaseChestConfirmationDialog(const ChestVO& box) : ChestContentsDialog(box) {}

    Signal<const ChestVO&> purchaseButtonClickedSignal;

    void initialise() override;
    void updateConfirmButtonState(double gemsBalance);

private:
    std::shared_ptr<IButton> _buyButton;
};

}  // namespace client::chests::views
