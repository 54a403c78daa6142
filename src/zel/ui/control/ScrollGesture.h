#pragma once
#include <memory>
#include <optional>

#include "base/Object.h"
#include "base/geom/Point.h"
#include "zel/signals/Signal.h"
#include "zel/ui/control/HeldFinger.h"

namespace zel::gpustage::touch {
class SwipeEvent;
}
namespace zel::layout::core {
class UIBox;
}

namespace zel::ui::control {

// A finger that drags a vertical list, and the glide after a flick. Positions count lines.
class ScrollGesture : public base::Object {
public:
    signals::Signal<const gpustage::touch::SwipeEvent&> signalPressed;  // on its area; the owner calls press()
    signals::Signal<double> signalMoved;                                // where the finger has taken the list
    signals::Signal<> signalSwiped;                                     // it moves sideways: the list stays
    signals::Signal<const gpustage::touch::SwipeEvent&> signalReleased;

    bool ignoresSwipes = false;  // sideways moves don't drag
    bool isEnabled = true;       // otherwise the finger's moves and its release go unseen

    // Takes the touches within the box's size.
    void listenTo(layout::core::UIBox& box, bool isTouchable);

    void press(const gpustage::touch::SwipeEvent& event, double position, double lineSize);
    void letGo();
    bool isHeld() const { return _start.has_value(); }

    // The next position of a glide; none when the list rests or is held.
    std::optional<double> glide(double position, double dt);
    void stop() { _speed = 0; }

protected:
    void setUp() override;

private:
    void areaTouchH(const gpustage::touch::SwipeEvent& event);
    void movedH(const gpustage::touch::SwipeEvent& event);
    void liftedH(const gpustage::touch::SwipeEvent& event);

    const std::shared_ptr<HeldFinger> _finger = base::create<HeldFinger>();
    std::optional<base::geom::Point> _start;  // in pixels
    double _startPosition = 0;
    double _linePixels = 1;
    double _speed = 0;  // lines a second
    bool _hasMoved = false;
};

}  // namespace zel::ui::control
