#pragma once
#include "machine/component/anticipation/reelview/GroupFlash.h"
#include "machine/settings/XmlSection.h"

namespace machine::component::anticipation::reelview::basictracer {

// Which of the machine's own drawings a basic tracer plays, and how its sequence is closed.
struct AnticipationReelBasicViewSettings {
    explicit AnticipationReelBasicViewSettings(const XmlSection& xml)
        : resourceName("ReelAnticipation" + xml["type"].text("Scatter")),
          flashSymbolAnimation(xml["flashSymbolAnimation"].flag()),
          loopFrameNumber(xml["loopFrameNumber"].integer(-1)),
          loopFrameName(xml["loopFrameName"].text()),
          reflect(xml["reflect"].flag()) {
        xml["leftReflectOffset"].readFinite(leftReflectOffset);
        xml["rightReflectOffset"].readFinite(rightReflectOffset);
        xml["delayGroupAnimationFinishTime"].readFinite(flash.finishDelay);
        flash.ringsAtStart = xml["playSchoolBellSoundOnFlash"].flag();
        const int mode = xml["reelGroupAnimationMode"].integer(-1);
        if (mode >= 0 && mode <= static_cast<int>(GroupFlash::Mode::NONE)) flash.mode = GroupFlash::Mode{mode};
    }

    std::string resourceName;
    bool flashSymbolAnimation;  // the layered animation of that name, not the frame movie
    int loopFrameNumber;        // counts above 0
    std::string loopFrameName;  // a label of the animation
    bool reflect;               // the movie twice, side by side
    double leftReflectOffset = 0;
    double rightReflectOffset = 0;
    GroupFlash::Style flash;
};

}  // namespace machine::component::anticipation::reelview::basictracer
