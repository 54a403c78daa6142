/*
 * Moves tracers from reel to reel as the reels land, and makes sure a derived controller hears
 * when the last one is over. A spin begins with calculateAnticipationSymbols, which wipes the
 * state of the spin before and lets the derived class fill its tracks. Landings then pass through
 * reelSpinComplete, which moves the tracers on before it calls reelLanded. The set of landed reels
 * and the two quick-stop flags decide which landings count. Tracks must be added before
 * initialise, which connects their signals.
 */
#include "machine/component/anticipation/TracingComponent.h"

#include "machine/MachineInjector.h"
#include "machine/component/reels/ReelsComponent.h"
#include "machine/component/spinmusic/ISpinMusicComponent.h"
#include "machine/component/spinresult/SpinResultComponent.h"

namespace machine::component::anticipation {

TracingComponent::TracingComponent(const MachineInjector& machineInjector)
    : _reels(*machineInjector.find<ReelsComponent>()),
      _spinResult(*machineInjector.find<SpinResultComponent>()),
      _spinMusic(*machineInjector.find<ISpinMusicComponent>()) {}

void TracingComponent::addTrack(TracerTrack& track, bool isHeard) {
    // Only the address is kept, so the track must not move or die before this object does. Leaving
    // out null views here lets the loops below use the view unchecked.
    if (track.view) _tracks.push_back({&track, isHeard});
}

void TracingComponent::initialise() {
    _reels.addReelModifier(*this);
    for (const auto& [track, isHeard] : _tracks) {
        track->view->initialise();
        if (!isHeard) continue;
        track->view->signalLastReelAnimationComplete.add(this, &TracingComponent::lastTracerCompleteH);
        track->view->signalReelGroupAnimationCompleted.add(this, &TracingComponent::groupAnimationCompletedH);
    }
}

int TracingComponent::reelCount() const {
    return static_cast<int>(_reels.getReels().size());
}

const std::vector<int>& TracingComponent::symbolsOn(int reelId) const {
    return _spinResult.getReelSymbolIdListFirstSpin(reelId);
}

void TracingComponent::calculateAnticipationSymbols() {
    _quickStopped = _quickStopHandled = false;
    _landedReels.clear();
    for (const Track& track : _tracks) track.tracers->reels.clear();
    calculate();
}

// A reel reports again after a bump or a respin, with other symbols, and beside neighbours that stand.
void TracingComponent::reelSpinComplete(MachineReel& reel) {
    if (!_landedReels.insert(reel.getId()).second || _quickStopHandled) return;
    if (!_quickStopped) {
        moveTracersOn(reel.getId());
    } else if (hasTracks()) {
        // With this flag up, later landings are dropped above, so reelLanded runs for just one
        // more reel. Without tracks it stays down, and each reel's first landing still goes
        // through.
        _quickStopHandled = true;
        lastTracerCompleteH();
    }
    reelLanded(reel);
}

void TracingComponent::moveTracersOn(int reelId) {
    for (const auto& [track, isHeard] : _tracks) {
        const AnticipationReel* next = track->find(reelId + 1);
        // Landing reel 1 starts the tracer of reel 2, unless reel 2 already stands: its first
        // landing is spent, so no later one would finish that tracer.
        if (next && !_landedReels.contains(next->reelId)) track->view->setTracerAnticipationDisplay(*next);
        track->view->finishTracer(reelId);
    }
}

void TracingComponent::quickStop() {
    if (std::exchange(_quickStopped, true)) return;
    for (const Track& track : _tracks) track.tracers->view->destroyTracers();
}

bool TracingComponent::hasTracers() const {
    return std::ranges::any_of(_tracks, [](const Track& track) { return track.tracers->view->hasTracers(); });
}

void TracingComponent::tick(double dt) {
    for (const Track& track : _tracks) track.tracers->view->tick(dt);
    // STOP came after the last landing, or there never was a tracer: the spin must end all the same.
    if (awaitsLastTracer() && std::ssize(_landedReels) == reelCount() && !hasTracers()) lastTracerCompleteH();
}

}  // namespace machine::component::anticipation
