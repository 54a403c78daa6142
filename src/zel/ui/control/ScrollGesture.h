#pragma once
#include <memory>
#include <optional>

#include "base/Object.h"
#include "base/geom/Point.h"
#include "zel/signals/Signal.h"

namespace zel::gpustage {
class CoreDisplay;
}
namespace zel::gpustage::touch {
class SwipeEvent;
class TouchData;
}  // namespace zel::gpustage::touch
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

    // The finger is followed everywhere, until it is lifted.
    void press(const gpustage::touch::SwipeEvent& event, double position, double linePixels);
    void letGo();
    bool isHeld() const { return _start.has_value(); }

    // The next position of a glide; none when the list rests or is held.
    std::optional<double> glide(double position, double dt);
    void stop() { _speed = 0; }

private:
    void areaTouchH(const gpustage::touch::SwipeEvent& event);
    void rootTouchH(const gpustage::touch::SwipeEvent& event);

    std::optional<base::geom::Point> _start;           // in pixels
    std::weak_ptr<gpustage::touch::TouchData> _touch;  // the finger that pressed: no other drags
    std::weak_ptr<gpustage::CoreDisplay> _root;        // hears of all fingers, wherever they are
    double _startPosition = 0;
    double _linePixels = 1;
    double _speed = 0;  // lines a second
    bool _hasMoved = false;
};

}  // namespace zel::ui::control
