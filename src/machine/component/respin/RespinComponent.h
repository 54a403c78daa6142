#pragma once
#include "machine/IMachineComponent.h"

namespace machine::component::respin {

// Spins the reels that a result names a second time, while the others are held.
class RespinComponent : public IMachineComponent {
public:
    RespinComponent(SpinResultComponent& spinResult, ReelsComponent& reels, ReelForegroundComponent& reelForeground,
                    const XmlMachineSettings& xml, const MachineSettings& settings);

    Signal<> signalReSpinAnnounceComplete;

    void loadResources(MachineResources& resources) override;
    void initialise() override;
    void destroy() override;

    bool supportsReSpin() const { return _reelDynamics != nullptr; }
    const ReelDynamics& getReelDynamics() const;  // the standard ones, where it has none of its own
    double getRespinTime() const { return _respinTime; }

    void announceRespin();    // the first stop: starts those reels again
    void playRespinResult();  // the second stop
    bool isRespinComplete() const { return _isRespinComplete; }
    void holdAllReels();

private:
    SpinResultComponent& _spinResult;
    ReelsComponent& _reels;
    ReelForegroundComponent& _reelForeground;
    const XmlMachineSettings& _xml;
    const MachineSettings& _settings;

    std::shared_ptr<ReelDynamics> _reelDynamics;
    double _respinTime = 0;  // seconds
    std::shared_ptr<SoundItem> _respinSound;
    std::shared_ptr<SoundItem> _triggerSound;
    bool _isRespinComplete = false;
};

}  // namespace machine::component::respin
