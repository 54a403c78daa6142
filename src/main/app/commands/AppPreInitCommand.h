#pragma once
#include "Vocabulary.h"

namespace platform::window {
class NativeStage;
}

namespace client::app::settings {
struct AppSettings;
}

namespace client::app::commands {

// The first command of all.
class AppPreInitCommand : public Command {
public:
    AppPreInitCommand(platform::window::NativeStage& stage, settings::AppSettings& settings)
        : _stage(stage), _settings(settings) {}

    void execute() override;

private:
    platform::window::NativeStage& _stage;
    settings::AppSettings& _settings;
};

}  // namespace client::app::commands
