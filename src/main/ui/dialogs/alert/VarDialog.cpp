/*
 * Builds a question from an optional header, body and row of buttons, and remembers which button
 * was pressed.
 */
#include "main/ui/dialogs/alert/VarDialog.h"

namespace client::ui::dialogs::alert {

VarDialog::VarDialog(std::string header, std::string body, std::vector<VarButton> buttons, bool showCloseButton)
    : _header(std::move(header)),
      _body(std::move(body)),
      _buttons(std::move(buttons)),
      _showCloseButton(showCloseButton) {}

void VarDialog::initialise() {
    // Empty parts go to column() as null. With no buttons the loop never runs, so the null row
    // isn't touched.
    const auto buttons = _buttons.empty() ? nullptr : row(8, {});
    for (int i = 0; i < std::ssize(_buttons); ++i) buttons->addChild(createButton(i)->getUI());
    const auto header = _header.empty() ? nullptr : heading(_header);
    const auto body = _body.empty() ? nullptr : text(_body, 16, CREAM, 480);
    initialiseChrome(column(15, {header, body, buttons}), {.hasCloseButton = _showCloseButton, .emblem = "Question"});
}

std::shared_ptr<IButton> VarDialog::createButton(int index) {
    const auto& [label, color] = _buttons[static_cast<std::size_t>(index)];
    const auto answer = [this, index] {
        // Stored before close(), so that whoever is told of the closing finds it: the second
        // button gives 1, and NO_BUTTON stays if none was pressed.
        _buttonClicked = index;
        close();
    };
    // The colour is tested before the label. Cancel is known by its localised text, so callers
    // must pass it localised.
    if (color == "facebookBlue") return button(label, answer, {.mode = DefaultButtonModes::SOCIAL});
    return label == local("Cancel") ? cancelButton(label, answer) : button(label, answer);
}

}  // namespace client::ui::dialogs::alert
