#pragma once
#include "machine/Forward.h"

namespace machine::component::reelforeground {

// An animation of the atlas, and the stretch of it that plays.
struct LibraryItemVO {
    explicit LibraryItemVO(const XmlSection& xml);  // without an id or a label it is an error

    std::string id;
    std::string frameStartLabel;  // a pass ends at this with "_end"
    int loopNumber;
};

// How an animation comes or goes.
struct AnimationTriggerTweenVO {
    explicit AnimationTriggerTweenVO(const XmlSection& xml);

    double fromAlpha;
    double toAlpha;
    double fromScale;
    double toScale;
    double time;  // seconds
};

// What an overlay plays after one event.
struct AnimationTriggerVO {
    using States = std::map<std::string, bool>;

    explicit AnimationTriggerVO(const XmlSection& xml);

    bool canRunMachineState(const States& states) const;
    const LibraryItemVO* getRandomLibraryItem() const;  // null if it has none

    std::string id;
    std::string blockStates;
    std::string requiredState;  // lets it run without a look at further states
    std::vector<LibraryItemVO> libraryItems;
    std::optional<AnimationTriggerTweenVO> destroyLibraryItemTween;
    std::optional<AnimationTriggerTweenVO> createLibraryItemTween;
};

}  // namespace machine::component::reelforeground
