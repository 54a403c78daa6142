/*
 * Shows the tray, flies the awarded box there, and only on landing has the model put it in place
 * and tells the listeners. Without an awarded box nothing happens.
 */
#include "main/chests/commands/PrizeBoxAwardedStartFlyToTrayCommand.h"

#include "machine/fountain/MachineFountainOverlay.h"
#include "main/Gui.h"
#include "main/chests/events/ChestSlotsDataEvent.h"
#include "main/chests/events/ChestsPanelEvent.h"
#include "main/chests/events/PrizeBoxEvent.h"
#include "main/chests/events/SpinCounterEvent.h"

namespace client::chests::commands {

using events::ChestSlotsDataEvent;
using events::PrizeBoxEvent;
using events::SpinCounterEvent;

void PrizeBoxAwardedStartFlyToTrayCommand::execute() {
    if (!_model.awardedChestSlotVO) return;  // the staff's gallery has shown one
    // The command must survive until the animation's callback, so it is detained here and released
    // in landedH().
    _context.detain(*this);
    _model.isAwardedChestInProgress = true;
    _eventBus.dispatchEvent(ChestsPanelEvent(ChestsPanelEvent::SHOW));
    _eventBus.dispatchEvent(PrizeBoxEvent(PrizeBoxEvent::FLY_TO_TRAY_STARTED));
    Gui::fountainOverlay->spawnPrizeBox(_model.awardedChestSlotVO->type)
        ->signalAnimFinished.addOnce(this, &PrizeBoxAwardedStartFlyToTrayCommand::landedH);
}

void PrizeBoxAwardedStartFlyToTrayCommand::landedH() {
    // Taken before release(), since members are still used below.
    const Hold hold(*this);
    _context.release(*this);
    _model.putAwardedChest();
    _model.isAwardedChestInProgress = false;
    _eventBus.dispatchEvent(ChestSlotsDataEvent(ChestSlotsDataEvent::UPDATED));
    _eventBus.dispatchEvent(PrizeBoxEvent(PrizeBoxEvent::FLY_TO_TRAY_FINISHED));
    // Cleared after the events above, so that the awarded box is still set while they are
    // dispatched.
    _model.awardedChestSlotVO.reset();
    _eventBus.dispatchEvent(SpinCounterEvent(SpinCounterEvent::UPDATED, _model.spinCounterString));
}

}  // namespace client::chests::commands
