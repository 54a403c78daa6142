/*
 * Reports a step as completed and starts its successor, provided the player was at that step.
 */
#include "main/cheststutorial/moveOn.h"

#include "machine/MachineBase.h"
#include "main/cheststutorial/events/ChestStagedTutorialEvent.h"

namespace client::cheststutorial {

void moveOn(EventDispatcher& eventBus, const ChestTutorialModel& tutorial, ChestTutorialModel::Stage step) {
    using events::ChestStagedTutorialEvent;
    if (tutorial.currentStage() != step) return;
    eventBus.dispatchEvent(ChestStagedTutorialEvent(ChestStagedTutorialEvent::STAGE_COMPLETED, step));
    // Read anew, because a listener of STAGE_COMPLETED has to advance the model during the
    // dispatch; otherwise the same step would start again.
    const auto next = tutorial.currentStage();
    if (next && MachineBase::open()) eventBus.dispatchEvent(ChestStagedTutorialEvent(next->activateEventType, next));
}

}  // namespace client::cheststutorial
