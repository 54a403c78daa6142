#pragma once
#include "main/Dialog.h"
#include "main/settings/SettingsDialogEvent.h"

namespace client::settings {

// Opens the settings, as the lobby or a machine shows them.
class SettingsOpenDialogCommand : public Command {
public:
    explicit SettingsOpenDialogCommand(const SettingsDialogEvent& event) : _event(event) {}

    void execute() override { Dialog::openSettingsDialog(_event.isMachineView); }

private:
    const SettingsDialogEvent& _event;
};

}  // namespace client::settings
