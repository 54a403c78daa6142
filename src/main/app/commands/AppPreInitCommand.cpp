#include "main/app/commands/AppPreInitCommand.h"

#include "main/Core.h"
#include "platform/window/NativeStage.h"

namespace client::app::commands {

void AppPreInitCommand::execute() {
    _stage.setFrameRate(60);
    Core::settings = &_settings;
    Core::hasLatestVersion = true;  // until a server says otherwise
}

}  // namespace client::app::commands
