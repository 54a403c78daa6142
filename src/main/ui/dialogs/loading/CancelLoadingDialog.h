#pragma once
#include "main/ui/dialogs/loading/SpinnerDialog.h"

namespace client::ui::dialogs::loading {

// A wait that the player may leave.
class CancelLoadingDialog : public SpinnerDialog {
public:
    explicit CancelLoadingDialog(std::string message) : _message(std::move(message)) {}

    Signal<CancelLoadingDialog&> signalCancelled;  // at every close, also at its owner's

    void initialise() override;
    void close() override;

private:
    const std::string _message;
    bool _isCancelled = false;
};

}  // namespace client::ui::dialogs::loading
