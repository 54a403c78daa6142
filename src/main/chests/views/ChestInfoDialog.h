#pragma once
#include "main/chests/models/ChestsModel.h"
#include "main/chests/views/ChestContentsDialog.h"

namespace client::chests::views {

// What a box of the tray holds, and the one thing that can be done with it now. It follows its place in the tray.
class ChestInfoDialog : public ChestContentsDialog {
public:
    ChestInfoDialog(int slotId, const ChestVO& box) : ChestContentsDialog(box), _slotId(slotId) {}

    Signal<int> startUnlockSignal;  // both with the slot
    Signal<int> openChestSignal;

    void initialise() override;
    void updateData(const ChestsModel& tray);
    void enableButtons();  // after a click they rest

private:
    std::shared_ptr<IButton> createChoice(const char* label, Signal<int>& clicked, const ButtonLook& look);
    void offer(const std::shared_ptr<IButton>& choice, const std::string& status = {});
    void offerUnlock(std::int64_t seconds);
    void offerOpenNow(std::int64_t price, const std::string& status);

    const int _slotId;
    std::shared_ptr<IButton> _startUnlock;
    std::shared_ptr<IButton> _openNow;
    std::shared_ptr<IButton> _open;
    std::shared_ptr<UIBox> _status;
    std::string _statusText;
};

}  // namespace client::chests::views
