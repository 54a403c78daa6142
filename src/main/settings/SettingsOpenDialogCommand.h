#pragma once
#include "main/settings/SettingsDialogEvent.h"
#include "main/settings/SettingsDialogs.h"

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
