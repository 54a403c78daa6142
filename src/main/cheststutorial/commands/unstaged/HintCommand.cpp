/*
 * Carries a hint from its showing to its end: show sends the activation and the line, and
 * complete, called by a subclass or at a touch, sends the deactivation, reports the hint complete
 * and lets the command go.
 */
#include "main/cheststutorial/commands/unstaged/HintCommand.h"

#include "main/Core.h"
#include "main/cheststutorial/events/ChestTutorialSoundEvent.h"
#include "zel/gpustage/GpuStage.h"

namespace client::cheststutorial::commands::unstaged {

using events::ChestTutorialUnStagedEvent;

void HintCommand::show() {
    _eventBus.dispatchEvent(ChestTutorialUnStagedEvent(_hint.activateEventType, _hint));
    if (_hint.line) {
        _eventBus.dispatchEvent(ChestTutorialSoundEvent(ChestTutorialSoundEvent::PLAY_ENUM, *_hint.line));
    }
}

void HintCommand::completeAtTouch() {
    Core::gpuStage->getRootContainer().signalTouch.add(this, [this](const SwipeEvent& touch) {
        if (touch.getType() == SwipeEvent::DOWN) complete();
    });
}

void HintCommand::complete() {
    const Hold hold(*this);
    // The touch listener goes first, so that a touch during the events below cannot complete the
    // hint a second time.
    Core::gpuStage->getRootContainer().signalTouch.removeOwner(*this);
    _eventBus.dispatchEvent(ChestTutorialUnStagedEvent(_hint.deactivateEventType, _hint));
    _eventBus.dispatchEvent(ChestTutorialUnStagedEvent(ChestTutorialUnStagedEvent::UNSTAGED_HINT_COMPLETE, _hint));
    end();
}

}  // namespace client::cheststutorial::commands::unstaged
