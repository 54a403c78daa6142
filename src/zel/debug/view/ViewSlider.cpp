/*
 * Turns the pointer's place across a box into a register value and paints a bar for that value's
 * share of the range. An event becomes a fraction of the width, then a stepped and clamped number,
 * which setRegister() stores before drawBar() reads it back.
 */
#include "zel/debug/view/ViewSlider.h"

#include <cmath>

#include "platform/drawing/DisplayContainer.h"
#include "platform/drawing/Shape.h"
#include "zel/debug/Debugger.h"
#include "zel/debug/view/Look.h"

namespace zel::debug::view {

using platform::drawing::Shape;
using platform::window::PointerEvent;

ViewSlider::ViewSlider(int width, const std::string& registerName, double min, double max, double step)
    : ViewBox({}, width, Style::FLAT),
      _register(*Debugger::instance().getRegister(registerName)),
      _min(min),
      _max(max),
      _step(step) {}

void ViewSlider::createDisplay(DebugView& view, bool flipH, bool flipV) {
    ViewBox::createDisplay(view, flipH, flipV);
    _bar = base::create<Shape>();
    const auto outline = base::create<Shape>();
    look::drawOutline(*outline, box());
    _display->addChild(_bar);
    _display->addChild(outline);
    _display->signalPointer.add(this, &ViewSlider::pointerH);
    drawBar();
}

void ViewSlider::pointerH(const PointerEvent& event) {
    if (event.kind != PointerEvent::DOWN && event.kind != PointerEvent::MOVE) return;
    const double fraction = (event.position.x - look::INSET) / box().width;
    const double travel = (_max - _min) * fraction;
    // Steps count from _min, and adding 0.5 before floor() picks the nearest one. From 0 to 10 in
    // steps of 4, the middle gives 5 / 4 + 0.5 = 1.75, so one step and 4. The far end gives three
    // steps and 12, which the clamp brings back to 10.
    const double value = _min + (_step == 0 ? travel : std::floor(travel / _step + 0.5) * _step);
    setRegister(std::clamp(value, _min, _max));
}

void ViewSlider::setRegister(double value) {
    _register.set(value);
    drawBar();
}

void ViewSlider::drawBar() {
    // The bar exists only after createDisplay(), but setRegister() is public and may come earlier.
    if (!_bar) return;
    const double value = _register.get().number(_min);
    // An empty range would divide by zero, so it shows no bar.
    const double part = _max > _min ? std::clamp((value - _min) / (_max - _min), 0.0, 1.0) : 0;
    const base::geom::Rectangle area = box();
    _bar->clear();
    // Ends sharply at the value, within the rounded box.
    _bar->fillLinear({{look::WHITE, 0.8, 0}, {look::WHITE, 0.8, part}, {look::WHITE, 0, part}, {look::WHITE, 0, 1}},
                     {area.left(), 0}, {area.right(), 0});
    _bar->drawRoundRect(area, look::CORNER);
}

}  // namespace zel::debug::view
