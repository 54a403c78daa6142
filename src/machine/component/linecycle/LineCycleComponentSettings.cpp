#include "machine/component/linecycle/LineCycleComponentSettings.h"

#include "machine/settings/XmlSection.h"

namespace machine::component::linecycle {

namespace {

// A time that is no number would never run out, and the turn never end.
void readSeconds(const XmlSection& xml, double& seconds) {
    if (const double read = xml.number(seconds); std::isfinite(read)) seconds = read;
}

}  // namespace

void LineCycleComponentSettings::setXmlSettings(const XmlSection& xml) {
    animateLinesEarly = xml["AnimateLinesEarly"].flag();
    readSeconds(xml["AnimateLinesEarlyDelay"], animateLinesEarlyDelay);
    skipFirstShowAllLineCycleAlways = xml["SkipFirstShowAllLineCycleAlways"].flag();
    skipFirstShowAllLineCycleOnSingleLineWins = xml["SkipFirstShowAllLineCycleOnSingleLineWins"].flag();
    skipRemainingShowAllLinesCycles = xml["SkipRemainingShowAllLinesCycles"].flag();
    for (const XmlSection& id : xml.children("ShowStackIDs")) showReelStackIds.push_back(id.text());

    double defaultCycleTime = DEFAULT_CYCLE_TIME;
    readSeconds(xml["DefaultCycleTime"], defaultCycleTime);
    setDefaultCycleTime(defaultCycleTime);
    readSeconds(xml["CycleTimeAllLines"], cycleTimeAllLines);
    readSeconds(xml["CycleTimeAnimated"], cycleTimeAnimated);
    readSeconds(xml["CycleTimeStatic"], cycleTimeStatic);
    readSeconds(xml["CycleTimeStacks"], cycleTimeStacks);
}

}  // namespace machine::component::linecycle
