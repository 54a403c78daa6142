/*
 * Links the meter to the player's key count and to the event bus: attemptH() notes the machine and
 * starts the flight, and landedH() turns the landing into USE_KEY.
 */
#include "main/unlocking/KeyMeterUIMediator.h"

namespace client::unlocking {

void KeyMeterUIMediator::initialize() {
    _keys->signalUpdated().add(this, &KeyMeterUIMediator::keysH);
    _view.signalKeySentToPostion.add(this, &KeyMeterUIMediator::landedH);
    _eventBus.add(MachineUnlockingEvent::ATTEMPT_KEY, this, &KeyMeterUIMediator::attemptH);
    // Shows the count at once, without waiting for it to change.
    keysH();
}

void KeyMeterUIMediator::keysH() {
    _view.setMeter(base::number::toInt32(_keys->get()));
}

void KeyMeterUIMediator::attemptH(const MachineUnlockingEvent& event) {
    _machineIDtoApplyKeyTo = event.machineID;
    _view.sendKeyToPoint(event.machineToUnlockUIPosition);
}

// A key that was in the air when the lobby was left opens nothing.
void KeyMeterUIMediator::landedH() {
    // The exchange empties the id, so one attempt sends at most one USE_KEY.
    if (const auto id = std::exchange(_machineIDtoApplyKeyTo, std::nullopt)) {
        _eventBus.dispatchEvent(MachineUnlockingEvent(MachineUnlockingEvent::USE_KEY, *id));
    }
}

}  // namespace client::unlocking
