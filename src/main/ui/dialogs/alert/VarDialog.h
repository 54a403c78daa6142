#pragma once
#include "main/ui/dialogs/ChromeUIDialog.h"

namespace client::ui::dialogs::alert {

struct VarButton {
    std::string labelText;
    std::string color{};  // "facebookBlue": that of the social network
};

// A question with any number of answers. Who has asked reads the answer when it closes.
class VarDialog : public ChromeUIDialog {
public:
    static constexpr int NO_BUTTON = -1;

    VarDialog(std::string header, std::string body, std::vector<VarButton> buttons = {}, bool showCloseButton = false);

    int getButtonClicked() const { return _buttonClicked; }  // counted from 0
    void initialise() override;

private:
    std::shared_ptr<IButton> createButton(int index);

    const std::string _header;
    const std::string _body;
    const std::vector<VarButton> _buttons;
    const bool _showCloseButton;
    int _buttonClicked = NO_BUTTON;
};

}  // namespace client::ui::dialogs::alert
