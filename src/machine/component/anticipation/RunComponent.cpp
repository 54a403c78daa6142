/*
 * Drives the end of a spin from the state that findRun returns: the last tracer either releases
 * the spin or starts the flash, whose completion releases it. Landing reels meanwhile switch the
 * music's duck on and off.
 */
#include "machine/component/anticipation/RunComponent.h"

#include "machine/MachineReel.h"
#include "machine/component/spinmusic/ISpinMusicComponent.h"

namespace machine::component::anticipation {

RunComponent::RunComponent(const MachineInjector& machineInjector,
                           std::shared_ptr<reelview::IAnticipationReelView> view)
    : TracingComponent(machineInjector), _track{std::move(view)} {
    addTrack(_track);
}

// With tracers on reels 2, 3 and 4, reel 3 gives 2.
int RunComponent::tracersUpTo(int reelId) const {
    const auto isReached = [&](const AnticipationReel& traced) { return traced.reelId <= reelId; };
    return static_cast<int>(std::ranges::count_if(_track.reels, isReached));
}

void RunComponent::reelLanded(MachineReel& reel) {
    // The duck begins one reel early, when the left neighbour of a traced reel stops.
    if (!isQuickStopped() && _track.find(reel.getId() + 1)) _spinMusic.duckAnticipation();
    const AnticipationReel* own = _track.find(reel.getId());
    // Only a sequence that ends without success lifts the duck here, even after a quick stop.
    if (own && own->isLastReelInSequence && !own->isActive) _spinMusic.cancelAnticipationDuck();
}

void RunComponent::lastTracerCompleteH() {
    if (_ending == Ending::AFTER_TRACERS) _ending = Ending::AT_ONCE;
    if (_ending != Ending::WITH_FLASH) return;
    // Set before the animation starts, so that one which finishes at once is not overwritten and
    // the spin held forever.
    _ending = Ending::FLASHING;
    _track.view->setActiveFlashReels({});
    _track.view->reelGroupAnimationOnComponentFinish();
}

}  // namespace machine::component::anticipation
