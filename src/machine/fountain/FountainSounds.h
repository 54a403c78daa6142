#pragma once
#include "machine/fountain/SoundRound.h"
#include "platform/Loop.h"

namespace machine::fountain {

// What a fountain sounds like: its rush, the jingle of coins in the air, and the cheer for a large one.
class FountainSounds {
public:
    FountainSounds();

    void startEmitting();
    void stopEmitting() { _emitSound->stop(); }

    void setCheer(std::shared_ptr<SoundItem> cheer) { _coinFountainCheerSfx = std::move(cheer); }
    void cheerAfter(Milliseconds delay, double volume);  // a machine's own cheer keeps its volume
    void cancelCheer() { _pendingCheer.stop(); }

    void jingle(int itemsInTheAir);  // once a tick

private:
    const std::shared_ptr<SoundItem> _emitSound;
    std::shared_ptr<SoundItem> _coinFountainCheerSfx;
    platform::Timer _pendingCheer;
    SoundRound _coinSounds;
    int _ticksToClink = 0;
};

}  // namespace machine::fountain
