/*
 * Lets a gesture object drive the scroll position: presses and moves reach it through signals, and
 * tick() asks it for the glide.
 */
#include "zel/ui/control/TouchScrollControl.h"

#include "zel/gpustage/touch/SwipeEvent.h"
#include "zel/ui/control/ScrollGesture.h"

namespace zel::ui::control {

TouchScrollControl::TouchScrollControl() : _gesture(base::create<ScrollGesture>()) {}

void TouchScrollControl::setUp() {
    _gesture->signalPressed.add(this, &TouchScrollControl::pressedH);
    _gesture->signalMoved.add(this, [this](double position) { setScroll(position); });
}

void TouchScrollControl::setEnabled(bool enabled) {
    _touchEnabled = enabled;
    updateSize();
}

void TouchScrollControl::updateSize() {
    ScrollControl::updateSize();
    _gesture->listenTo(*getBox(), _touchEnabled);
}

void TouchScrollControl::pressedH(const gpustage::touch::SwipeEvent& event) {
    _gesture->press(event, getScroll(), lineSize());
}

void TouchScrollControl::tick(double dt) {
    // A held finger moves the list through signalMoved, so a hold without a glide only sends the
    // update. With neither, nothing is dispatched.
    if (const auto next = _gesture->glide(getScroll(), dt)) {
        setScroll(*next);
    } else if (!_gesture->isHeld()) {
        return;
    }
    signalUpdated.dispatch(getScroll());
}

}  // namespace zel::ui::control
