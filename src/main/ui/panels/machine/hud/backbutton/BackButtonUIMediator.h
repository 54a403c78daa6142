#pragma once
#include "main/cheststutorial/models/ChestTutorialModel.h"
#include "main/ui/panels/machine/hud/backbutton/BackButtonUI.h"

namespace client::ui::panels::machine::hud::backbutton {

// Asks for the lobby at a tap, shows the padlock while the player's keys would open a machine, and keeps the button
// away during the tutorial.
class BackButtonUIMediator : public Mediator {
public:
    BackButtonUIMediator(BackButtonUI& view, EventDispatcher& eventBus, const ChestTutorialModel& tutorial)
        : _view(view), _eventBus(eventBus), _tutorial(tutorial) {}

    void initialize() override;

private:
    BackButtonUI& _view;
    EventDispatcher& _eventBus;
    const ChestTutorialModel& _tutorial;
};

}  // namespace client::ui::panels::machine::hud::backbutton
