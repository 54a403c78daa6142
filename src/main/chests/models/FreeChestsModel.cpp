/*
 * Tracks the server's time for the next free box. update stores it and starts a one-second timer,
 * which reports each change of readiness and, while the box is not ready, the seconds left.
 */
#include "main/chests/models/FreeChestsModel.h"

#include "main/app/events/AppEvent.h"
#include "main/chests/events/FreeChestEvent.h"

namespace client::chests::models {

using events::FreeChestEvent;

FreeChestsModel::FreeChestsModel(const TimeManager& time, EventDispatcher& eventBus)
    : _time(time), _eventBus(eventBus) {
    _eventBus.add(app::events::AppEvent::SOFT_RESET, this, [this] { _tracker.stop(); });
}

void FreeChestsModel::update(const Value& freeBoxes) {
    if (freeBoxes.isMissing()) return Log::debug(this, "BACKEND WARNING : no 'fcs' object");
    _nextBakeTime = freeBoxes[0]["nbt"].whole();
    // Taken after the new time is stored, so that secondH does not report this same change again.
    _wasCollectable = isCollectable();
    _tracker.every(1s, [this] { secondH(); });
    _eventBus.dispatchEvent(FreeChestEvent(FreeChestEvent::IS_UPDATED));
}

void FreeChestsModel::secondH() {
    const bool isReady = isCollectable();
    // With 1000 as the next time, server time 999 sends a cooldown of 1; at 1000 none is left, and
    // IS_UPDATED goes out once.
    if (std::exchange(_wasCollectable, isReady) != isReady) {
        _eventBus.dispatchEvent(FreeChestEvent(FreeChestEvent::IS_UPDATED));
    }
    if (!isReady) _eventBus.dispatchEvent(events::FreeChestUpdateCooldownEvent(secondsLeft()));
}

}  // namespace client::chests::models
