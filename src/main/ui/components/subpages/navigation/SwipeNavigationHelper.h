#pragma once
#include "Vocabulary.h"

namespace client::ui::components::subpages::navigation {

// Tells of a quick flick on a node, once a touch. Its signals name where the pages are to go, not the finger.
class SwipeNavigationHelper : public Object {
public:
    // A flick is faster than `deltaThreshold` pixels a second within its first `timeThreshold`.
    explicit SwipeNavigationHelper(Display2d& display, double deltaThreshold = 500, Seconds timeThreshold = 200ms);

    Signal<> signalSwipedLeft;   // back
    Signal<> signalSwipedRight;  // forward

    void destroy() { endConnections(); }

private:
    void touchH(const SwipeEvent& event);

    const double _deltaThreshold;
    const Seconds _timeThreshold;
    bool _isArmed = false;
};

}  // namespace client::ui::components::subpages::navigation
