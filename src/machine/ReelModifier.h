#pragma once
#include "machine/Forward.h"

namespace machine {

// How a feature has its say in the stop of the reels. The answers given here change nothing.
class ReelModifier {
public:
    virtual ~ReelModifier() = default;

    // Whether the ordinary stop sound plays, which is null if the machine has none. The last modifier decides.
    virtual bool playStopSfx(MachineReel& /*reel*/, SoundItem* /*baseReelStopSound*/) { return true; }
    // True for as long as it holds back the end of the spin.
    virtual bool postSpinDelayComplete() { return false; }
    // Of the reel's own copy, whenever its stop is worked out.
    virtual void modifyDynamics(MachineReel& /*reel*/, ReelDynamics& /*dynamics*/) {}
    virtual double getReelStopDelay(MachineReel& /*reel*/) { return 0; }  // seconds
    virtual double getReelMinTimeMultiplier() { return 1; }
};

}  // namespace machine

using machine::ReelModifier;
