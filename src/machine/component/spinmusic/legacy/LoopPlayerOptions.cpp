/*
 * Reads the switches and numbers of the loop player from its XML section, with the present value
 * as fallback for each flag, and writes those that other components use into the shared settings.
 */
#include "machine/component/spinmusic/legacy/LoopPlayerOptions.h"

#include "machine/settings/XmlSection.h"

namespace machine::component::spinmusic::legacy {

void LoopPlayerOptions::read(const XmlSection& xml, LegacySpinMusicComponentSettings& shared) {
    const auto flag = [&xml](const char* name, bool& value) { value = xml[name].flag(value); };
    const auto number = [&xml](const char* name, double& value) { xml[name].readFinite(value); };

    number("musicDuckDuration", shared.musicDuckDuration);
    flag("stopTweenFix", shared.stopTweenFix);
    number("spinLoopFreeSpinsVolume", shared.spinLoopFreeSpinsVolume);
    flag("freespinsIntroSound", shared.freespinsIntroSound);
    // The shared value is only the starting point; the flag read further down changes the player's
    // own copy and leaves the shared one as it was.
    stopFreeSpinMusicOnReelStop = shared.stopFreeSpinMusicOnReelStop;

    flag("DuckMusic", duckMusic);
    number("anticipationBuildupDuckTime", anticipationBuildupDuckTime);
    flag("randomSpinSound", randomSpinSound);
    flag("stopFreeSpinMusicOnReelStop", stopFreeSpinMusicOnReelStop);
    flag("stopSpinMusicOnReelStop", stopSpinMusicOnReelStop);
    flag("FadeIntroSound", fadeIntroSound);
    number("fadeOutIntroDelay", fadeOutIntroDelay);
    number("SpinStartSfxVolume", spinStartSfxVolume);
    flag("fixMidStartLooping", fixMidStartLooping);
    number("FadeOutSpinLoopDuration", fadeOutSpinLoopDuration);
    number("FadeInSpinLoopDuration", fadeInSpinLoopDuration);
    flag("StartStopSpinMusicOnWin", startStopSpinMusicOnWin);
    flag("FadeSpinMusicOnNoWin", fadeSpinMusicOnNoWin);
    flag("stopSpinLoopOnWinNONDuckedFS", stopSpinLoopOnWinNONDuckedFS);
    flag("stopSpinLoopOnWinNONDucked", stopSpinLoopOnWinNONDucked);

    const std::vector<XmlSection> sliceIds = xml.children("weightedSpinSoundSliceIds");
    const int slices = xml["numSpinSoundSlices"].integer();
    if (sliceIds.empty() || slices <= 0) return;
    weightedSpinSoundSliceIds = sliceIds.front().numbers();
    // Written as a negated range so that NaN is dropped as well. With 4 slices, the ids 0, 1, 1, 4
    // become 0, 1, 1: the repeat stays and gives slice 1 more weight. If none remain, the loop
    // counts as unsliced.
    std::erase_if(weightedSpinSoundSliceIds, [slices](double id) { return !(id >= 0 && id < slices); });
    numSpinSoundSlices = slices;
}

}  // namespace machine::component::spinmusic::legacy
