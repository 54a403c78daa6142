#pragma once
#include "main/ui/dialogs/error/NativePanel.h"

namespace client::ui::dialogs::error {

// For a GPU that has failed. Its button ends the program, and spares the player the notice at the next start.
class RenderErrorDialog : public NativePanel {
public:
    RenderErrorDialog(std::string title, std::string body);

private:
    void clickH() override;
};

}  // namespace client::ui::dialogs::error
