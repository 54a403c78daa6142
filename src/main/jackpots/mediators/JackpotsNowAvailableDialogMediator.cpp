/*
 * Gives the dialog the newest playable jackpots at each change event, and answers a click on a
 * machine with a lobby tip, by closing the dialog or with a request to load.
 */
#include "main/jackpots/mediators/JackpotsNowAvailableDialogMediator.h"

#include "main/app/events/AppLoadMachineEvent.h"
#include "main/ui/panels/lobby/LobbyTip.h"

namespace client::jackpots::mediators {

void JackpotsNowAvailableDialogMediator::initialize() {
    _eventBus.add(events::ActiveJackpotsEvent::CHANGED, this,
                  [this] { _view.setJackpots(_jackpots.getLatestPlayableJackpots(MOST_SHOWN)); });
    _view.signalMachineClicked.add(this, &JackpotsNowAvailableDialogMediator::machineClickedH);
}

void JackpotsNowAvailableDialogMediator::machineClickedH(const MachinesModel::Playable& machine) {
    using app::events::AppLoadMachineEvent;
    // Checked first, so a locked machine never gets as far as a load request.
    if (machine->isLocked()) {
        return ui::panels::lobby::LobbyTip::open("You need to unlock this game in the lobby first.");
    }
    // The player is at this machine already, so there is nothing to load.
    if (_machines.getCurrentMachineId() == machine->getId()) return _view.close();
    _eventBus.dispatchEvent(AppLoadMachineEvent(AppLoadMachineEvent::LOAD_MACHINE, machine->getId()));
}

}  // namespace client::jackpots::mediators
