#pragma once
#include "main/app/settings/LocalSettings.h"

namespace client::audio {

using app::settings::LocalSettings;

// Silences music, effects and voice at once.
class DisableAudioCommand : public Command {
public:
    void execute() override { LocalSettings::silence(LocalSettings::Silence::ADVERT); }
};

}  // namespace client::audio
