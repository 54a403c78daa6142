#pragma once
#include "machine/component/anticipation/RunComponent.h"

namespace machine::component::anticipation::standardstack {

// Suspense for two first reels that are full of one symbol, wilds allowed: stars circle each reel that may add to it.
class AnticipationStdStackComponent : public RunComponent {
public:
    AnticipationStdStackComponent(const MachineLineList& lines, MachineInjector& machineInjector);

    void allReelsCompleted() override { stopBuildUp(); }
    void destroy() override { stopBuildUp(); }

private:
    Ending findRun() override;
    bool isOnLine(int reelId, int symbolId) const;
    void reelLanded(MachineReel& reel) override;
    double getReelStopDelay(MachineReel& reel) override;
    void stopBuildUp();

    const MachineLineList& _lines;
    std::shared_ptr<SoundItem> _buildUp;
};

}  // namespace machine::component::anticipation::standardstack
