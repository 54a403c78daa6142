/*
 * Reads the line cycle's switches, stack ids and times from its XML section.
 */
#include "machine/component/linecycle/LineCycleComponentSettings.h"

#include "machine/settings/XmlSection.h"

namespace machine::component::linecycle {

void LineCycleComponentSettings::setXmlSettings(const XmlSection& xml) {
    animateLinesEarly = xml["AnimateLinesEarly"].flag();
    xml["AnimateLinesEarlyDelay"].readFinite(animateLinesEarlyDelay);
    skipFirstShowAllLineCycleAlways = xml["SkipFirstShowAllLineCycleAlways"].flag();
    skipFirstShowAllLineCycleOnSingleLineWins = xml["SkipFirstShowAllLineCycleOnSingleLineWins"].flag();
    skipRemainingShowAllLinesCycles = xml["SkipRemainingShowAllLinesCycles"].flag();
    for (const XmlSection& id : xml.children("ShowStackIDs")) showReelStackIds.push_back(id.text());

    double defaultCycleTime = DEFAULT_CYCLE_TIME;
    xml["DefaultCycleTime"].readFinite(defaultCycleTime);
    // This writes all four times, so it must come before the single ones, or it would wipe them
    // out. With a default of 2.4 and a CycleTimeStatic of 1, repeats last 1 second and the other
    // three times stay 2.4.
    setDefaultCycleTime(defaultCycleTime);
    xml["CycleTimeAllLines"].readFinite(cycleTimeAllLines);
    xml["CycleTimeAnimated"].readFinite(cycleTimeAnimated);
    xml["CycleTimeStatic"].readFinite(cycleTimeStatic);
    xml["CycleTimeStacks"].readFinite(cycleTimeStacks);
}

}  // namespace machine::component::linecycle
