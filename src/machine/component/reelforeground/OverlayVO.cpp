/*
 * Builds a table from machine mode to triggers and finds in it the trigger for an event. The
 * constructor insists on a default mode, which is what lets the lookup fall back on it without a
 * check.
 */
#include "machine/component/reelforeground/OverlayVO.h"

#include "machine/models/MachineModel.h"
#include "machine/settings/XmlSection.h"

namespace machine::component::reelforeground {

OverlayVO::OverlayVO(const XmlSection& settings) {
    for (const XmlSection& mode : settings.children("mode")) {
        const std::vector<XmlSection> triggers = mode["animationtriggers"].children("animationtrigger");
        // A mode listed twice keeps the triggers of its last entry.
        _modeLookup[mode.attribute("id").text()] = std::vector<AnimationTriggerVO>(triggers.begin(), triggers.end());
    }
    if (!_modeLookup.contains(MachineModel::MODE_DEFAULT)) throw base::Error("you must specify a default mode!!");
}

const AnimationTriggerVO* OverlayVO::getAnimationTriggerVO(std::string_view mode, std::string_view triggerId,
                                                           const AnimationTriggerVO::States& states) const {
    const auto triggers = _modeLookup.find(_modeLookup.contains(mode) ? mode : MachineModel::MODE_DEFAULT);
    // The order of the triggers is their priority, since the search ends at the first match.
    for (const AnimationTriggerVO& trigger : triggers->second) {
        if (trigger.id == triggerId && trigger.canRunMachineState(states)) return &trigger;
    }
    return nullptr;
}

}  // namespace machine::component::reelforeground
