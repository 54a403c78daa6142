/*
 * Compares the server's tray with the model's to find a newly won box, then leaves it pending for
 * the turn's end or puts it in the tray at once through the silent command.
 */
#include "main/chests/commands/ProcessPrizeBoxAwardedCommand.h"

#include "machine/MachineBase.h"
#include "main/chests/events/PrizeBoxEvent.h"
#include "main/chests/events/SpinCounterEvent.h"
#include "main/shop/models/UserQuestDataParser.h"

namespace client::chests::commands {

using events::ChestSlotsDataEvent;
using events::PrizeBoxEvent;

void ProcessPrizeBoxAwardedCommand::execute() {
    // One that has been announced is on its way, though its place still looks empty: the player may have spun again.
    if (_model.awardedChestSlotVO && !_model.isAwardedChestPending) return;
    const auto tray = UserQuestDataParser::parseChestSlots(_userQuestData["nfcs"]);
    // The first slot that is filled in the record but empty in the model holds the new box: with
    // slots 1 and 2 filled there and only 1 here, slot 2 is taken.
    const auto added = std::ranges::find_if(tray, [this](const ChestSlotVO& slot) {
        return !slot.isEmpty() && _model.getSlotVOById(slot.slotId)->isEmpty();
    });
    if (added == tray.end()) return;
    _model.awardedChestSlotVO = *added;
    _model.isAwardedChestPending = true;
    const auto machine = MachineBase::open();
    const bool isTurnUnderWay = machine && !machine->isTurnComplete();
    // The box stays pending only if both hold; with either one false it goes into the tray
    // silently below.
    if (_settings.eventsEnabled && isTurnUnderWay) return;
    _model.nextBoxAwardedType = _userQuestData["nextBoxType"].text();
    PrizeBoxArriveSilentlyCommand(_model, _eventBus).execute();
}

void PrizeBoxArriveSilentlyCommand::execute() {
    if (!_model.isAwardedChestPending) return;
    _model.putAwardedChest();
    _model.reset();
    _eventBus.dispatchEvent(ChestSlotsDataEvent(ChestSlotsDataEvent::UPDATED));
    _eventBus.dispatchEvent(events::SpinCounterEvent(events::SpinCounterEvent::UPDATED, _model.spinCounterString));
    _eventBus.dispatchEvent(PrizeBoxEvent(PrizeBoxEvent::FLY_TO_TRAY_FINISHED_SILENT));
}

}  // namespace client::chests::commands
