/*
 * Adds two sounds to the inherited spin music: one that repeats while the award dialog is open and
 * one that is played for the end dialog. Both pointers are empty until the resources are loaded,
 * so a play or stop before then does nothing.
 */
#include "machine/theme/ridurazoz/RidurAzozSpinMusicComponent.h"

#include "machine/MachineResources.h"
#include "machine/settings/XmlMachineSettings.h"
#include "main/Core.h"
#include "main/managers/sound/MusicEngine.h"

namespace machine::theme::ridurazoz {

RidurAzozSpinMusicComponent::RidurAzozSpinMusicComponent(MachineSettings& settings, PlayableMachineThemeData& themeData,
                                                         const XmlMachineSettings& xml, const WinSfxComponent& winSfx)
    : LegacySpinMusicComponent(settings, themeData, xml, winSfx) {
    // Set after the base constructor has run, so this component's own node is the one that
    // remains.
    _xmlSettings = xml.sound()["RidurAzozSpinMusicComponent"];
}

void RidurAzozSpinMusicComponent::loadResources(MachineResources& resources) {
    // As the loop count, 0 means no end, so the start music runs until it is stopped. The end
    // music is given no count.
    constexpr int ENDLESSLY = 0;
    LegacySpinMusicComponent::loadResources(resources);
    const double volume = _spinMusicComponentSettings.spinLoopFreeSpinsVolume;
    _bonusStartMusic = resources.loadSound(*Core::musicEngine, "machine/FreeSpinReelsBG_L1.somesfx", volume, ENDLESSLY);
    _bonusEndMusic = resources.loadSound(*Core::musicEngine, "machine/FreeSpinsEndDialog.somesfx", volume);
}

// Both sounds are stopped before the base class cleans up; the start music would not end by
// itself.
void RidurAzozSpinMusicComponent::destroy() {
    stopBonusStartMusic();
    if (_bonusEndMusic) _bonusEndMusic->stop();
    LegacySpinMusicComponent::destroy();
}

void RidurAzozSpinMusicComponent::playBonusStartMusic() {
    if (_bonusStartMusic) _bonusStartMusic->play();
}

void RidurAzozSpinMusicComponent::stopBonusStartMusic() {
    if (_bonusStartMusic) _bonusStartMusic->stop();
}

void RidurAzozSpinMusicComponent::playBonusEndMusic() {
    if (_bonusEndMusic) _bonusEndMusic->play();
}

}  // namespace machine::theme::ridurazoz
