#pragma once
#include "main/cheststutorial/models/ChestTutorialModel.h"
#include "main/common/machines/MachinesModel.h"
#include "main/data/UserManager.h"
#include "main/ui/panels/machine/hud/backbutton/BackButtonUI.h"
#include "main/unlocking/UnlockingHelpers.h"

namespace client::ui::panels::machine::hud::backbutton {

// Asks for the lobby at a tap, shows the padlock while the player's keys would open a machine, and keeps the button
// away during the tutorial.
class BackButtonUIMediator : public Mediator {
public:
    BackButtonUIMediator(BackButtonUI& view, EventDispatcher& eventBus, const ChestTutorialModel& tutorial,
                         const UserManager& users, const MachinesModel& machines,
                         const unlocking::UnlockingHelpers& unlocking)
        : _view(view),
          _eventBus(eventBus),
          _tutorial(tutorial),
          _users(users),
          _machines(machines),
          _unlocking(unlocking) {}

    void initialize() override;

private:
    void keysH();

    BackButtonUI& _view;
    EventDispatcher& _eventBus;
    const ChestTutorialModel& _tutorial;
    const UserManager& _users;
    const MachinesModel& _machines;
    const unlocking::UnlockingHelpers& _unlocking;
};

}  // namespace client::ui::panels::machine::hud::backbutton
