/*
 * Takes from the boot variables whether the background may move, stores it in the animation model
 * and then announces that this is done.
 */
#include "main/background/BgAnimationProcessBootVarsCommand.h"

#include "main/Core.h"
#include "main/background/BgAnimationBootVarEvent.h"
#include "main/background/BgAnimationModel.h"
#include "main/common/bootvars/BootvarsEvent.h"

namespace client::background {

void BgAnimationProcessBootVarsCommand::execute() {
    const Value& quality = _event.vars["deviceQualitySettings"];
    const Value& enabled = quality["enableBackgroundAnimation"];
    // Only a quality block that lacks the flag is logged; without the whole block nothing is said,
    // and both cases end as false.
    if (!quality.isMissing() && enabled.isMissing()) {
        Core::logError(
            "Property: [enableBackgroundAnimation] was not sent correctly by BE, using default value: [false]");
    }
    _model.enableBackgroundAnimation(enabled.flag());
    // Sent after the model is set, so that listeners read the new value.
    _eventBus.dispatchEvent(BgAnimationBootVarEvent(BgAnimationBootVarEvent::COMPLETE));
}

}  // namespace client::background
