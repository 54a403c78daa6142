#pragma once
#include "Vocabulary.h"
#include "main/ui/dialogs/titledialog/TitleDialog.h"

namespace client::ui::dialogs::endfreespin {

// Tells what a round of free spins has won; the coins are booked already. A theme may replace its content.
class EndFreeSpinDialog : public TitleDialog {
public:
    EndFreeSpinDialog(int freeSpins, std::int64_t payout) : _freeSpins(freeSpins), _payout(payout) {
        enableDefaultClose();
    }

    void initialise() override;

protected:
    void shareButtonClickedH();  // closes it too

    const int _freeSpins;
    const std::int64_t _payout;

private:
    std::shared_ptr<UIObject> createAmountLine() const;
    std::shared_ptr<UIObject> createSharing();
};

}  // namespace client::ui::dialogs::endfreespin

using client::ui::dialogs::endfreespin::EndFreeSpinDialog;
