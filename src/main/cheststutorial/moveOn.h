#pragma once
#include "main/cheststutorial/events/ChestStagedTutorialEvent.h"
#include "main/cheststutorial/models/ChestTutorialModel.h"

namespace client::cheststutorial {

// For the features in which the tutorial's steps are taken: the player has taken `step`, so the next one starts. If he
// is at another, nothing does.
inline void moveOn(EventDispatcher& eventBus, const ChestTutorialModel& tutorial, ChestTutorialModel::Stage step) {
    using events::ChestStagedTutorialEvent;
    if (tutorial.currentStage() != step) return;
    eventBus.dispatchEvent(ChestStagedTutorialEvent(ChestStagedTutorialEvent::STAGE_COMPLETED, step));
    const auto next = tutorial.currentStage();
    if (next) eventBus.dispatchEvent(ChestStagedTutorialEvent(next->activateEventType, next));
}

}  // namespace client::cheststutorial
