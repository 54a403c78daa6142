#pragma once
#include "Vocabulary.h"
#include "zel/sound/SoundEngine.h"

namespace client::managers::sound {

// Plays the sound effects.
class SFXEngine : public SoundEngine {
public:
    explicit SFXEngine(TickProvider& tickProvider) : SoundEngine(tickProvider) {}
};

}  // namespace client::managers::sound
