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
    // A button with a figure below its label.
    struct Choice {
        std::shared_ptr<IButton> button;
        std::shared_ptr<UIBox> ui;
        IThemeHelper::Text note{};
    };

    Choice createChoice(const char* label, Signal<int>& clicked, const ButtonLook& look);
    void addNote(Choice& choice, const char* picture, std::string_view textId) const;
    void offer(const Choice& choice, const std::string& note, const std::string& status = {});

    const int _slotId;
    Choice _startUnlock;
    Choice _openNow;
    Choice _open;
    std::shared_ptr<UIBox> _status;
    std::string _statusText;
};

}  // namespace client::chests::views
