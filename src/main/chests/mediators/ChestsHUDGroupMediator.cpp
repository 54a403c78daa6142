#include "main/chests/mediators/ChestsHUDGroupMediator.h"

#include "machine/events/MachineEvent.h"
#include "main/chests/events/ChestNotificationStatusUpdatedEvent.h"
#include "main/chests/events/ChestsPanelEvent.h"
#include "main/chests/events/PrizeBoxEvent.h"
#include "main/chests/events/SpinCounterEvent.h"
#include "main/common/spins/SpinEvent.h"

namespace client::chests::mediators {

using events::PrizeBoxEvent;

void ChestsHUDGroupMediator::initialize() {
    const auto showNextBox = [this] { _view.updateBoxIcon(_model.nextBoxAwardedType); };
    _eventBus.add(events::ChestNotificationStatusUpdatedEvent::UPDATED, this, &ChestsHUDGroupMediator::showNews);
    _eventBus.add(events::SpinCounterEvent::UPDATED, this, &ChestsHUDGroupMediator::showCounter);
    _eventBus.add(PrizeBoxEvent::FLY_TO_TRAY_FINISHED, this, showNextBox);
    _eventBus.add(PrizeBoxEvent::FLY_TO_TRAY_FINISHED_SILENT, this, showNextBox);
    _eventBus.add(SpinEvent::SPIN_STARTED, this, [this] { _view.enableHudPanelButton(false); });
    _eventBus.add(SpinEvent::SPIN_FINISHED, this, [this] { _view.enableHudPanelButton(true); });
    _eventBus.add(MachineEvent::CLEARED, this, [this] { _view.enableHudPanelButton(true); });
    // The tap that has just closed the tray does not open it again.
    _eventBus.add(ChestsPanelEvent::SHOWN, this, [this] { _isTrayClosing = true; });
    _eventBus.add(ChestsPanelEvent::POST_CLOSED, this, [this] { _isTrayClosing = false; });
    _view.signalClicked.add(this, &ChestsHUDGroupMediator::clickedH);
    showNextBox();
    showCounter();
    showNews();
}

void ChestsHUDGroupMediator::clickedH() {
    if (!_isTrayClosing) _eventBus.dispatchEvent(ChestsPanelEvent(ChestsPanelEvent::SHOW));
}

}  // namespace client::chests::mediators
