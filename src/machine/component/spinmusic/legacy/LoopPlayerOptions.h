#pragma once
#include "machine/Forward.h"
#include "machine/component/spinmusic/LegacySpinMusicComponentSettings.h"

namespace machine::component::spinmusic::legacy {

// The loop player's own part of its section. Times are seconds.
struct LoopPlayerOptions {
    // What the section says of `shared` is written there.
    void read(const XmlSection& xml, LegacySpinMusicComponentSettings& shared);

    bool duckMusic = true;  // loops run on and change their volume; else they start and stop around wins
    double anticipationBuildupDuckTime = 0.7;
    bool randomSpinSound = false;  // reel backgrounds by chance, not in turn
    bool stopFreeSpinMusicOnReelStop = true;
    bool stopSpinMusicOnReelStop = false;
    bool fadeIntroSound = true;
    double fadeOutIntroDelay = 20;
    double spinStartSfxVolume = 0.7;

    // The normal loop starts at one of its slices; a slice that is named twice is twice as likely.
    std::vector<double> weightedSpinSoundSliceIds;
    int numSpinSoundSlices = 0;
    bool fixMidStartLooping = true;

    // Without ducking
    double fadeOutSpinLoopDuration = 0;
    double fadeInSpinLoopDuration = 0;
    bool startStopSpinMusicOnWin = false;  // goes on where the win stopped it
    bool fadeSpinMusicOnNoWin = true;
    bool stopSpinLoopOnWinNONDuckedFS = true;
    bool stopSpinLoopOnWinNONDucked = true;
};

}  // namespace machine::component::spinmusic::legacy
