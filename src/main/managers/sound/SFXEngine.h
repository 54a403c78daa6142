#pragma once
#include "zel/sound/SoundEngine.h"

namespace client::managers::sound {

// Plays the sound effects.
class SFXEngine : public zel::sound::SoundEngine {
public:
    explicit SFXEngine(zel::tick::TickProvider& tickProvider) : SoundEngine(tickProvider) {}
};

}  // namespace client::managers::sound
