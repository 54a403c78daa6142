/*
 * Loads the machine that the event names and closes the active dialog; an id without theme data
 * changes nothing.
 */
#include "main/app/commands/AppLoadMachineCommand.h"

#include "main/app/AppMain.h"
#include "main/common/machines/MachinesModel.h"
#include "main/ui/dialogs/CHDialogEngine.h"

namespace client::app::commands {

void AppLoadMachineCommand::execute() {
    const auto themeData = _machines.getThemeDataById(_event.machineID);
    if (!themeData) return;
    // While a bonus is due the load is skipped, but the dialog still closes.
    if (!_app.isBonusDue()) {
        _app.loadNewMachine(themeData);
        Log::debug(this, "Loading machine " + std::to_string(_event.machineID));
    }
    _dialogs.closeActive();
}

}  // namespace client::app::commands
