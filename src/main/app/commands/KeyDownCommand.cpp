/*
 * Handles a key press: logs a few named keys for players, toggles the debug view on Menu for
 * staff, and passes Back to the application for both.
 */
#include "main/app/commands/KeyDownCommand.h"

#include "main/Core.h"
#include "main/app/RtAppMain.h"
#include "zel/debug/view/DebugView.h"
#include "zel/rigwork/extensions/nativecommandmap/KeyboardEvent.h"

namespace client::app::commands {

void KeyDownCommand::execute() {
    const std::string& key = _event.key.key;
    if (!Core::isAdmin) {
        // Logs are uploaded: what is typed stays out of them.
        if (key == "Back" || key == "Menu" || key == "Home" || key == "Search") {
            Log::debug(this, "Button pressed: " + key);
        }
    } else if (key == "Menu" && Core::debugView) {
        // Consumed here, so that no later listener acts on the same press.
        _event.preventDefault();
        _event.stopImmediatePropagation();
        Core::debugView->toggle();
    }
    if (key == "Back" && Core::app) Core::app->processBackButton(_event);
}

}  // namespace client::app::commands
