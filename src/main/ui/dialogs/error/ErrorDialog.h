#pragma once
#include "main/ui/dialogs/ChromeUIDialog.h"
#include "main/ui/dialogs/error/ErrorDialogProperties.h"
#include "zel/ui/dialog/IUrgentDialog.h"

namespace client::ui::dialogs::error {

// A failure that the player has to take note of. It restarts nothing itself: its opener may, once it has closed.
class ErrorDialog : public ChromeUIDialog, public zel::ui::dialog::IUrgentDialog {
public:
    explicit ErrorDialog(ErrorDialogProperties properties);

    const ErrorDialogProperties& properties() const { return _properties; }
    void initialise() override;

private:
    std::shared_ptr<UIText> createUpdateHint() const;
    std::shared_ptr<UIHBox> createButtons();

    const ErrorDialogProperties _properties;
};

}  // namespace client::ui::dialogs::error
