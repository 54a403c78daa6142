/*
 * Declares the dialog for a finished purchase of keys. The amount is fixed at construction,
 * initialise builds the contents from it, and tick then drives the burst.
 */
#pragma once
#include "main/ui/components/StarBurstAnimation.h"
#include "main/ui/dialogs/ChromeUIDialog.h"

namespace client::common::purchasing::managers::keys {

// Shows the keys that were bought.
class KeyPurchaseSuccessDialog : public ChromeUIDialog {
public:
    explicit KeyPurchaseSuccessDialog(std::int64_t keysAmount) : _keysAmount(keysAmount) {}

    void initialise() override;

protected:
    void tick(double dt) override;

private:
    const std::int64_t _keysAmount;
    // Empty until initialise has run.
    std::shared_ptr<ui::components::StarBurstAnimation> _burst;
};

}  // namespace client::common::purchasing::managers::keys
