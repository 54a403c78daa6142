#pragma once
#include "machine/ReelModifier.h"
#include "machine/component/anticipation/IAnticipationComponent.h"
#include "machine/component/anticipation/TracerTrack.h"

namespace machine::component::anticipation {

// A controller that hands tracers on from reel to reel as they land, and cuts them short at a quick stop.
class TracingComponent : public IAnticipationComponent, protected ReelModifier {
public:
    void initialise() override;
    void calculateAnticipationSymbols() final;
    void reelSpinComplete(MachineReel& reel) final;
    void quickStop() override;
    void tick(double dt) override;

protected:
    explicit TracingComponent(const MachineInjector& machineInjector);

    // From the constructor. A track without a view is left out; `isHeard`: its signals reach the handlers below.
    void addTrack(TracerTrack& track, bool isHeard = true);
    bool hasTracks() const { return !_tracks.empty(); }
    bool isQuickStopped() const { return _quickStopped; }
    int reelCount() const;
    const std::vector<int>& symbolsOn(int reelId) const;  // as it first lands, from the top

    virtual void calculate() = 0;  // the tracks are empty
    virtual void reelLanded(MachineReel& reel) = 0;
    // Also at the first landing after a quick stop; and, while it is awaited, when no tracer is left to report it.
    virtual void lastTracerCompleteH() = 0;
    virtual bool awaitsLastTracer() const { return false; }
    virtual void groupAnimationCompletedH() = 0;

    ReelsComponent& _reels;
    const SpinResultComponent& _spinResult;
    ISpinMusicComponent& _spinMusic;

private:
    struct Track {
        TracerTrack* tracers;
        bool isHeard;
    };

    void moveTracersOn(int reelId);
    bool hasTracers() const;

    std::vector<Track> _tracks;
    std::set<int> _landedReels;
    bool _quickStopped = false;
    bool _quickStopHandled = false;
};

}  // namespace machine::component::anticipation
