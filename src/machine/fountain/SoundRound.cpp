/*
 * Creates one sound item per variant up front and plays them in a circle.
 */
#include "machine/fountain/SoundRound.h"

#include "main/Core.h"
#include "main/managers/sound/SFXEngine.h"

namespace machine::fountain {

SoundRound::SoundRound(std::initializer_list<platform::sound::SoundAsset> variants) {
    for (const auto& variant : variants) _sounds.push_back(Core::sfxEngine->createItemFromClass(variant));
}

// Needs at least one variant. With three, the turns go 0, 1, 2, 0; a skipped call doesn't move the
// turn on.
void SoundRound::playNext(double volume, double pan) {
    SoundItem& sound = *_sounds[_next];
    if (sound.isPlaying()) return;
    sound.setVolume(volume);
    sound.setPan(pan);
    sound.play();
    _next = (_next + 1) % _sounds.size();
}

}  // namespace machine::fountain
