#pragma once
#include "main/cheststutorial/models/ChestTutorialModel.h"
#include "main/ui/panels/machine/hud/MachineHudPanel.h"

namespace client::ui::panels::machine::hud {

// Brings up the HUD's labels, and lets the tutorial dim it and keep the player in the machine.
class MachineHudPanelMediator : public Mediator {
public:
    MachineHudPanelMediator(MachineHudPanel& view, EventDispatcher& eventBus, const ChestTutorialModel& tutorial)
        : _view(view), _eventBus(eventBus), _tutorial(tutorial) {}

    void initialize() override;

private:
    void tutorialCompletedH();

    MachineHudPanel& _view;
    EventDispatcher& _eventBus;
    const ChestTutorialModel& _tutorial;
};

}  // namespace client::ui::panels::machine::hud
