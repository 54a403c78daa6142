#pragma once
#include "main/cheststutorial/events/ChestStagedTutorialEvent.h"

namespace client::cheststutorial::enums {

// The steps of the tutorial. There is one of each, so they are compared as pointers:
//
//     if (tutorial.currentStage() == ChestTutorialStageTypeEnum::GOTBOX) ...
class ChestTutorialStageTypeEnum {
public:
    using Stage = const ChestTutorialStageTypeEnum*;

    static const Stage MACHINEPICK;
    static const Stage WELCOME;
    static const Stage GOTBOX;
    static const Stage BAKINGBOX;
    static const Stage GOTPRIZES;
    static const Stage INTRODUCINGCARD;
    static const Stage INTRODUCINGPRIZE;
    static const Stage INFOBUTTON;
    static const Stage LEGACY_PRIZE_TOGGLE;

    // Those of every tutorial, in order. The first and the last of the above are added where they apply.
    static const std::array<Stage, 7> STAGES;

    const std::string_view name;  // as quest cards and animation labels write it
    const events::ChestStagedTutorialEvent::Type activateEventType;
};

}  // namespace client::cheststutorial::enums
