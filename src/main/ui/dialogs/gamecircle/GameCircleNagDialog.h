#pragma once
#include "main/ui/dialogs/ChromeUIDialog.h"

namespace client::ui::dialogs::gamecircle {

// Says that something needs an account with that store's game service.
class GameCircleNagDialog : public ChromeUIDialog {
public:
    explicit GameCircleNagDialog(std::string message = {}) : _message(std::move(message)) {}

    void initialise() override;

private:
    const std::string _message;
};

}  // namespace client::ui::dialogs::gamecircle
