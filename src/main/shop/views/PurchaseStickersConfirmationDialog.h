#pragma once
#include "main/Dialog.h"
#include "main/shop/models/ShopModel.h"
#include "main/ui/dialogs/ChromeUIDialog.h"

namespace client::shop::views {

// Sells one sticker of the prize shop, or all that are left of it. It stays open for more.
class PurchaseStickersConfirmationDialog : public ui::dialogs::ChromeUIDialog {
public:
    explicit PurchaseStickersConfirmationDialog(std::string stickerId);

    void initialise() override;
    void onResume() override;

private:
    std::shared_ptr<UIObject> createSticker(const PurchaseStickersVO& offer);
    std::shared_ptr<IButton> buyButton(bool all);
    void updateView();
    void buy(bool all);

    const std::string _stickerId;
    const ShopModel& _model;
    const std::shared_ptr<ActiveNumber> _gems;
    std::shared_ptr<UIText> _owned;
    std::shared_ptr<UIText> _left;
    std::shared_ptr<UIText> _several;
    std::shared_ptr<IButton> _buyAll;
    std::shared_ptr<IButton> _buyOne;
    bool _isBuying = false;  // until the server has answered
};

}  // namespace client::shop::views
