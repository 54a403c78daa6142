/*
 * Reads the movement of reels from XML and copies it between sets. FromXml brings each number into
 * range before it is stored, and turningFromXml adds the check on the speed, by which ReelMotion
 * divides. clone goes through copy, so that the two fields of the stop schedule are held apart in
 * one place.
 */
#include "machine/ReelDynamics.h"

#include "machine/settings/XmlSection.h"

namespace machine {

ReelDynamics ReelDynamics::FromXml(const XmlSection& xml) {
    // Far beyond any use, but a reel queues all the way to its stop.
    constexpr double LIMIT = 600;
    const auto amount = [&](const char* name, double fallback = 0) {
        const double value = xml[name].number(fallback);
        // The NaN test comes first because clamp would let NaN through; an infinite value ends at
        // the limit.
        return std::isnan(value) ? fallback : std::clamp(value, -LIMIT, LIMIT);
    };
    // A negative time becomes 0, so that no phase ends before it starts.
    const auto time = [&](const char* name) { return std::max(amount(name), 0.0); };

    // Its member defaults stand in for the last three elements where they are missing, such as 0.3
    // for the stop interval.
    const ReelDynamics usual;
    return {
        .reelSpeed = amount("Speed"),
        .reelChargeAmount = amount("ChargeAmount"),
        .reelChargeTime = time("ChargeTime"),
        .reelAccelAmount = amount("AccelAmount"),
        .reelAccelTime = time("AccelTime"),
        .reelDecelType = xml["DecelType"].text("exponential"),
        .reelMinDecelAmount = amount("MinDecelAmount"),
        .reelMinDecelTime = time("MinDecelTime"),
        .reelRewindType = xml["RewindType"].text("linear"),
        .reelRewindAmount = amount("RewindAmount"),
        .reelRewindTime = time("RewindTime"),
        .reelStaggerStartOffset = amount("StaggerStartOffset"),
        .reelStaggerStartMultiplier = amount("StaggerStartMultiplier"),
        .reelForceTotalSpinTime = time("ForceTotalSpinTime"),
        .reelStopInterval = amount("reelStopInterval", usual.reelStopInterval),
        .minSpinTime = amount("minSpinTime", usual.minSpinTime),
        .freeSpinsAndAutoModeMinSpinTimeMultiplier =
            amount("freeSpinsAndAutoModeMinSpinTimeMultiplier", usual.freeSpinsAndAutoModeMinSpinTimeMultiplier),
    };
}

ReelDynamics ReelDynamics::turningFromXml(const XmlSection& xml) {
    ReelDynamics dynamics = FromXml(xml);
    if (dynamics.reelSpeed <= 0) throw base::Error("The reels' Speed must be above 0");
    return dynamics;
}

// The two fields left out get their defaults: from a source with a minSpinTime of 2 the clone has
// -1.
ReelDynamics ReelDynamics::clone() const {
    ReelDynamics made;
    made.copy(*this);
    return made;
}

void ReelDynamics::copy(const ReelDynamics& source) {
    // Holds copies of the values, as the assignment below overwrites both fields.
    const std::pair kept{minSpinTime, freeSpinsAndAutoModeMinSpinTimeMultiplier};
    *this = source;
    std::tie(minSpinTime, freeSpinsAndAutoModeMinSpinTimeMultiplier) = kept;
}

}  // namespace machine
