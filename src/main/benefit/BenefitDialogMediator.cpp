/*
 * Links the benefit dialog to the event bus. Once open, it starts the tracking of quest expiry and
 * announces the page; when the mediator is destroyed, it stops the tracking and announces the
 * close. In between, events from elsewhere close the dialog, and the chest tutorial decides
 * whether the player may change tabs or close it himself.
 */
#include "main/benefit/BenefitDialogMediator.h"

#include "main/app/events/AppEvent.h"
#include "main/app/events/AppLoadMachineEvent.h"
#include "main/benefit/BenefitDialogEvent.h"
#include "main/cheststutorial/events/ChestStagedTutorialEvent.h"
#include "main/quests/events/QuestEvent.h"

namespace client::benefit {

using app::events::AppEvent;
using app::events::AppLoadMachineEvent;
using cheststutorial::events::ChestStagedTutorialEvent;
using quests::events::QuestEvent;
using Stages = cheststutorial::enums::ChestTutorialStageTypeEnum;

void BenefitDialogMediator::initialize() {
    const auto closeH = [this] { _view.close(); };
    _view.signalPostOpen.add(this, [this] {
        _eventBus.dispatchEvent(QuestEvent(QuestEvent::START_TRACKING_EXPIRY));
        // The id is asked of the dialog and not taken from the request, so a fallback page is
        // reported under its own id.
        _eventBus.dispatchEvent(BenefitDialogEvent(BenefitDialogEvent::OPENED, std::string(_view.currentPage())));
    });
    _eventBus.add(BenefitDialogEvent::CLOSE, this, closeH);
    _eventBus.add(AppEvent::ATTEMPT_BACK_TO_LOBBY, this, closeH);
    _eventBus.add(AppLoadMachineEvent::LOAD_MACHINE, this, closeH);
    listenToTutorial();
}

// While it shows the player his first card, he can't turn away.
void BenefitDialogMediator::listenToTutorial() {
    _eventBus.add(ChestStagedTutorialEvent::STAGE_COMPLETED, this, [this](const ChestStagedTutorialEvent& event) {
        // This frees the tabs only; the player's own closing stays disabled until the whole
        // tutorial is completed.
        if (event.stage == Stages::INTRODUCINGCARD) _view.darkenTabs(false);
        if (event.stage == Stages::INTRODUCINGPRIZE) _view.close();
    });
    _eventBus.add(ChestStagedTutorialEvent::TUTORIAL_COMPLETED, this, [this] { _view.setCloseEnabled(true); });
    // The events tell only of later changes, so a stage already under way is read once here.
    // INTRODUCINGCARD darkens the tabs and disables closing, INTRODUCINGPRIZE only disables
    // closing.
    const auto stage = _tutorial.currentStage();
    if (stage == Stages::INTRODUCINGCARD) _view.darkenTabs(true);
    if (stage == Stages::INTRODUCINGCARD || stage == Stages::INTRODUCINGPRIZE) _view.setCloseEnabled(false);
}

void BenefitDialogMediator::destroy() {
    _eventBus.dispatchEvent(QuestEvent(QuestEvent::STOP_TRACKING_EXPIRY));
    _eventBus.dispatchEvent(BenefitDialogEvent(BenefitDialogEvent::CLOSED));
}

}  // namespace client::benefit
