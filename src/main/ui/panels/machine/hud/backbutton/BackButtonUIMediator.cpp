/*
 * Joins the button to the event bus, the player's keys and the tutorial. Clicks go out as an
 * event, and at set-up and at each update of the keys it is decided anew whether to highlight the
 * padlock.
 */
#include "main/ui/panels/machine/hud/backbutton/BackButtonUIMediator.h"

#include "machine/MachineBase.h"
#include "main/app/events/AppEvent.h"
#include "main/cheststutorial/events/ChestStagedTutorialEvent.h"
#include "main/ui/panels/machine/MachinePanel.h"

namespace client::ui::panels::machine::hud::backbutton {

void BackButtonUIMediator::initialize() {
    using app::events::AppEvent;
    using cheststutorial::events::ChestStagedTutorialEvent;
    _view.clicked.add(this, [this] { _eventBus.dispatchEvent(AppEvent(AppEvent::ATTEMPT_BACK_TO_LOBBY)); });
    _eventBus.add(ChestStagedTutorialEvent::TUTORIAL_COMPLETED, this, [this] { _view.setVisible(true); });
    _users.currentPlayer()->keysCollected()->signalUpdated().add(this, &BackButtonUIMediator::keysH);
    keysH();
    if (_tutorial.stagesActive()) _view.setVisible(false);
}

void BackButtonUIMediator::keysH() {
    const MachinePanel* screen = _machines.currentMachine();
    // There may be no screen, or a screen without a machine; the chain stops at the first null.
    const bool isLoaded = screen && screen->getMachine() && screen->getMachine()->isLoaded();
    if (isLoaded && _unlocking.userCanUnlockMachine()) _view.animateLockHighlight();
}

}  // namespace client::ui::panels::machine::hud::backbutton
