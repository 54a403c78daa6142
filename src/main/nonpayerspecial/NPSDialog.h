#pragma once
#include "main/common/purchasing/DialogPurchase.h"
#include "main/ui/dialogs/ChromeUIDialog.h"

namespace client::nonpayerspecial {

// A first purchase that brings far more than any other. The words stand in its picture.
class NPSDialog : public ChromeUIDialog {
public:
    struct Offer {
        std::int64_t coins = 0;
        double percent = 0;  // that it brings more than the shop
        Sku price;
    };

    explicit NPSDialog(Offer offer) : _offer(std::move(offer)) {}

    void initialise() override;
    bool wasBought() const { return _purchase->wasBought(); }

private:
    const Offer _offer;
    const std::shared_ptr<DialogPurchase> _purchase = create<DialogPurchase>(*this);
};

}  // namespace client::nonpayerspecial

using client::nonpayerspecial::NPSDialog;
