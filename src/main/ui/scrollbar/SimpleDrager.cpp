#include "main/ui/scrollbar/SimpleDrager.h"

#include "main/Core.h"
#include "platform/Clock.h"
#include "zel/gpustage/GpuStage.h"
#include "zel/gpustage/touch/TouchData.h"

namespace client::ui::scrollbar {

void SimpleDrager::init(UIObject& area) {
    area.getDisplay()->setTouch(true, false);
    area.getDisplay()->signalTouch.add(this, &SimpleDrager::areaTouchH);
    Core::gpuStage->getRootContainer().signalTouch.add(this, &SimpleDrager::stageTouchH);
}

void SimpleDrager::enabled(bool enabled) {
    _enabled = enabled;
    stop();
}

void SimpleDrager::stop() {
    _dragging = false;
    _speed = {};
}

void SimpleDrager::areaTouchH(const SwipeEvent& event) {
    if (event.getType() != SwipeEvent::DOWN || !_enabled) return;
    _dragging = true;
    _touch = weakFrom(&event.getTouchData());
    _speed = {};  // a finger catches what coasts
    _position = event.getTouchData().getCurrentPosition();
}

void SimpleDrager::stageTouchH(const SwipeEvent& event) {
    constexpr double REST = 100;  // milliseconds: a finger that lies still lets go of what it holds
    if (!_dragging || _touch.lock().get() != &event.getTouchData()) return;
    if (event.getType() == SwipeEvent::MOVE) {
        const Point position = event.getTouchData().getCurrentPosition();
        const Point way = position - std::exchange(_position, position);
        _speed = event.getTouchData().calcDeltaAverage();
        _movedAt = platform::Clock::now();
        signalDragged.dispatch(way);
    } else if (event.getType() == SwipeEvent::UP) {
        _dragging = false;
        if (platform::Clock::now() - _movedAt > REST) _speed = {};
    }
}

void SimpleDrager::tick(double dt) {
    constexpr double SLOWEST = 6;
    constexpr double FRICTION = 0.95;  // a tick
    if (_dragging || std::hypot(_speed.x, _speed.y) < SLOWEST) return;
    signalDragged.dispatch(std::exchange(_speed, _speed * FRICTION) * dt);
}

}  // namespace client::ui::scrollbar
