/*
 * Tells whether an awarded box waits to be announced, and announces it.
 */
#include "main/Core.h"
#include "main/chests/events/ChestAwardedDialogEvent.h"
#include "main/chests/models/ChestsModel.h"

namespace client {

bool isNewPrizeBoxDue() {
    const auto& tray = Core::injector->getInstance<ChestsModel>();
    return tray.isAwardedChestPending && !tray.isAwardedChestInProgress;
}

void announceNewPrizeBox() {
    // Cleared before the event, so that a listener who asks again finds nothing due.
    Core::injector->getInstance<ChestsModel>().isAwardedChestPending = false;
    Core::eventBus->dispatchEvent(chests::events::ChestAwardedDialogEvent());
}

}  // namespace client
