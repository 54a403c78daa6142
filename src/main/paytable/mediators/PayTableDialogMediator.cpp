/*
 * Announces an opened paytable on the event bus; if the tutorial is then at LEGACY_PRIZE_TOGGLE,
 * it also sends that stage's activate event, once, just before the dialog closes.
 */
#include "main/paytable/mediators/PayTableDialogMediator.h"

#include "main/paytable/events/PayTableDialogEvent.h"

namespace client::paytable::mediators {

void PayTableDialogMediator::initialize() {
    _eventBus.dispatchEvent(PayTableDialogEvent(PayTableDialogEvent::OPENED));
    const auto stage = cheststutorial::enums::ChestTutorialStageTypeEnum::LEGACY_PRIZE_TOGGLE;
    if (_tutorial.currentStage() != stage) return;
    _view.signalPreClose.addOnce(this, [this, stage] {
        _eventBus.dispatchEvent(cheststutorial::events::ChestStagedTutorialEvent(stage->activateEventType, stage));
    });
}

}  // namespace client::paytable::mediators
