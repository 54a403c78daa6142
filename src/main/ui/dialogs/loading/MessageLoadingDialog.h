#pragma once
#include "main/ui/dialogs/loading/SpinnerDialog.h"

namespace client::ui::dialogs::loading {

// A wait with a message, which only its owner ends.
class MessageLoadingDialog : public SpinnerDialog {
public:
    explicit MessageLoadingDialog(std::string message) : _message(std::move(message)) {}

    void initialise() override { initialiseSpinner(_message); }

private:
    const std::string _message;
};

}  // namespace client::ui::dialogs::loading
