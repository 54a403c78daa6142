#pragma once
#include "machine/component/reelforeground/AnimationTriggerVO.h"

namespace machine::component::reelforeground {

// An overlay as the configuration describes it: its triggers, for each mode of the machine.
class OverlayVO {
public:
    explicit OverlayVO(const XmlSection& settings);  // without the default mode it is an error

    // The first that fits, or null. A mode that the overlay does not name has the triggers of the default one.
    const AnimationTriggerVO* getAnimationTriggerVO(std::string_view mode, std::string_view triggerId,
                                                    const AnimationTriggerVO::States& states) const;

private:
    std::map<std::string, std::vector<AnimationTriggerVO>, std::less<>> _modeLookup;
};

}  // namespace machine::component::reelforeground
