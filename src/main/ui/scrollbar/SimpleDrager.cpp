/*
 * Turns a held finger's moves into steps, and its last average speed into further, shrinking steps
 * after it lifts. Both leave through signalDragged, so the listener needn't tell them apart.
 */
#include "main/ui/scrollbar/SimpleDrager.h"

#include "zel/gpustage/touch/TouchData.h"

namespace client::ui::scrollbar {

void SimpleDrager::init(UIObject& area) {
    area.getDisplay()->setTouch(true, false);
    area.getDisplay()->signalTouch.add(this, &SimpleDrager::areaTouchH);
    _finger->signalMoved.add(this, &SimpleDrager::movedH);
    _finger->signalLifted.add(this, [this] {
        constexpr auto REST = 100ms;  // a finger that lies still lets go of what it holds
        if (platform::Clock::now() - _movedAt > REST) _speed = {};
    });
}

void SimpleDrager::enabled(bool enabled) {
    _enabled = enabled;
    stop();
}

void SimpleDrager::stop() {
    _finger->letGo();
    _speed = {};
}

void SimpleDrager::areaTouchH(const SwipeEvent& event) {
    if (event.getType() != SwipeEvent::DOWN || !_enabled) return;
    _finger->hold(event);
    _speed = {};  // a finger catches what coasts
    // The first move is measured from where the finger came down.
    _position = event.getTouchData().getCurrentPosition();
}

void SimpleDrager::movedH(const SwipeEvent& event) {
    const Point position = event.getTouchData().getCurrentPosition();
    const Point way = position - std::exchange(_position, position);
    _speed = event.getTouchData().calcDeltaAverage();
    _movedAt = platform::Clock::now();
    signalDragged.dispatch(way);
}

void SimpleDrager::tick(double dt) {
    constexpr double SLOWEST = 6;
    constexpr double FRICTION = 0.95;  // a tick
    if (_finger->isHeld() || std::hypot(_speed.x, _speed.y) < SLOWEST) return;
    // Sends the old speed's share and keeps the reduced one: 600 at a dt of 0.02 gives 12 pixels
    // and leaves 570. The loss is per tick, whatever dt is.
    signalDragged.dispatch(std::exchange(_speed, _speed * FRICTION) * dt);
}

}  // namespace client::ui::scrollbar
