#pragma once
#include "main/chests/vos/ChestVO.h"
#include "main/ui/dialogs/ChromeUIDialog.h"

namespace client::chests::views {

// What a box holds, and the button that buys and opens it.
class PurchaseChestConfirmationDialog : public ChromeUIDialog {
public:
    explicit PurchaseChestConfirmationDialog(const ChestVO& box) : _box(box) {}

    Signal<const ChestVO&> purchaseButtonClickedSignal;

    void initialise() override;
    void updateConfirmButtonState(double gemsBalance);

private:
    Item amount(const std::string& picture, const std::string& number) const;
    Item guarantee() const;

    const ChestVO _box;
    std::shared_ptr<IButton> _buyButton;
};

}  // namespace client::chests::views
