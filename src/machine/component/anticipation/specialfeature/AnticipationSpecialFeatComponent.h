#pragma once
#include "machine/component/anticipation/RunComponent.h"

namespace machine::component::anticipation::specialfeature {

// Suspense for scatters and special symbols on consecutive reels. Each reel of the run lands with a sound of its own.
class AnticipationSpecialFeatComponent : public RunComponent {
public:
    AnticipationSpecialFeatComponent(const XmlMachineSettings& xml, const MachineSettings& settings,
                                     MachineInjector& machineInjector);

    void loadResources(MachineResources& resources) override;
    void initialise() override;  // a view without its pictures is an error
    void quickStop() override;
    void destroy() override { stopWindUps(); }

private:
    Ending findRun() override;
    void reelLanded(MachineReel& reel) override;
    bool playStopSfx(MachineReel& reel, SoundItem* baseReelStopSound) override;
    double getReelStopDelay(MachineReel& reel) override;
    void stopWindUps();

    std::array<std::shared_ptr<SoundItem>, 5> _bonusSounds;  // by reel; any sound may be missing
    std::vector<std::shared_ptr<SoundItem>> _windUps;
    int _soundingReels = 0;  // from the left
};

}  // namespace machine::component::anticipation::specialfeature
