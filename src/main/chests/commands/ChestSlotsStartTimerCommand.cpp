/*
 * Derives from the server's times what the tray shows. Each pass works out time left, price and
 * state of every slot, then sums up the tray as a whole, writes it all to the shared model and
 * sends events. Passes come from a timer and from each update of the data, for as long as the
 * command is detained.
 */
#include "main/chests/commands/ChestSlotsStartTimerCommand.h"

#include "main/chests/events/ChestNotificationStatusUpdatedEvent.h"
#include "main/chests/events/ChestSlotsDataEvent.h"
#include "main/chests/events/ChestSlotsTimerEvent.h"
#include "main/chests/events/SpinCounterStatusEvent.h"

namespace client::chests::commands {

using State = ChestSlotStateTypesEnum;

void ChestSlotsStartTimerCommand::execute() {
    // Listener and timer call back into this object after execute() has returned, so it must be
    // kept alive.
    _context.detain(*this);
    _eventBus.add(events::ChestSlotsDataEvent::UPDATED, this, &ChestSlotsStartTimerCommand::dataH);
    _timer.every(1s, [this] { pass(); });
    dataH();
}

void ChestSlotsStartTimerCommand::dataH() {
    pass();
    _eventBus.dispatchEvent(events::SpinCounterStatusEvent());  // the tray may be full now
}

void ChestSlotsStartTimerCommand::pass() {
    // -1 stands for no box unlocking. It is reset in each pass, as the box of the last one may be
    // ready by now.
    _model.bakingSlotInProgress = -1;
    for (ChestSlotVO& slot : _model.chestSlots) {
        update(slot);
        if (slot.state == State::OPEN_NOW) _model.bakingSlotInProgress = slot.slotId;
    }
    _model.isTrayFull = std::ranges::none_of(_model.chestSlots, &ChestSlotVO::isEmpty);
    tellNews();
    _eventBus.dispatchEvent(events::ChestSlotsTimerEvent());
}

void ChestSlotsStartTimerCommand::update(ChestSlotVO& slot) const {
    // A new box is not there before it has been announced.
    if (_model.isAwardedChestPending && slot.slotId == _model.awardedChestSlotVO->slotId) {
        // Overwrites the slot in the model, all but its number, so it counts as empty.
        slot = {.slotId = slot.slotId};
    }
    const bool isStarted = slot.nextBakeTime != ChestSlotVO::NOT_STARTED;
    // Stops at -1, however long the box has been ready. With 1000 as its time and 400 on the
    // server's clock, 600 seconds are left.
    slot.bakeTimeLeftSec = isStarted ? std::max<std::int64_t>(slot.nextBakeTime - _time.serverTimeSec(), -1) : -1;
    const std::int64_t toWait = std::max<std::int64_t>(isStarted ? slot.bakeTimeLeftSec : slot.totalBakeTime, 0);
    // Rounds up to whole gems: 600 seconds cost 1, 601 cost 2, and 0 cost nothing. A box not
    // started yet is charged for its whole time.
    slot.openNowPrice = static_cast<int>((toWait + SECONDS_FOR_A_GEM - 1) / SECONDS_FOR_A_GEM);
    // The order counts: an empty slot would otherwise pass for a locked one. OPEN_NOW is a box
    // still unlocking, OPEN one that is ready.
    slot.state = slot.isEmpty()             ? State::EMPTY
                 : !isStarted               ? State::LOCKED
                 : slot.bakeTimeLeftSec > 0 ? State::OPEN_NOW
                                            : State::OPEN;
}

// One box unlocks at a time, and a ready one comes first.
void ChestSlotsStartTimerCommand::tellNews() {
    const auto has = [this](State state) {
        return std::ranges::count(_model.chestSlots, state, &ChestSlotVO::state) > 0;
    };
    const bool canOpen = has(State::OPEN);
    const bool canStart = !canOpen && _model.bakingSlotInProgress < 0 && has(State::LOCKED);
    // Passes come every second, so the event is sent only if one of the two answers has changed.
    if (canOpen == _model.notificationOpenActive && canStart == _model.notificationStartActive) return;
    _model.notificationOpenActive = canOpen;
    _model.notificationStartActive = canStart;
    _eventBus.dispatchEvent(events::ChestNotificationStatusUpdatedEvent(canOpen, canStart));
}

}  // namespace client::chests::commands
