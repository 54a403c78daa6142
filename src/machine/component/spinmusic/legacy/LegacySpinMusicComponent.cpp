/*
 * Plays the music under the spins with two loops, one for paid and one for free spins;
 * _spinLoopMusic points at the current one, on which the volume tween and the fade-out countdown
 * act. startSpin() picks and starts a loop, the duck calls lower it, allReelsCompleted() may stop
 * or fade it, and tick() carries out what was scheduled. The duckMusic option splits the start and
 * the end of a spin into two sets of rules. loadResources() must come first, as the rules use the
 * loops without a null check, then loadComplete(), which reads the options.
 */
#include "machine/component/spinmusic/legacy/LegacySpinMusicComponent.h"

#include "base/Random.h"
#include "machine/MachineResources.h"
#include "machine/component/spinmusic/Draw.h"
#include "machine/component/winsfx/WinSfxComponent.h"
#include "machine/fountain/MachineFountainOverlay.h"
#include "machine/settings/MachineSettings.h"
#include "machine/settings/XmlMachineSettings.h"
#include "main/Core.h"
#include "main/Gui.h"
#include "main/data/PlayableMachineThemeData.h"
#include "main/managers/sound/MusicEngine.h"
#include "main/managers/sound/SFXEngine.h"
#include "main/stats/LocalStats.h"
#include "vq/sfx/Sounds.h"
#include "zel/gpustage/GpuStage.h"

namespace machine::component::spinmusic::legacy {

namespace {

constexpr int ENDLESSLY = 0;
constexpr const char* SPIN_LOOP = "machine/SpinLoop.somesfx";

constexpr double ANTICIPATION_VOLUME = 0.3;
constexpr double FREE_SPIN_WIN_VOLUME = 0.2;
constexpr double WHIR_VOLUME_OVER_MUSIC = 2;
constexpr double WHIR_VOLUME_ALONE = 2.0 / 3;

constexpr double IDLE_SECONDS = 30;  // until the loop fades away
constexpr double IDLE_SECONDS_UNDUCKED = 5;
constexpr double IDLE_FADE_SECONDS = 5;
constexpr double NO_WIN_FADE_SECONDS = 0.3;

std::shared_ptr<SoundItem> orSilence(std::shared_ptr<SoundItem> loop) {
    return loop ? std::move(loop) : Core::musicEngine->createItem(nullptr);
}

void playIfAny(const std::shared_ptr<SoundItem>& sound) {
    if (sound) sound->play();
}

void stopIfAny(const std::shared_ptr<SoundItem>& sound) {
    if (sound) sound->stop();
}

void startAt(SoundItem& loop, double volume) {
    loop.setVolume(volume);
    loop.play();
}

// The last value is applied before the tween is dropped, so the loop keeps the end volume.
void tickVolume(std::optional<GameTween>& tween, SoundItem& loop, double dt) {
    if (!tween) return;
    tween->tick(dt);
    loop.setVolume(tween->getValue());
    if (tween->isComplete()) tween.reset();
}

}  // namespace

LegacySpinMusicComponent::LegacySpinMusicComponent(MachineSettings& settings, PlayableMachineThemeData& themeData,
                                                   const XmlMachineSettings& xml, const WinSfxComponent& winSfx)
    : _machineSettings(settings),
      _spinMusicComponentSettings(settings.legacySpinMusicComponentSettings),
      _xmlSettings(xml.sound()["LegacySpinMusicComponent"]),
      _themeData(themeData),
      _winSfx(winSfx) {}

void LegacySpinMusicComponent::setUp() {
    if (Gui::fountainOverlay) {
        Gui::fountainOverlay->signalCountupComplete.add(this, &LegacySpinMusicComponent::countupCompleteH);
    }
}

void LegacySpinMusicComponent::loadResources(MachineResources& resources) {
    SoundEngine& music = *Core::musicEngine;
    _machineIntroSound = resources.loadSound(music, "machine/MachineIntro.somesfx");
    _ambientMachineMusic = resources.loadSound(music, "machine/MachineAmbient.somesfx", 1, ENDLESSLY);
    _earlyStop = resources.loadSound(music, "machine/EarlyStop.somesfx");
    _spinStartSfx = resources.loadSound(*Core::sfxEngine, "machine/SpinStart.somesfx");
    _spinLoopNoMusic =
        Core::sfxEngine->createItemFromClass(vq::sfx::NoMusicReelLoopS, WHIR_VOLUME_OVER_MUSIC, ENDLESSLY);

    _spinLoopNormalMusic = orSilence(resources.loadSound(music, SPIN_LOOP, 1, ENDLESSLY));
    _reelsBgSfxList = resources.loadSeries(music, "machine/ReelsBG_", ENDLESSLY);
    _options.randomSpinSound = _xmlSettings["randomSpinSound"].flag();  // or the second choice could repeat the first
    // The choice may swap _spinLoopNormalMusic for a background from the list, so the current loop
    // and the normal volume are taken only after it.
    getNextSpinMusicTrack();
    _spinLoopMusic = _spinLoopNormalMusic;
    _spinLoopNormalVolume = _spinLoopNormalMusic->getVolume();

    const auto ownLoop = resources.loadSound(music, "machine/SpinLoopFreeSpins.somesfx",
                                             _spinMusicComponentSettings.spinLoopFreeSpinsVolume, ENDLESSLY);
    _spinLoopFreeSpinMusic = orSilence(ownLoop ? ownLoop : resources.loadSound(music, SPIN_LOOP, 1, ENDLESSLY));
    _spinLoopFreeSpinsVolume = _spinLoopFreeSpinMusic->getVolume();

    if (!_spinMusicComponentSettings.freespinsIntroSound) return;
    _spinFreeSpinIntrolMusic =
        resources.loadSound(music, "machine/FreeSpinIntro.somesfx", _spinLoopFreeSpinsVolume, ENDLESSLY);
    if (!_spinFreeSpinIntrolMusic) throw base::Error("Sound Missing: FreeSpinIntro");
}

void LegacySpinMusicComponent::loadComplete() {
    if (!_xmlSettings) throw base::Error("sound xml not defined for legacy component");
    _options.read(_xmlSettings, _spinMusicComponentSettings);
    playIfAny(_ambientMachineMusic);
}

// With a bonus pending, the intro is not played and firstRenderH() is not registered, so neither
// brings in music over the bonus.
void LegacySpinMusicComponent::initialise(bool pendingBonus) {
    if (_options.fadeIntroSound) _spinLoopFadeDelay = _options.fadeOutIntroDelay;
    if (pendingBonus) return;
    Core::gpuStage->signalNextPostRender.addOnce(this, &LegacySpinMusicComponent::firstRenderH);
    playIfAny(_machineIntroSound);
}

// The loop starts here only if there is no intro and it is not meant to stop with the reels.
// Otherwise the countdown from initialise() is cancelled, as the loop it would fade has not been
// started.
void LegacySpinMusicComponent::firstRenderH() {
    if (_machineIntroSound || _options.stopSpinMusicOnReelStop) {
        _spinLoopFadeDelay = 0;
    } else {
        _spinLoopMusic->play();
    }
}

void LegacySpinMusicComponent::getNextSpinMusicTrack() {
    stopIfAny(_machineIntroSound);
    if (isSliced()) {
        const std::vector<double>& slices = _options.weightedSpinSoundSliceIds;
        // A slice is cut down to whole milliseconds: 10000 ms in 3 slices gives 3333 ms each, so
        // id 2 starts at 6666 ms.
        const Milliseconds slice = _spinLoopNormalMusic->getSoundLength() / _options.numSpinSoundSlices;
        _spinLoopNormalMusic->setStartPosition(base::randomOf(slices) * Milliseconds(std::trunc(slice.count())));
    }
    if (_reelsBgSfxList.size() >= 2) _spinLoopNormalMusic = _reelsBgSfxList[nextBackground()];
}

// The catalogue's entry keeps the place from one visit to the next; reading it moves it on.
std::size_t LegacySpinMusicComponent::nextBackground() {
    const int count = static_cast<int>(_reelsBgSfxList.size());
    const int stored = _themeData.loopSndIdx();
    if (_options.randomSpinSound) {
        // With 3 backgrounds and 2 stored, a draw of 2 moves on to 3, which is past the end and
        // becomes 0.
        const int drawn = drawOtherIndex(count, stored);
        _themeData.setLoopSndIdx(drawn);
        return drawn;
    }
    if (stored < 0) return std::abs(Core::localStats->runCount->get().whole() % count);
    if (stored < count) return stored;
    // Past the end the round begins again at 0, and 1 is stored for the next visit: with 3
    // backgrounds the places run 0, 1, 2, 0, 1.
    _themeData.setLoopSndIdx(1);
    return 0;
}

void LegacySpinMusicComponent::startSpin(bool isFreeSpin) {
    _canEarlyStop = true;
    _spinLoopVolumeTween.reset();  // or a duck of the last spin would go on in this one
    // Must come before the start sound and the whir, which belong to this engine and would be
    // silenced too.
    Core::sfxEngine->stop();
    playSpinStartMusic(isFreeSpin);
    if (isFreeSpin) stopIfAny(_spinFreeSpinIntrolMusic);

    if (!_options.duckMusic) {
        startUnduckedSpin(isFreeSpin);
    } else if (isFreeSpin) {
        startDuckedFreeSpin();
    } else {
        startDuckedSpin();
    }
    startAt(*_spinLoopNoMusic, Core::musicEngine->isEnabled() ? WHIR_VOLUME_OVER_MUSIC : WHIR_VOLUME_ALONE);
    // Cleared only now, because startUnduckedSpin() still reads it to see whether the loop may run
    // on.
    _spinLoopFadeDelay = 0;
}

void LegacySpinMusicComponent::playSpinStartMusic(bool freeSpins) {
    if (!freeSpins && _spinStartSfx) startAt(*_spinStartSfx, _options.spinStartSfxVolume);
    stopIfAny(_ambientMachineMusic);
}

void LegacySpinMusicComponent::startDuckedFreeSpin() {
    _spinLoopMusic = _spinLoopFreeSpinMusic;
    // The tween takes its starting volume before the reset below: a loop ducked to 0.2 by a win
    // climbs from 0.2 to 1.
    tweenLoop(_spinLoopMusic->getVolume(), 1, _spinMusicComponentSettings.musicDuckDuration);
    _spinLoopNormalMusic->stop();
    _spinLoopMusic->setVolume(_spinLoopFreeSpinsVolume);
    if (!_spinLoopMusic->isPlaying()) _spinLoopMusic->play();
}

void LegacySpinMusicComponent::startDuckedSpin() {
    // A paid loop that still plays, perhaps muted, is taken up again at full volume. If the
    // free-spin loop was the one playing, it is stopped and a new paid track is picked below.
    if (const auto playing = playingLoop()) _spinLoopMusic = playing;
    _spinLoopMusic->setVolume(1);
    _spinLoopFreeSpinMusic->stop();
    if (_spinLoopNormalMusic->isPlaying() || !Core::musicEngine->isEnabled()) return;

    _spinLoopNormalMusic->stop();  // if it was paused, it must not come back beside its successor
    getNextSpinMusicTrack();
    _spinLoopMusic = _spinLoopNormalMusic;
    startAt(*_spinLoopMusic, _spinLoopNormalVolume);

    // Left alone, a loop that began at a slice would go back to that slice.
    const Milliseconds slice = _spinLoopMusic->getPosition();
    if (_options.fixMidStartLooping && slice > 0ms) _spinLoopMusic->setPosition(slice);
}

void LegacySpinMusicComponent::startUnduckedSpin(bool isFreeSpin) {
    // Volume 0 counts as silent too, since a fade-out on a win ends there. Under
    // startStopSpinMusicOnWin the track is kept, because the saved position belongs to it.
    const bool isSilent = _spinLoopNormalMusic->getVolume() == 0 || !_spinLoopNormalMusic->isPlaying();
    if (isSilent && !_options.startStopSpinMusicOnWin) getNextSpinMusicTrack();
    if (isSliced()) switchLoop(_spinLoopNormalMusic);
    const auto& wanted = isFreeSpin ? _spinLoopFreeSpinMusic : _spinLoopNormalMusic;
    if (_spinLoopMusic != wanted) switchLoop(wanted);

    // One that is on its way to a stop would stop at the end of the fade-in too.
    if (_options.fadeInSpinLoopDuration > 0 && _spinLoopMusic->isFadeStopping()) _spinLoopMusic->stop();
    if (_options.fadeInSpinLoopDuration > 0) {
        _spinLoopMusic->setVolume(1, _options.fadeInSpinLoopDuration);
        _spinLoopFreeSpinMusic->setVolume(1, _options.fadeInSpinLoopDuration);
    } else {
        _spinLoopNormalMusic->setVolume(_spinLoopNormalVolume);
        _spinLoopFreeSpinMusic->setVolume(_spinLoopFreeSpinsVolume);
    }

    // A loop still in its countdown plays on without a break; switchLoop() clears the countdown,
    // so a loop just switched to does not count as running on.
    const bool runsOn = _spinLoopFadeDelay > 0 && _spinLoopMusic->isPlaying();
    if (!runsOn) startCurrentLoop(isFreeSpin);
}

void LegacySpinMusicComponent::startCurrentLoop(bool isFreeSpin) {
    if (!_options.startStopSpinMusicOnWin) {
        if (stopsOnWin(isFreeSpin) || !_spinLoopMusic->isPlaying()) _spinLoopMusic->play();
    } else if (const auto position = std::exchange(_spinMusicPosition, {})) {
        _spinLoopMusic->play();  // so that its mixer knows of it
        _spinLoopMusic->setPosition(*position);
    }
}

void LegacySpinMusicComponent::duckAnticipation() {
    const auto playing = playingLoop();
    if (playing) _spinLoopMusic = playing;
    tweenLoop(playing ? playing->getVolume() : 1, ANTICIPATION_VOLUME, _options.anticipationBuildupDuckTime);
}

void LegacySpinMusicComponent::cancelAnticipationDuck(bool cancelNow) {
    if (cancelNow) return _spinLoopMusic->setVolume(1);
    if (const auto playing = playingLoop()) {
        tweenLoop(playing->getVolume(), 1, _spinMusicComponentSettings.musicDuckDuration);
    }
}

void LegacySpinMusicComponent::allReelsCompleted(const Outcome& outcome) {
    if (_options.duckMusic) {
        completeDucked(outcome);
    } else {
        completeUnducked(outcome);
    }
    _spinLoopNoMusic->stop();
}

void LegacySpinMusicComponent::completeDucked(const Outcome& outcome) {
    if (outcome.bonus || outcome.startFreeSpins) {
        _spinLoopFreeSpinMusic->stop();
        _spinLoopNormalMusic->stop();
        _spinLoopNormalMusic->setVolume(_spinLoopNormalVolume);
    } else if (outcome.endFreeSpins) {
        _spinLoopMusic->stop();
    }

    // A win with a mystery still hidden takes the same branch as no win. There the tween has to go
    // before the fade, or its ticks would keep setting the volume against it.
    if (outcome.wonSomething && !outcome.hasMystery) {
        _spinLoopNormalMusic->stop();
    } else if (_spinMusicComponentSettings.stopTweenFix) {
        _spinLoopVolumeTween.reset();
        _spinLoopNormalMusic->fadeStop(NO_WIN_FADE_SECONDS);
    }
}

// The first matching rule decides. A loop that stops with the reels does so whatever was won, and
// a sliced one also stops without a win. Otherwise no win may start the 5 second countdown, and a
// win may save the position and then fade or stop the loop.
void LegacySpinMusicComponent::completeUnducked(const Outcome& outcome) {
    if (stopsOnReelStop() || (!outcome.wonSomething && isSliced())) {
        _spinLoopMusic->stop();
    } else if (!outcome.wonSomething) {
        if (_options.fadeSpinMusicOnNoWin) _spinLoopFadeDelay = IDLE_SECONDS_UNDUCKED;
    } else if (stopsOnWin(outcome.freeSpinsModeEnabled)) {
        _spinMusicPosition = _spinLoopMusic->getPosition();
        if (_options.fadeOutSpinLoopDuration > 0) {
            _spinLoopMusic->setVolume(0, _options.fadeOutSpinLoopDuration);
        } else {
            _spinLoopMusic->stop();
        }
    }

    // Left out when a fade-out is configured, since setting the volume would cut into the fade
    // that may have begun above.
    if (_options.fadeOutSpinLoopDuration == 0) _spinLoopNormalMusic->setVolume(_spinLoopNormalVolume);
    _spinLoopFreeSpinMusic->setVolume(_spinLoopFreeSpinsVolume);
    if (outcome.endFreeSpins) _spinLoopFreeSpinMusic->stop();
}

void LegacySpinMusicComponent::duckSpinMusicWin(std::int64_t winAmount, int freeSpinCount, bool hasMystery) {
    if (!_options.duckMusic || hasMystery) return;
    if (freeSpinCount != 0) {
        _spinLoopMusic = _spinLoopFreeSpinMusic;
        const double volume = _spinLoopMusic->getVolume();
        // The free-spin loop is lowered only to 0.2, and left alone if it is already at 0 or the
        // win has small-win sounds of its own.
        if (volume != 0 && _winSfx.getNumberOfSmallWinFreeSpinSounds(winAmount) == 0) {
            _spinLoopVolumeTween =
                GameTween::fromTo(volume, FREE_SPIN_WIN_VOLUME, _spinMusicComponentSettings.musicDuckDuration);
        }
    } else if (const auto playing = playingLoop()) {
        _spinLoopMusic = playing;
        // Muted rather than stopped, so playingLoop() still finds it and startDuckedSpin() can
        // raise it again. The tween is dropped, or the next tick would bring the sound back.
        _spinLoopMusic->setVolume(0);
        _spinLoopVolumeTween.reset();
    }
    if (winAmount == 0) _spinLoopFadeDelay = IDLE_SECONDS;
}

void LegacySpinMusicComponent::machineTurnComplete(bool isFreeSpin) {
    if (_options.duckMusic && !isFreeSpin) _spinLoopFadeDelay = IDLE_SECONDS;
}

void LegacySpinMusicComponent::countupCompleteH() {
    if (!_options.duckMusic || !_spinLoopFreeSpinMusic || !_spinLoopFreeSpinMusic->isPlaying()) return;
    // This tween is separate from that of the current loop, so the free-spin loop can rise again
    // even if another loop is current.
    _freespinVolumeTween =
        GameTween::fromTo(_spinLoopFreeSpinMusic->getVolume(), 1, _spinMusicComponentSettings.musicDuckDuration);
}

// Works once per spin, as startSpin() sets _canEarlyStop again. Without an EarlyStop sound the
// loop is not cut short either.
void LegacySpinMusicComponent::earlyStop() {
    if (!_earlyStop || !_canEarlyStop || !stopsOnReelStop()) return;
    _canEarlyStop = false;
    _earlyStop->play();
    _spinLoopMusic->stop();
}

void LegacySpinMusicComponent::playFreeSpinIntroMusic() {
    playIfAny(_spinFreeSpinIntrolMusic);
}

void LegacySpinMusicComponent::stopFreeSpinMusic() {
    _spinLoopFreeSpinMusic->stop();
}

void LegacySpinMusicComponent::tick(double dt) {
    if (_spinLoopFadeDelay > 0) {
        // Stopping at 0 makes the fade start just once: with 0.01 seconds left and a dt of 0.016
        // the delay becomes 0, fadeStop() is called, and the next tick skips this block.
        _spinLoopFadeDelay = std::max(_spinLoopFadeDelay - dt, 0.0);
        if (_spinLoopFadeDelay == 0) _spinLoopMusic->fadeStop(IDLE_FADE_SECONDS);
    }
    tickVolume(_spinLoopVolumeTween, *_spinLoopMusic, dt);
    tickVolume(_freespinVolumeTween, *_spinLoopFreeSpinMusic, dt);
}

void LegacySpinMusicComponent::destroy() {
    for (const auto& sound : {_spinLoopMusic, _spinLoopNormalMusic, _spinLoopFreeSpinMusic, _spinLoopNoMusic,
                              _spinFreeSpinIntrolMusic, _machineIntroSound, _ambientMachineMusic}) {
        stopIfAny(sound);
    }
}

// The countdown was meant for the old loop, so it ends with it. The new loop is not started here;
// that is left to the caller.
void LegacySpinMusicComponent::switchLoop(const std::shared_ptr<SoundItem>& loop) {
    _spinLoopMusic->stop();
    _spinLoopMusic = loop;
    _spinLoopFadeDelay = 0;
}

std::shared_ptr<SoundItem> LegacySpinMusicComponent::playingLoop() const {
    if (_spinLoopFreeSpinMusic->isPlaying()) return _spinLoopFreeSpinMusic;
    return _spinLoopNormalMusic->isPlaying() ? _spinLoopNormalMusic : nullptr;
}

bool LegacySpinMusicComponent::stopsOnReelStop() const {
    return _spinLoopFreeSpinMusic->isPlaying() ? _options.stopFreeSpinMusicOnReelStop
                                               : _options.stopSpinMusicOnReelStop;
}

bool LegacySpinMusicComponent::stopsOnWin(bool inFreeSpins) const {
    return inFreeSpins ? _options.stopSpinLoopOnWinNONDuckedFS : _options.stopSpinLoopOnWinNONDucked;
}

// Equal volumes start no tween, and one that is already running stays in place.
void LegacySpinMusicComponent::tweenLoop(double from, double to, double seconds) {
    if (from != to) _spinLoopVolumeTween = GameTween::fromTo(from, to, seconds);
}

}  // namespace machine::component::spinmusic::legacy
