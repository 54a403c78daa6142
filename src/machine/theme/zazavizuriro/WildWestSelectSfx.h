#pragma once
#include "machine/Forward.h"

namespace machine::theme::zazavizuriro {

// The sounds of the choice of sacks. Each is null where the package has none.
struct WildWestSelectSfx {
    using Sound = std::shared_ptr<SoundItem>;

    void load(MachineResources& resources);
    void stopLoops() const;

    Sound wildWestDrum;
    Sound bagFallingSfx;
    Sound bagBonus;
    Sound bagCoins;
    Sound bagFreeSpin;

    Sound coinsStart;
    Sound coinsEnd;
    std::array<Sound, 7> coinSpinLoopSfxList;  // ever higher

    Sound freeSpinsAtomosphere;
    std::array<Sound, 5> clickSoundsLeft;
    std::array<Sound, 5> clickSoundsRight;
    Sound freeSpinStopLeft;
    Sound freeSpinStopRight;
    Sound freeSpinStart;

    // Given names, which nothing plays.
    Sound freeSpinClickLeft;
    Sound freeSpinClickRight;
    Sound freeSpinLoopLeft;
    Sound freeSpinLoopRight;
};

}  // namespace machine::theme::zazavizuriro
