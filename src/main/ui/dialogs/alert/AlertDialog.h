/*
 * Keeps an alert's message, button text and line mode unchanged from construction on, for
 * initialise() to build the layout from when it runs.
 */
#pragma once
#include "main/ui/dialogs/ChromeUIDialog.h"

namespace client::ui::dialogs::alert {

// A message and one button.
class AlertDialog : public ChromeUIDialog {
public:
    explicit AlertDialog(std::string message, std::string buttonText = {}, bool multiLine = false)
        : _message(std::move(message)), _buttonText(std::move(buttonText)), _multiLine(multiLine) {}

    void initialise() override;

private:
    const std::string _message;
    const std::string _buttonText;
    const bool _multiLine;
};

}  // namespace client::ui::dialogs::alert
