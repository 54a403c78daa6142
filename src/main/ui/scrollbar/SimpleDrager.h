#pragma once
#include "Vocabulary.h"

namespace client::ui::scrollbar {

// Reports a finger that comes down on an area, wherever it goes from there, in pixels of the stage. It moves nothing:
// its owner adds the deltas up, and ticks it if the motion is to coast on.
class SimpleDrager : public Object {
public:
    enum class Action {
        START,   // where the finger came down
        DELTA,   // how far it has moved since the last report
        GLOBAL,  // where it is now
        UP,      // any finger has lifted, dragging or not; may come twice
    };

    Signal<Action, Point> dragSignal;

    void init(UIObject& area, bool inertia);           // makes it touchable, without blocking what lies below
    void initBounds(Container2d& area, bool inertia);  // leaves that, and enabled(), to the owner
    void enabled(bool enabled) { _enabled = enabled, _dragging &= enabled; }
    void tick(double dt);
    void destroy() { endConnections(); }

protected:
    virtual void bgndTouchH(const SwipeEvent& event);
    virtual void globalTouchH(const SwipeEvent& event);

    bool _enabled = false;
    bool _dragging = false;
    Point _previousPosition;

private:
    void listenTo(Display2d& area, bool inertia);
    Point moveTo(Point position);
    void release();

    bool _inertia = false;
    bool _decelerating = false;
    Point _lastDelta;
};

}  // namespace client::ui::scrollbar
