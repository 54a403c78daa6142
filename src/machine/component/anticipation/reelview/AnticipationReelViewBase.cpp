/*
 * Takes a view's tracers through their life: created on demand, ticked, told to finish, and
 * removed once complete. The map and _tracerLayer hold the same tracers, so both must change
 * together. removeCompleted signals the end of the tracer marked as last, and tick signals the end
 * of the flash; a controller that listens can move the end of the spin on from there.
 */
#include "machine/component/anticipation/reelview/AnticipationReelViewBase.h"

#include "machine/component/display/DisplayComponent.h"

namespace machine::component::anticipation::reelview {

void AnticipationReelViewBase::initialise() {
    prepare();
    const auto container = create<Container2d>();
    container->addChild(_tracerLayer);
    _flash.initialise(*container);
    _context.display.setReelsAnticipationDisplay(container);
}

void AnticipationReelViewBase::setTracerAnticipationDisplay(const AnticipationReel& reel) {
    if (!canRunView()) return;
    std::shared_ptr<Tracer>& tracer = _tracers[reel.reelId];
    // The map entry is about to be overwritten; the layer would otherwise keep the old tracer with
    // nothing here left to tick or remove it.
    if (tracer) tracer->removeSelf();  // still fading from the spin before
    tracer = createTracer(reel);
    _tracerLayer->addChild(tracer);
    Log::debug(this, "createTracer " + std::to_string(reel.reelId) + " boxX :" + base::number::toText(tracer->x()) +
                         " boxY :" + base::number::toText(tracer->y()));
}

void AnticipationReelViewBase::finishTracer(int reelId) {
    const auto found = _tracers.find(reelId);
    if (found == _tracers.end()) return;
    found->second->finishTracer();
    removeCompleted();
}

void AnticipationReelViewBase::destroyTracers() {
    if (hasTracers()) Log::debug(this, "destroy");
    // No signal goes out here, even if the last tracer is among these, so the caller has to carry
    // on its end sequence itself.
    _tracers.clear();
    _tracerLayer->removeChildren();
}

void AnticipationReelViewBase::removeCompleted() {
    bool hasLastEnded = false;
    std::erase_if(_tracers, [&](const auto& entry) {
        Tracer& tracer = *entry.second;
        if (!tracer.isComplete()) return false;
        Log::debug(this, _removalLine);
        hasLastEnded |= tracer.reel().isLastReelInSequence;
        tracer.removeSelf();
        return true;
    });
    // Sent once, after the erasing, so a handler that calls back into this view does not meet the
    // map in the middle of a change.
    if (hasLastEnded) signalLastReelAnimationComplete.dispatch();
}

void AnticipationReelViewBase::reelGroupAnimationOnComponentFinish() {
    Log::debug(this, "showAllActiveReelSymbols");
    _flash.start();
}

// The tracers wait while the flash runs.
void AnticipationReelViewBase::tick(double dt) {
    if (_flash.isRunning()) {
        _flash.tick(dt);
        if (!_flash.isRunning()) signalReelGroupAnimationCompleted.dispatch();
        return;
    }
    for (const auto& [reelId, tracer] : _tracers) tracer->tick(dt);
    removeCompleted();
}

void AnticipationReelViewBase::clearResult() {
    destroyTracers();
    _flash.clear();
}

}  // namespace machine::component::anticipation::reelview
