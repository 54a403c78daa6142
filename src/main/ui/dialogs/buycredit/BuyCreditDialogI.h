#pragma once
#include "Vocabulary.h"

namespace client::ui::dialogs::buycredit {

// A dialog in which coins can be bought, as its opener sees it.
class BuyCreditDialogI {
public:
    virtual ~BuyCreditDialogI() = default;

    virtual Signal<DisplayDialog&>& signalPostClose() = 0;
    virtual bool initiatedPurchase() const = 0;
};

}  // namespace client::ui::dialogs::buycredit
