#include "main/ui/panels/machine/hud/MachineHudPanelMediator.h"

#include "main/cheststutorial/events/ChestStagedTutorialEvent.h"
#include "main/ui/panels/machine/hud/MachineHudTop.h"

namespace client::ui::panels::machine::hud {

void MachineHudPanelMediator::initialize() {
    using Tutorial = cheststutorial::events::ChestStagedTutorialEvent;
    _eventBus.add(Tutorial::STAGE_INFOSTEP_ACTIVATE, this, [this] { _view.setInfoStepStage(); });
    _eventBus.add(Tutorial::STAGE_DEACTIVATE, this, [this] { _view.clearTutorialStage(); });
    _eventBus.add(Tutorial::TUTORIAL_COMPLETED, this, &MachineHudPanelMediator::tutorialCompletedH);
    if (_tutorial.stagesActive()) _view.topHud().leftBox().setVisible(false);
    _view.updateBottomHudLabels();
}

void MachineHudPanelMediator::tutorialCompletedH() {
    _view.topHud().leftBox().setVisible(true);
    _view.clearTutorialStage();
}

}  // namespace client::ui::panels::machine::hud
