#pragma once
#include "main/common/purchasing/DialogPurchase.h"
#include "main/ui/components/TimerCountDownUI.h"
#include "main/ui/dialogs/ChromeUIDialog.h"

namespace client::offerbuttonsale {

// Sells the button's current offer, for as long as that stands.
class OfferButtonSaleDialog : public ChromeUIDialog {
public:
    explicit OfferButtonSaleDialog(Sku product) : _product(std::move(product)) {}

    void initialise() override;

protected:
    void tick(double dt) override;

private:
    std::shared_ptr<UIObject> createAmount() const;
    std::shared_ptr<UIObject> createCountdown();

    const Sku _product;  // coins or chips
    const std::shared_ptr<DialogPurchase> _purchase = create<DialogPurchase>(*this);
    std::shared_ptr<TimerCountDownUI> _clock;
    IThemeHelper::Text _countdown;
};

}  // namespace client::offerbuttonsale
