/*
 * Turns the vertical travel of one finger into list positions and lets the list glide on
 * afterwards. A touch on the box is only reported; the owner answers with press(), and moves are
 * then measured from the position given there. Once the finger is up, the owner calls glide() with
 * the time passed to get the next position.
 */
#include "zel/ui/control/ScrollGesture.h"

#include <cmath>

#include "zel/gpustage/s2d/Container2d.h"
#include "zel/gpustage/touch/SwipeEvent.h"
#include "zel/gpustage/touch/TouchData.h"
#include "zel/layout/core/UIBox.h"

namespace zel::ui::control {

namespace {

using gpustage::touch::SwipeEvent;
using gpustage::touch::TouchData;

constexpr double THRESHOLD = 0.05;  // lines that a finger may tremble
constexpr double FRICTION = 5;      // lines a second, each second
constexpr double SLOWEST = 0.1;

}  // namespace

void ScrollGesture::setUp() {
    _finger->signalMoved.add(this, &ScrollGesture::movedH);
    _finger->signalLifted.add(this, &ScrollGesture::liftedH);
}

void ScrollGesture::listenTo(layout::core::UIBox& box, bool isTouchable) {
    gpustage::s2d::Container2d& container = *box.getContainer();
    container.setTounchBounds(base::geom::Rectangle{0, 0, box.getWidth(), box.getHeight()});
    if (isTouchable) {
        container.setTouch(true, false);  // the buttons within are touched too
        container.signalTouch.add(this, &ScrollGesture::areaTouchH);
    } else {
        container.signalTouch.remove(this, &ScrollGesture::areaTouchH);
        // A drag under way would otherwise go on, since the finger is heard through the root and
        // not through this box.
        letGo();
    }
}

void ScrollGesture::areaTouchH(const SwipeEvent& event) {
    if (event.getType() == SwipeEvent::DOWN) signalPressed.dispatch(event);
}

void ScrollGesture::press(const SwipeEvent& event, double position, double lineSize) {
    // hold() comes first, because the line size in pixels needs the scale it takes.
    _finger->hold(event);
    _start = event.getTouchData().getCurrentPosition();
    _startPosition = position;
    _linePixels = lineSize * _finger->scale();
    _hasMoved = false;
    _speed = 0;
}

void ScrollGesture::letGo() {
    _finger->letGo();
    // The speed is kept, so a moving list may still glide; stop() ends that.
    _start.reset();
}

void ScrollGesture::movedH(const SwipeEvent& event) {
    const TouchData& touch = event.getTouchData();
    if (!isEnabled) return;
    if (ignoresSwipes && touch.getDirection().starts_with("DIRECTION_HORIZONTAL")) return signalSwiped.dispatch();
    // Moving up scrolls forward: from y 300 to 200, with lines of 50 pixels, is 2 lines.
    const double travel = (_start->y - touch.getCurrentPosition().y) / _linePixels;
    // Once the list has moved, small travels count too, so the finger can bring it back to its
    // start.
    if (std::abs(travel) <= THRESHOLD && !_hasMoved) return;
    _hasMoved = true;
    _speed = -touch.calcDeltaAverage(20, 0.5).y / _linePixels;
    signalMoved.dispatch(_startPosition + travel);
}

void ScrollGesture::liftedH(const SwipeEvent& event) {
    // Done even when disabled, or isHeld() would stay true and block the glide.
    _start.reset();
    if (!isEnabled) return;
    signalReleased.dispatch(event);
}

std::optional<double> ScrollGesture::glide(double position, double dt) {
    if (isHeld() || !_hasMoved || _speed == 0) return std::nullopt;
    const double next = position + _speed * dt;
    _speed -= std::copysign(FRICTION * dt, _speed);
    if (std::abs(_speed) < SLOWEST) _speed = 0;
    return next;
}

}  // namespace zel::ui::control
