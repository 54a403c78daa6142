#pragma once
#include "machine/Forward.h"

namespace machine::models {

// The free spins of the open machine.
struct FreeSpinsModel {
    bool isRoundOver() const { return turnFreeSpinCount != 0 && freeSpinCount == 0; }

    int freeSpinCount = 0;                              // left to play
    int turnFreeSpinCount = 0;                          // played since the last paid spin
    std::shared_ptr<ReelDynamics> replaceReelDynamics;  // of free and auto spins; none: the standard ones
};

}  // namespace machine::models
