#pragma once
#include "main/ui/dialogs/loading/SpinnerDialog.h"
#include "platform/Loop.h"
#include "zel/ui/dialog/IUrgentDialog.h"

namespace client::ui::dialogs::loading {

// A wait with a percentage, which the player may leave.
class ProgressLoadingDialog : public SpinnerDialog, public zel::ui::dialog::IUrgentDialog {
public:
    explicit ProgressLoadingDialog(std::string message) : _message(std::move(message)) {}

    Signal<ProgressLoadingDialog&> signalCancelled;  // by the player

    void setProgress(double progress);  // from 0 to 1; at any time
    // It closes if nothing moves for so long. What it waits for goes on unseen.
    void setPatience(Milliseconds patience);
    void initialise() override;

private:
    void cancelH();

    const std::string _message;
    double _percent = 0;
    Milliseconds _patience = 0ms;  // 0: without end
    platform::Timer _patienceTimer;
    std::shared_ptr<UIText> _percentageText;
};

}  // namespace client::ui::dialogs::loading
