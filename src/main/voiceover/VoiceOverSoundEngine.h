#pragma once
#include "Vocabulary.h"
#include "zel/sound/SoundEngine.h"

namespace client::voiceover {

// Plays the spoken lines of asset packs, louder than all else.
class VoiceOverSoundEngine : public SoundEngine {
public:
    static constexpr double VOICE_OVER_VOLUME = 1.5;

    explicit VoiceOverSoundEngine(TickProvider& tickProvider) : SoundEngine(tickProvider) {
        _maxVolume = VOICE_OVER_VOLUME;
    }
};

}  // namespace client::voiceover

using client::voiceover::VoiceOverSoundEngine;
