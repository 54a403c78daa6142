/*
 * Tells listeners on the event bus how the steps of the tutorial proceed. The type says what
 * happened, and the pointer says to which step. A step that ends by itself goes from its
 * activation through STAGE_DEACTIVATE to STAGE_COMPLETED; one that the player takes through
 * moveOn() is completed directly.
 */
#pragma once
#include "Vocabulary.h"

namespace client::cheststutorial {
namespace enums {
class ChestTutorialStageTypeEnum;
}

namespace events {

// A step of the tutorial starts, has reached its goal, or is done.
class ChestStagedTutorialEvent : public Event {
public:
    using Type = EventType<ChestStagedTutorialEvent>;

    static constexpr Type STAGE_COMPLETED{"ChestStagedTutorialEvent_STAGE_COMPLETED"};
    static constexpr Type STAGE_DEACTIVATE{"ChestStagedTutorialEvent_STAGE_DEACTIVATE"};  // its end animation plays
    static constexpr Type TUTORIAL_COMPLETED{"ChestStagedTutorialEvent_TUTORIAL_COMPLETED"};

    static constexpr Type STAGE_MACHINEPICK_ACTIVATE{"ChestStagedTutorialEvent_STAGE_MACHINEPICK_ACTIVATE"};
    static constexpr Type STAGE_WELCOME_ACTIVATE{"ChestStagedTutorialEvent_STAGE_WELCOME_ACTIVATE"};
    static constexpr Type STAGE_GOTBOX_ACTIVATE{"ChestStagedTutorialEvent_STAGE_GOTBOX_ACTIVATE"};
    static constexpr Type STAGE_BAKINGBOX_ACTIVATE{"ChestStagedTutorialEvent_STAGE_BAKINGBOX_ACTIVATE"};
    static constexpr Type STAGE_GOTPRIZES_ACTIVATE{"ChestStagedTutorialEvent_STAGE_GOTPRIZES_ACTIVATE"};
    static constexpr Type STAGE_INTRODUCINGCARD_ACTIVATE{"ChestStagedTutorialEvent_STAGE_INTRODUCINGCARD_ACTIVATE"};
    static constexpr Type STAGE_INTRODUCINGPRIZE_ACTIVATE{"ChestStagedTutorialEvent_STAGE_INTRODUCINGPRIZE_ACTIVATE"};
    static constexpr Type STAGE_INFOSTEP_ACTIVATE{"ChestStagedTutorialEvent_STAGE_INFOSTEP_ACTIVATE"};
    static constexpr Type STAGE_LEGACYTOGGLE_ACTIVATE{"ChestStagedTutorialEvent_STAGE_LEGACYTOGGLE_ACTIVATE"};
    // STAGE_DEACTIVATE makes the hostess play her end animation for the step it carries, while
    // this type is heard by the step's own box, which then plays its own.
    static constexpr Type STAGE_LEGACYTOGGLE_DEACTIVATE{"ChestStagedTutorialEvent_STAGE_LEGACYTOGGLE_DEACTIVATE"};

    // Senders of STAGE_DEACTIVATE must pass a step, since its listener reads the name unchecked.
    explicit ChestStagedTutorialEvent(Type type, const enums::ChestTutorialStageTypeEnum* step = nullptr)
        : Event(type), stage(step) {}

    Value fields() const override;

    const enums::ChestTutorialStageTypeEnum* const stage;  // null at the end of the tutorial
};

}  // namespace events
}  // namespace client::cheststutorial
