#pragma once
#include "machine/ReelDynamics.h"
#include "machine/component/anticipation/TracingComponent.h"
#include "machine/component/anticipation/symbolview/AnticipationSymbolPopView.h"

namespace machine::component::anticipation {

// A controller that counts the symbols of a feature as they land. Each pops and delays the reels after it; the one that
// leaves the feature within reach starts the build-up.
class CountingComponent : public TracingComponent {
public:
    void initialise() override;
    void clearResult() override;
    void tick(double dt) override;
    void destroy() override { stopBuildUp(); }

    // Seconds that a reel adds to the stops of all after it, and whether those take them in slowing down.
    struct Pace {
        double bumpDelay = 1.5;                   // it has a symbol
        double buildUpSoundBumpDelay = 1.5;       // more, if that starts the build-up
        double buildUpSoundStackBumpDelay = 1.5;  // it has none, but the next has a tracer
        bool longReelSlowDown = false;
    };

protected:
    CountingComponent(const XmlMachineSettings& xml, const MachineInjector& machineInjector);

    void addPopView(const MachineInjector& machineInjector, const XmlSection& settings);
    bool playsSymbolsOn(const MachineReel& reel) const;
    void land(const AnticipationSymbol& symbol);  // pops it, and tells of it
    void reportEnd(int symbolId) { signalAntcipationReelComplete.dispatch(-1, symbolId, true, this); }
    bool isBuildingUp() const { return _buildUp && _buildUp->isPlaying(); }
    void stopBuildUp();

    void holdFor(double seconds);  // from now
    void releaseUnlessTimed();

    virtual const TracerTrack& delayingTrack() const = 0;

    Pace _pace;
    std::vector<AnticipationSymbol> _symbols;  // of this spin
    std::shared_ptr<SoundItem> _buildUp;       // null: the built-in one is made when it is needed
    bool _isHolding = false;
    std::optional<TickDelay> _holdTimer;

private:
    double delayAfter(int reelId) const;
    double getReelStopDelay(MachineReel& reel) final;
    void modifyDynamics(MachineReel& reel, ReelDynamics& dynamics) final;
    bool postSpinDelayComplete() final { return _isHolding; }

    const MachineSettings& _machineSettings;
    std::optional<ReelDynamics> _slowDynamics;
    std::shared_ptr<symbolview::AnticipationSymbolPopView> _popView;  // may be null
};

}  // namespace machine::component::anticipation
