/*
 * Turns the spin's list of symbols into reel delays, and plays the pop, the signal and the
 * build-up sound when one of them lands. The list must be complete before a delay is asked for,
 * since delays are summed from it on every call and never stored. A delay can also be spent as a
 * longer braking phase, in modifyDynamics. Apart from this, _isHolding keeps the spin from going
 * on; it is cleared by the timer in tick or by releaseUnlessTimed.
 */
#include "machine/component/anticipation/CountingComponent.h"

#include "machine/MachineInjector.h"
#include "machine/MachineReel.h"
#include "machine/MachineSymbolList.h"
#include "machine/component/display/DisplayComponent.h"
#include "machine/component/reels/ReelsComponent.h"
#include "machine/component/spinresult/SpinResultComponent.h"
#include "machine/settings/MachineSettings.h"
#include "machine/settings/XmlMachineSettings.h"
#include "main/Core.h"
#include "main/managers/sound/SFXEngine.h"
#include "vq/sfx/Sounds.h"

namespace machine::component::anticipation {

CountingComponent::CountingComponent(const XmlMachineSettings& xml, const MachineInjector& machineInjector)
    : TracingComponent(machineInjector), _machineSettings(*machineInjector.find<MachineSettings>()) {
    if (const XmlSection slow = xml.anticipationManager()["ReelDynamics"]) _slowDynamics = ReelDynamics::FromXml(slow);
}

void CountingComponent::addPopView(const MachineInjector& machineInjector, const XmlSection& settings) {
    _popView = machineInjector.injector()->instantiateUnmapped<symbolview::AnticipationSymbolPopView>();
    _popView->settings.parseSettings(settings);
}

void CountingComponent::initialise() {
    if (_popView) _popView->initialise();
    TracingComponent::initialise();
}

void CountingComponent::clearResult() {
    if (_popView) _popView->clearResult();
}

void CountingComponent::tick(double dt) {
    if (_popView) _popView->tick(dt);
    TracingComponent::tick(dt);
    if (!_holdTimer) return;
    _holdTimer->tick(dt);
    if (!_holdTimer->isComplete()) return;
    _holdTimer.reset();
    _isHolding = false;
}

// After a quick stop, symbols play only on a reel that neither bumps now nor has a bump to come.
bool CountingComponent::playsSymbolsOn(const MachineReel& reel) const {
    return !isQuickStopped() || !(reel.isBumping() || reel.hasBump());
}

void CountingComponent::land(const AnticipationSymbol& symbol) {
    if (_popView) _popView->setAnticipationSymbol(symbol);
    signalAntcipationReelComplete.dispatch(symbol.reelId, symbol.symbolId, false, this);
    // One build-up serves the whole spin: a second symbol that asks for it while it plays does not
    // restart it.
    if (!symbol.playBuildupSound || isBuildingUp()) return;
    if (!_buildUp) {
        const double volume = _machineSettings.legacySpinMusicComponentSettings.anticipationBuildupVolume;
        _buildUp = Core::sfxEngine->createItemFromClass(vq::sfx::BonusAnticipationProlongedS, volume);
    }
    _buildUp->play();
}

void CountingComponent::stopBuildUp() {
    if (isBuildingUp()) _buildUp->stop();
}

// A second call replaces the time that is left rather than adding to it.
void CountingComponent::holdFor(double seconds) {
    _isHolding = true;
    _holdTimer.emplace(seconds);
}

// With a timer running this does nothing, and the hold ends in tick when the time is up.
void CountingComponent::releaseUnlessTimed() {
    if (!_holdTimer) _isHolding = false;
}

// Two symbols on one reel count once. With the default pace a symbol gives 1.5 seconds, one that
// starts the build-up 1.5 + 1.5 = 3, and a reel without symbols 1.5 if its right neighbour has a
// tracer, else 0.
double CountingComponent::delayAfter(int reelId) const {
    bool hasSymbol = false;
    bool startsBuildUp = false;
    for (const AnticipationSymbol& symbol : _symbols) {
        if (symbol.reelId != reelId || symbol.symbolId < 0) continue;
        hasSymbol = true;
        startsBuildUp |= symbol.playBuildupSound;
    }
    if (hasSymbol) return _pace.bumpDelay + (startsBuildUp ? _pace.buildUpSoundBumpDelay : 0);
    return delayingTrack().find(reelId + 1) ? _pace.buildUpSoundStackBumpDelay : 0;
}

// The first reel never delays another.
double CountingComponent::getReelStopDelay(MachineReel& reel) {
    // Delays add up from left to right: with a symbol on reel 1 and the start of the build-up on
    // reel 2, reel 3 waits 1.5 + 3 = 4.5 seconds.
    double delay = 0;
    for (int earlier = 1; earlier < reel.getId(); ++earlier) delay += delayAfter(earlier);
    return delay;
}

void CountingComponent::modifyDynamics(MachineReel& reel, ReelDynamics& dynamics) {
    const double delay = _pace.longReelSlowDown && !isQuickStopped() ? getReelStopDelay(reel) : 0;
    if (delay <= 0) return;
    // Configured dynamics replace the reel's own entirely; the length of the delay then no longer
    // matters.
    if (_slowDynamics) return dynamics.copy(*_slowDynamics);

    // Longer, at the same mean speed. A reel that would stop dead has none: it brakes evenly.
    const double time = dynamics.reelMinDecelTime;
    // An amount of 2 in 0.5 seconds, delayed by 1.5, grows by 1.5 * 4 = 6 to 8 in 2 seconds, still
    // 4 a second. With no time and a speed of 10 it grows by 1.5 * 5 = 7.5. The old amount and
    // time are needed here, so the time is raised afterwards.
    dynamics.reelMinDecelAmount += delay * (time > 0 ? dynamics.reelMinDecelAmount / time : dynamics.reelSpeed / 2);
    dynamics.reelMinDecelTime += delay;
}

}  // namespace machine::component::anticipation
