/*
 * Offers one pack of double experience and starts its purchase when the player presses.
 */
#pragma once
#include "main/common/purchasing/DialogPurchase.h"
#include "main/common/purchasing/managers/MultiXpManager.h"
#include "main/ui/dialogs/multiXp/MultiXpDialog.h"

namespace client::ui::dialogs::multiXp {

// Sells double experience.
class MultiXpBuyDialog : public MultiXpDialog {
public:
    using Pack = common::purchasing::managers::MultiXpPack;

    // The pack must not be null, as initialise() reads it unchecked; openMultiXpBuyDialog() opens
    // no dialog without one.
    explicit MultiXpBuyDialog(Pack pack) : _pack(std::move(pack)) {}

    void initialise() override;

protected:
    void actionH() override;

private:
    const Pack _pack;
    // Made with the dialog and kept as long, so a repeated press uses the same one.
    const std::shared_ptr<DialogPurchase> _purchase = create<DialogPurchase>(*this);
};

}  // namespace client::ui::dialogs::multiXp
