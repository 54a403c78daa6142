#pragma once
#include "main/app/settings/LocalSettings.h"

namespace client::audio {

// Silences music, effects and voice at once.
class DisableAudioCommand : public Command {
public:
    void execute() override { app::settings::LocalSettings::silence(); }
};

}  // namespace client::audio
