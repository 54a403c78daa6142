/*
 * Sets the frame rate, starts error handling and publishes the settings through Core.
 */
#include "main/app/commands/AppPreInitCommand.h"

#include "main/Core.h"
#include "main/ui/dialogs/CHDialogEngine.h"
#include "platform/window/NativeStage.h"

namespace client::app::commands {

void AppPreInitCommand::execute() {
    _stage.setFrameRate(60);
    _errors.init();
    // Only subscribes: the handler runs when the dialog engine reports itself initialised.
    _dialogEngine.initted.add(&_errors, &ErrorManager::dialogEngineInitialised);
    Core::settings = &_settings;
    Core::hasLatestVersion = true;  // until a server says otherwise
}

}  // namespace client::app::commands
