#pragma once
#include "machine/component/anticipation/TracingComponent.h"

namespace machine::component::anticipation {

// A controller that follows a run of symbols from the first reel on. Each tracer delays its reel and all after it, and
// ducks the music; the spin may be held until the last has ended, and for a flash after that.
class RunComponent : public TracingComponent {
public:
    void clearResult() override { _track.view->clearResult(); }

protected:
    RunComponent(const MachineInjector& machineInjector, std::shared_ptr<reelview::IAnticipationReelView> view);

    enum class Ending { AT_ONCE, AFTER_TRACERS, WITH_FLASH, FLASHING };

    virtual Ending findRun() = 0;  // fills the track
    int tracersUpTo(int reelId) const;
    void reelLanded(MachineReel& reel) override;

    TracerTrack _track;

private:
    void calculate() final { _ending = findRun(); }
    void lastTracerCompleteH() final;
    bool awaitsLastTracer() const final { return _ending == Ending::AFTER_TRACERS || _ending == Ending::WITH_FLASH; }
    void groupAnimationCompletedH() final { _ending = Ending::AT_ONCE; }
    bool postSpinDelayComplete() final { return _ending != Ending::AT_ONCE; }

    Ending _ending = Ending::AT_ONCE;
};

}  // namespace machine::component::anticipation
