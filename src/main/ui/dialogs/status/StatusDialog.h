#pragma once
#include "main/ui/dialogs/ChromeUIDialog.h"

namespace client::ui::dialogs::status {

// Says what is under way. Only its owner can close it.
class StatusDialog : public ChromeUIDialog {
public:
    explicit StatusDialog(std::string message) : _message(std::move(message)) {}

    void initialise() override;

private:
    const std::string _message;
};

}  // namespace client::ui::dialogs::status
