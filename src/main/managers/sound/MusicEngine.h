#pragma once
#include "zel/sound/SoundEngine.h"

namespace client::managers::sound {

// Plays the music; the player switches it apart from the effects.
class MusicEngine : public zel::sound::SoundEngine {
public:
    explicit MusicEngine(zel::tick::TickProvider& tickProvider) : SoundEngine(tickProvider) {}
};

}  // namespace client::managers::sound
