#pragma once

namespace machine::component::spinmusic {

// Volumes and switches of the loop player, and of the sounds that other components play beside it.
struct LegacySpinMusicComponentSettings {
    double anticipationBuildupVolume = 1;
    double musicDuckDuration = 1;  // seconds
    bool stopTweenFix = false;
    bool stopFreeSpinMusicOnReelStop = true;
    bool freespinsIntroSound = false;
    double comboWildSoundVolume = 1;
    double spinLoopFreeSpinsVolume = 1;
};

}  // namespace machine::component::spinmusic
