/*
 * Switches between two sets of stems, _base for paid spins and _free for free spins. startSpin
 * stops one set and restarts the other when the kind of spin changes, and otherwise lets the music
 * run on. A win lowers the free-spin stems or silences the base ones, and the end of the count-up
 * brings the free-spin volume back through a tween that tick advances.
 */
#include "machine/theme/dorezudazadov/DorezudAzadovSpinMusicComponent.h"

#include "machine/MachineResources.h"
#include "machine/component/spinresult/SpinResultComponent.h"
#include "machine/settings/XmlMachineSettings.h"
#include "main/Core.h"
#include "main/managers/sound/MusicEngine.h"

namespace machine::theme::dorezudazadov {

namespace {

constexpr double DUCK_VOLUME = 0.3;

}  // namespace

DorezudAzadovSpinMusicComponent::DorezudAzadovSpinMusicComponent(MachineSettings& settings,
                                                                 PlayableMachineThemeData& themeData,
                                                                 const XmlMachineSettings& xml,
                                                                 const WinSfxComponent& winSfx,
                                                                 const SpinResultComponent& spinResult)
    : LegacySpinMusicComponent(settings, themeData, xml, winSfx), _spinResult(spinResult) {
    // Set in the body because the member is inherited and can't stand in the initialiser list.
    _xmlSettings = xml.sound()["DorezudAzadovSpinMusicComponent"];
}

void DorezudAzadovSpinMusicComponent::loadResources(MachineResources& resources) {
    LegacySpinMusicComponent::loadResources(resources);
    _base.load(resources, "machine/ReelsBG_L");
    _free.load(resources, "machine/FreeSpinReelsBG_L");
    _endSound = resources.loadSound(*Core::musicEngine, "machine/FreeSpinsEndDialog.somesfx");
}

void DorezudAzadovSpinMusicComponent::startSpin(bool isFreeSpin) {
    if (_spinResult.getTotalWin() > 0) Core::musicEngine->stop();  // the last win's tune too
    playSpinStartMusic(isFreeSpin);
    stopTimers();
    Stems& wanted = isFreeSpin ? _free : _base;
    Stems& other = isFreeSpin ? _base : _free;
    // On the first free spin after paid ones _base is still playing, so it stops and _free
    // restarts. On the next free spin neither condition holds, and _free goes on from where it is,
    // at full volume.
    if (other.isPlaying() || !wanted.isPlaying()) {
        other.stop();
        wanted.restart();
    } else if (isFreeSpin) {
        _free.setVolume(1);
    }
}

void DorezudAzadovSpinMusicComponent::allReelsCompleted(const Outcome& outcome) {
    if (!outcome.wonSomething) {
        _free.setVolume(1);
    } else if (_free.isPlaying()) {
        _free.setVolume(DUCK_VOLUME);
    } else {
        stopTimers();
        _base.silence();
    }
}

void DorezudAzadovSpinMusicComponent::countupCompleteH() {
    if (!_free.isPlaying()) return;
    // Starts from the current volume, 0.3 after a win, so the rise begins without a jump.
    _freespinVolumeTween = GameTween::fromTo(_free.getVolume(), 1, _spinMusicComponentSettings.musicDuckDuration);
}

void DorezudAzadovSpinMusicComponent::playEndSpinDialogSound() {
    _free.stop();
    if (_endSound) _endSound->play();
}

void DorezudAzadovSpinMusicComponent::tick(double dt) {
    // Must stay above the early return below: once _base has begun, a tween placed after it would
    // stand still and leave the music quiet.
    if (_freespinVolumeTween) {
        _freespinVolumeTween->tick(dt);
        _free.setVolume(_freespinVolumeTween->getValue());
        if (_freespinVolumeTween->isComplete()) _freespinVolumeTween.reset();
    }
    if (_base.hasBegun()) return;
    // The first stage greets the player, once.
    _base.skipStage();
    _base.playNextStage();
}

void DorezudAzadovSpinMusicComponent::destroy() {
    Core::musicEngine->stop();
    stopTimers();
    LegacySpinMusicComponent::destroy();
}

// Stops the timers of both sets, so callers needn't know which one is playing.
void DorezudAzadovSpinMusicComponent::stopTimers() {
    _base.stopTimer();
    _free.stopTimer();
}

}  // namespace machine::theme::dorezudazadov
