/*
 * Watches the touches on a display and turns a fast sideways move into one signal. DOWN arms it;
 * UP or a flick disarms it until the next DOWN.
 */
#include "main/ui/components/subpages/navigation/SwipeNavigationHelper.h"

#include "zel/gpustage/touch/TouchData.h"

namespace client::ui::components::subpages::navigation {

SwipeNavigationHelper::SwipeNavigationHelper(Display2d& display, double deltaThreshold, Seconds timeThreshold)
    : _deltaThreshold(deltaThreshold), _timeThreshold(timeThreshold) {
    display.setTouch(true, false);
    display.signalTouch.add(this, &SwipeNavigationHelper::touchH);
}

void SwipeNavigationHelper::touchH(const SwipeEvent& event) {
    if (event.getType() == SwipeEvent::DOWN) _isArmed = true;
    if (event.getType() == SwipeEvent::UP) _isArmed = false;
    if (event.getType() != SwipeEvent::MOVE || !_isArmed) return;

    const double velocity = event.getTouchData().calcDeltaAverage().x;
    // With the defaults, -800 after 100 ms moves forward. A move that is too slow leaves it armed,
    // so the finger may still speed up in time.
    if (std::abs(velocity) <= _deltaThreshold || event.getTouchData().getDuration() >= _timeThreshold) return;
    _isArmed = false;
    (velocity < 0 ? signalSwipedRight : signalSwipedLeft).dispatch();
}

}  // namespace client::ui::components::subpages::navigation
