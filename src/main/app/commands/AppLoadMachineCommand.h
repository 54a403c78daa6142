#pragma once
#include "Vocabulary.h"
#include "main/app/events/AppLoadMachineEvent.h"

namespace client::app::commands {

// Opens a machine by its id, from a dialog that names it.
class AppLoadMachineCommand : public Command {
public:
    AppLoadMachineCommand(const events::AppLoadMachineEvent& event, AppMain& app, MachinesModel& machines,
                          CHDialogEngine& dialogs)
        : _event(event), _app(app), _machines(machines), _dialogs(dialogs) {}

    void execute() override;

private:
    const events::AppLoadMachineEvent& _event;
    AppMain& _app;
    MachinesModel& _machines;
    CHDialogEngine& _dialogs;
};

}  // namespace client::app::commands
