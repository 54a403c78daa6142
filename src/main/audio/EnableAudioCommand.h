#pragma once
#include "main/app/settings/LocalSettings.h"

namespace client::audio {

// What the player has switched off stays off.
class EnableAudioCommand : public Command {
public:
    void execute() override { app::settings::LocalSettings::applySound(); }
};

}  // namespace client::audio
