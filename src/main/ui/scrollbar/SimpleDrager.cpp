#include "main/ui/scrollbar/SimpleDrager.h"

#include "main/Core.h"
#include "zel/gpustage/GpuStage.h"
#include "zel/gpustage/touch/TouchData.h"

namespace client::ui::scrollbar {

void SimpleDrager::init(UIObject& area, bool inertia) {
    _enabled = true;
    _previousPosition = {};
    area.getDisplay()->setTouch(true, false);
    listenTo(*area.getDisplay(), inertia);
}

void SimpleDrager::initBounds(Container2d& area, bool inertia) {
    listenTo(area, inertia);
}

void SimpleDrager::listenTo(Display2d& area, bool inertia) {
    _inertia = inertia;
    _dragging = _decelerating = false;
    area.signalTouch.add(this, &SimpleDrager::bgndTouchH);
    Core::gpuStage->getRootContainer().signalTouch.add(this, &SimpleDrager::globalTouchH);
}

void SimpleDrager::bgndTouchH(const SwipeEvent& event) {
    if (!_enabled) return;
    const Point position = event.getTouchData().getCurrentPosition();
    if (event.getType() == SwipeEvent::DOWN) {
        _dragging = true;
        _decelerating = false;  // a finger catches what coasts
        _lastDelta = {};
        _previousPosition = position;
        dragSignal.dispatch(Action::START, position);
    } else if (event.getType() == SwipeEvent::MOVE && _dragging) {
        dragSignal.dispatch(Action::DELTA, moveTo(position));
    } else if (event.getType() == SwipeEvent::UP) {
        release();
    }
}

void SimpleDrager::globalTouchH(const SwipeEvent& event) {
    if (!_enabled) return;
    if (event.getType() == SwipeEvent::MOVE && _dragging) {
        const Hold hold(*this);
        const Point position = event.getTouchData().getCurrentPosition();
        _lastDelta = moveTo(position);
        dragSignal.dispatch(Action::DELTA, _lastDelta);
        dragSignal.dispatch(Action::GLOBAL, position);
    } else if (event.getType() == SwipeEvent::UP) {
        release();
    }
}

Point SimpleDrager::moveTo(Point position) {
    return position - std::exchange(_previousPosition, position);
}

void SimpleDrager::release() {
    _dragging = false;
    _decelerating = _inertia;
    dragSignal.dispatch(Action::UP, {});
}

void SimpleDrager::tick(double /*dt*/) {
    constexpr double SLOWEST = 0.1;  // pixels a tick
    constexpr double FRICTION = 0.95;
    _decelerating = _decelerating && std::abs(_lastDelta.x) > SLOWEST && std::abs(_lastDelta.y) > SLOWEST;
    if (_decelerating) dragSignal.dispatch(Action::DELTA, std::exchange(_lastDelta, _lastDelta * FRICTION));
}

}  // namespace client::ui::scrollbar
