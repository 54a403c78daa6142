#include "main/app/commands/AppLoadMachineCommand.h"

#include "main/app/AppMain.h"
#include "main/common/machines/MachinesModel.h"
#include "main/ui/dialogs/CHDialogEngine.h"

namespace client::app::commands {

void AppLoadMachineCommand::execute() {
    const auto themeData = _machines.getThemeDataById(_event.machineID);
    if (!themeData) return;
    _app.loadNewMachine(themeData);
    _dialogs.closeActive();
    Log::debug(this, "Loading machine " + std::to_string(_event.machineID));
}

}  // namespace client::app::commands
