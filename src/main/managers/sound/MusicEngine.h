#pragma once
#include "Vocabulary.h"
#include "zel/sound/SoundEngine.h"

namespace client::managers::sound {

// Plays the music; the player switches it apart from the effects.
class MusicEngine : public SoundEngine {
public:
    explicit MusicEngine(TickProvider& tickProvider) : SoundEngine(tickProvider) {}
};

}  // namespace client::managers::sound
