#include "main/settings/SettingsDeleteAccountPromptDialog.h"

#include "main/Core.h"
#include "main/settings/SettingsDeleteAccountEvent.h"
#include "main/ui/dialogs/DoubleClick.h"

namespace client::settings {

void SettingsDeleteAccountPromptDialog::initialise() {
    enableDefaultClose();
    const auto question =
        text(local("Are you sure you wish to delete your account,\nall of your data, and all of your progress?"), 19);
    const auto answers = row(20, {mainButton(local("Keep My Account"), closing()),
                                  button(local("Delete My Account"), [this] { confirmH(); })});
    initTitleDialog(column(20, {question, answers}), "Permanently Delete Account?", {.hasCloseButton = true});
    ui::dialogs::ignoreSecondClick();
}

// Closed first: a second touch finds no button.
void SettingsDeleteAccountPromptDialog::confirmH() {
    close();
    Core::eventBus->dispatchEvent(SettingsDeleteAccountEvent(SettingsDeleteAccountEvent::DELETE));
}

}  // namespace client::settings
