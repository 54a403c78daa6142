/*
 * Lays the data of one group over the defaults that the struct declares. Two local helpers do the
 * work, one for pairs and one for single numbers, and both leave a field as it is when its key is
 * absent.
 */
#include "main/ui/externalparticle/types/defaultparticle/DefaultParticleSettings.h"

namespace client::ui::externalparticle::types::defaultparticle {

DefaultParticleSettings::DefaultParticleSettings(const Value& data) : animationID(data["animationID"].text()) {
    const auto range = [&](const char* key, Range& value) {
        // [2, 5] becomes min 2 and max 5. The two are taken in the order given, without sorting,
        // and replace both ends of the default.
        if (data.has(key)) value = {data[key][0].number(), data[key][1].number()};
    };
    range("randomXOffsetRange", randomXOffsetRange);
    range("randomYOffsetRange", randomYOffsetRange);
    range("randomVelocityXRange", randomVelocityXRange);
    range("randomVelocityYRange", randomVelocityYRange);
    range("angularVelocityRange", angularVelocityRange);
    range("randomAngleRange", randomAngleRange);
    range("randomScaleXMaxStart", randomScaleXMaxStart);
    range("randomScaleYMaxStart", randomScaleYMaxStart);
    range("randomScaleXMaxEnd", randomScaleXMaxEnd);
    range("randomScaleYMaxEnd", randomScaleYMaxEnd);
    range("delayTimeRange", delayTimeRange);

    const auto number = [&](const char* key, double& value) {
        if (data.has(key)) value = data[key].number();
    };
    // A group that gives only a tweenTime of 2 lives for 2 seconds and still has alphaMax 0.2 and
    // startFadePercent 0.8.
    number("linearDamping", linearDamping);
    number("gravity", gravity);
    number("pivotX", pivotX);
    number("pivotY", pivotY);
    number("alphaMax", alphaMax);
    number("startFadePercent", startFadePercent);
    number("tweenTime", tweenTime);
}

}  // namespace client::ui::externalparticle::types::defaultparticle
