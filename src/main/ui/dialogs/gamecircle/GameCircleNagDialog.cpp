/*
 * Shows a notice with an Ok button that closes it. A message from the caller is shown as it
 * stands, without a translation; an empty one gives way to the general text.
 */
#include "main/ui/dialogs/gamecircle/GameCircleNagDialog.h"

namespace client::ui::dialogs::gamecircle {

void GameCircleNagDialog::initialise() {
    enableDefaultClose();
    const auto message =
        text(_message.empty() ? local("This feature requires an Amazon GameCircle account.") : _message);
    initialiseChrome(column(10, {heading(local("GameCircle")), message, space(0), mainButton(local("Ok"), closing())}),
                     {.emblem = "Trophy"});
}

}  // namespace client::ui::dialogs::gamecircle
