#pragma once
#include <memory>

#include "base/Object.h"
#include "zel/signals/Signal.h"

namespace zel::gpustage::s2d {
class Container2d;
}
namespace zel::gpustage::touch {
class SwipeEvent;
class TouchData;
}  // namespace zel::gpustage::touch

namespace zel::ui::control {

// The finger that came down on something, followed wherever it goes until it is lifted. No other finger counts.
class HeldFinger : public base::Object {
public:
    signals::Signal<const gpustage::touch::SwipeEvent&> signalMoved;
    signals::Signal<const gpustage::touch::SwipeEvent&> signalLifted;  // it is let go by then

    void hold(const gpustage::touch::SwipeEvent& event);
    void letGo();
    bool isHeld() const { return !_touch.expired(); }
    double scale() const { return _scale; }  // pixels a layout unit, when it came down

private:
    void rootTouchH(const gpustage::touch::SwipeEvent& event);

    std::weak_ptr<gpustage::touch::TouchData> _touch;
    std::weak_ptr<gpustage::s2d::Container2d> _root;  // hears of all fingers, wherever they are
    double _scale = 1;
};

}  // namespace zel::ui::control
