#pragma once
#include "machine/Forward.h"
#include "machine/component/anticipation/AnticipationReel.h"

namespace machine::component::anticipation {

// A symbol of the result on which something plays when its reel stops.
struct AnticipationSymbol {
    void playSound() const {
        if (!sound) return;
        sound->setPan(panOfReel(reelId));
        sound->play();
    }

    int symbolId = -1;  // -1: the entry stands for no symbol
    std::shared_ptr<SoundItem> sound;
    int reelId = 0;
    int row = 0;
    bool playBuildupSound = false;
    bool duckSpinMusic = false;
    bool stopSound = false;  // it ends the build-up and the duck
};

}  // namespace machine::component::anticipation
