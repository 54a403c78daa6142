/*
 * Declares the dialog that offers lost coins for sale; it owns its offer and its purchase, and
 * wasBought() lets the opener choose what follows.
 */
#pragma once
#include "main/common/purchasing/DialogPurchase.h"
#include "main/ui/dialogs/titledialog/TitleDialog.h"

namespace client::recoupyourlosses {

// Sells the player what he has lost on the machine.
class RYLDialog : public TitleDialog {
public:
    struct Offer {
        std::string machineName;
        // In coins; shown to the player and passed on to the purchase.
        std::int64_t loss = 0;
        Sku price;
    };

    explicit RYLDialog(Offer offer) : _offer(std::move(offer)) {}

    void initialise() override;
    bool wasBought() const { return _purchase->wasBought(); }

private:
    const Offer _offer;
    const std::shared_ptr<DialogPurchase> _purchase = create<DialogPurchase>(*this);
};

}  // namespace client::recoupyourlosses

using client::recoupyourlosses::RYLDialog;
