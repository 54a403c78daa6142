#pragma once
#include "machine/Forward.h"

namespace machine::component::linecycle {

// What the line cycle shows, and for how long. Times are seconds.
class LineCycleComponentSettings {
public:
    LineCycleComponentSettings() { setDefaultCycleTime(DEFAULT_CYCLE_TIME); }

    void setXmlSettings(const XmlSection& xml);
    void setDefaultCycleTime(double seconds) {
        cycleTimeAllLines = cycleTimeAnimated = cycleTimeStatic = cycleTimeStacks = seconds;
    }

    bool animateLinesEarly = false;  // while the win is still being announced
    double animateLinesEarlyDelay = 2;

    bool skipFirstShowAllLineCycleAlways = false;
    bool skipFirstShowAllLineCycleOnSingleLineWins = false;
    bool skipRemainingShowAllLinesCycles = false;

    std::vector<std::string> showReelStackIds;  // the symbols of a reel, from the top: "7_7_7"

    double cycleTimeAllLines;
    double cycleTimeAnimated;  // a line's first showing
    double cycleTimeStatic;    // and its later ones
    double cycleTimeStacks;

private:
    static constexpr double DEFAULT_CYCLE_TIME = 2;
};

}  // namespace machine::component::linecycle
