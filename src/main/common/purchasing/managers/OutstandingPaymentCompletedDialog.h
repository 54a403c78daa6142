#pragma once
#include "main/common/purchasing/managers/AmountPayout.h"
#include "main/ui/dialogs/ChromeUIDialog.h"

namespace client::common::purchasing::managers {

// Tells of a purchase that took its time. Its goods are credited as the player collects them, the only way out.
class OutstandingPaymentCompletedDialog : public ChromeUIDialog {
public:
    OutstandingPaymentCompletedDialog(const DelayedGoods& goods, std::int64_t amount, Milliseconds transactionTimeMs)
        : _goods(goods), _amount(amount), _transactionTimeMs(transactionTimeMs) {}

    void initialise() override;
    void processDefaultClose() override { collectH(); }

    Signal<Point> signalCollect;  // with the middle of the button

private:
    std::string describe() const;
    void collectH();

    const DelayedGoods _goods;
    const std::int64_t _amount;
    const Milliseconds _transactionTimeMs;
    std::shared_ptr<IButton> _collect;
};

}  // namespace client::common::purchasing::managers
