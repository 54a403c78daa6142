#pragma once
#include "main/settings/SettingsModel.h"

namespace client::settings {

// The next session starts with a fresh model of the settings.
class SettingsSoftRestartCommand : public Command {
public:
    explicit SettingsSoftRestartCommand(SettingsModel& model) : _model(model) {}

    void execute() override { _model.reset(); }

private:
    SettingsModel& _model;
};

}  // namespace client::settings
