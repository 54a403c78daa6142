#include "main/settings/SettingsDeleteAccountPromptDialog.h"

#include "main/Core.h"
#include "main/settings/SettingsDeleteAccountEvent.h"

namespace client::settings {

void SettingsDeleteAccountPromptDialog::initialise() {
    enableDefaultClose();
    const auto question =
        text(local("Are you sure you wish to delete your account,\nall of your data, and all of your progress?"), 19);
    // "Keep My Account" lies where "Delete Account" does in the settings: who hammers on that has lost nothing.
    const auto answers = row(20, {button(local("Delete My Account"), [this] { confirmH(); }),
                                  mainButton(local("Keep My Account"), closing())});
    initTitleDialog(column(20, {question, answers}), "Permanently Delete Account?", {.hasCloseButton = true});
}

// Closed first: a second touch finds no button.
void SettingsDeleteAccountPromptDialog::confirmH() {
    close();
    Core::eventBus->dispatchEvent(SettingsDeleteAccountEvent(SettingsDeleteAccountEvent::DELETE));
}

}  // namespace client::settings
