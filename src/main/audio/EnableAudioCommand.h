#pragma once
#include "main/app/settings/LocalSettings.h"

namespace client::audio {

using app::settings::LocalSettings;

// What the player has switched off stays off.
class EnableAudioCommand : public Command {
public:
    void execute() override { LocalSettings::endSilence(LocalSettings::Silence::ADVERT); }
};

}  // namespace client::audio
