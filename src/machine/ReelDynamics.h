#pragma once
#include "machine/Forward.h"

namespace machine {

// How reels move. Times are seconds; amounts are symbols along the strip, which runs downwards.
struct ReelDynamics {
    // A missing element gives zeros. What is no number counts as missing.
    static ReelDynamics FromXml(const XmlSection& xml);
    // The same, for a set by which reels will turn: without a speed above 0 it is an error.
    static ReelDynamics turningFromXml(const XmlSection& xml);

    // Both leave out the minimum spin time and its multiplier, which are the stop schedule's and not a reel's.
    ReelDynamics clone() const;
    void copy(const ReelDynamics& source);

    double reelSpeed = 1;
    double reelChargeAmount = 1;  // negative: it winds back first
    double reelChargeTime = 1;
    double reelAccelAmount = 1;
    double reelAccelTime = 1;
    std::string reelDecelType;  // "linear", else curved
    double reelMinDecelAmount = 1;
    double reelMinDecelTime = 1;
    std::string reelRewindType;   // "elastic", else linear
    double reelRewindAmount = 1;  // negative: it overshoots, and comes back
    double reelRewindTime = 1;
    double reelStaggerStartOffset = 1;      // by which all but the first reel start later
    double reelStaggerStartMultiplier = 0;  // and each after its neighbour
    double reelForceTotalSpinTime = 0;      // a given name, which nobody reads
    double reelStopInterval = 0.3;
    double minSpinTime = -1;  // -1: that of the machine's settings
    double freeSpinsAndAutoModeMinSpinTimeMultiplier = 0.5;
};

}  // namespace machine
