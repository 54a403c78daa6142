#pragma once
#include "main/chests/vos/ChestSlotVO.h"
#include "main/ui/dialogs/ChromeUIDialog.h"

namespace client::chests::views {

// Asks before chips are spent to open a box that isn't ready.
class OpenChestsWithGemsConfirmationDialog : public ChromeUIDialog {
public:
    explicit OpenChestsWithGemsConfirmationDialog(const ChestSlotVO& slot) : _slot(slot) {}

    Signal<> signalOpenConfirmClicked;
    Signal<> signalCancelClicked;

    void initialise() override;
    int slotId() const { return _slot.slotId; }

private:
    const ChestSlotVO _slot;
};

}  // namespace client::chests::views
