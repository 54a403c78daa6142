#pragma once
#include "Vocabulary.h"
#include "zel/ui/control/HeldFinger.h"

namespace client::ui::scrollbar {

// Tells how far a finger has dragged that came down on an area, wherever it goes from there, and coasts on after a
// flick. It moves nothing itself: its owner does, and ticks it.
class SimpleDrager : public Object {
public:
    Signal<Point> signalDragged;  // in pixels of the stage, since the last time

    void init(UIObject& area);  // makes it touchable, without blocking what lies below
    void enabled(bool enabled);
    void stop();
    void tick(double dt);

private:
    void areaTouchH(const SwipeEvent& event);
    void movedH(const SwipeEvent& event);

    bool _enabled = true;
    const std::shared_ptr<zel::ui::control::HeldFinger> _finger = create<zel::ui::control::HeldFinger>();
    Point _position;
    Point _speed;  // pixels a second
    Milliseconds _movedAt = 0ms;
};

}  // namespace client::ui::scrollbar
