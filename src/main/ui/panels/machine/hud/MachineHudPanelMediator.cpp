/*
 * Turns events into calls on the panel: stages of the chest tutorial darken and clear the bottom
 * bar, while quest and chest notices refresh its labels. What was already so before the listeners
 * were added is caught up with at the end of initialize().
 */
#include "main/ui/panels/machine/hud/MachineHudPanelMediator.h"

#include "main/chests/events/ChestNotificationStatusUpdatedEvent.h"
#include "main/cheststutorial/events/ChestStagedTutorialEvent.h"
#include "main/quests/events/QuestNotificationEvent.h"
#include "main/ui/panels/machine/hud/MachineHudTop.h"

namespace client::ui::panels::machine::hud {

void MachineHudPanelMediator::initialize() {
    using chests::events::ChestNotificationStatusUpdatedEvent;
    using quests::events::QuestNotificationEvent;
    using Tutorial = cheststutorial::events::ChestStagedTutorialEvent;
    _eventBus.add(Tutorial::STAGE_INFOSTEP_ACTIVATE, this, [this] { _view.setInfoStepStage(); });
    _eventBus.add(Tutorial::STAGE_DEACTIVATE, this, [this] { _view.clearTutorialStage(); });
    _eventBus.add(Tutorial::TUTORIAL_COMPLETED, this, &MachineHudPanelMediator::tutorialCompletedH);
    const auto updateLabels = [this] { _view.updateBottomHudLabels(); };
    _eventBus.add(QuestNotificationEvent::SHOW, this, updateLabels);
    _eventBus.add(QuestNotificationEvent::HIDE, this, updateLabels);
    _eventBus.add(ChestNotificationStatusUpdatedEvent::UPDATED, this, updateLabels);
    // A tutorial may be running already. The left corner then stays hidden until
    // TUTORIAL_COMPLETED; the end of a stage alone does not bring it back.
    if (_tutorial.stagesActive()) _view.topHud().leftBox().setVisible(false);
    updateLabels();
}

void MachineHudPanelMediator::tutorialCompletedH() {
    _view.topHud().leftBox().setVisible(true);
    _view.clearTutorialStage();
}

}  // namespace client::ui::panels::machine::hud
