/*
 * Plays the sounds of a fountain through the shared sound engine. The rush is one item that is
 * started and stopped, the cheer waits on a timer, and the jingle runs on a random countdown in
 * ticks.
 */
#include "machine/fountain/FountainSounds.h"

#include "base/Random.h"
#include "main/Core.h"
#include "main/managers/sound/SFXEngine.h"
#include "vq/sfx/Sounds.h"

namespace machine::fountain {

FountainSounds::FountainSounds()
    : _emitSound(Core::sfxEngine->createItemFromClass(vq::sfx::CoinEmitS)),
      _coinSounds{vq::sfx::CoinClink1S, vq::sfx::CoinClink2S, vq::sfx::CoinClink3S,
                  vq::sfx::CoinClink4S, vq::sfx::CoinClink5S, vq::sfx::CoinClink6S} {}

void FountainSounds::startEmitting() {
    if (_emitSound->isPlaying()) return;
    _emitSound->setPlayCount(0);
    _emitSound->play();
}

void FountainSounds::cheerAfter(Milliseconds delay, double volume) {
    _pendingCheer.once(delay, [this, volume] {
        // Looked at only when the timer fires, so a cheer that is set during the delay is still
        // used.
        if (_coinFountainCheerSfx) {
            _coinFountainCheerSfx->play();
        } else {
            Core::sfxEngine->playQuickSfx(vq::sfx::CoinFountainCheerS, volume);
        }
    });
}

void FountainSounds::jingle(int itemsInTheAir) {
    constexpr double CHANCE_PER_ITEM = 0.6 / 50;
    // With 25 items a new countdown is drawn in 30% of the ticks. It replaces one that is still
    // running, and a draw below 1 silences it.
    if (base::random() < CHANCE_PER_ITEM * itemsInTheAir) _ticksToClink = static_cast<int>(base::random() * 5.5);
    if (_ticksToClink > 0 && --_ticksToClink == 0) _coinSounds.playNext(base::random());
}

}  // namespace machine::fountain
