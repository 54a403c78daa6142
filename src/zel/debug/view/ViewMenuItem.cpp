/*
 * Shows one entry of an open list, moves it while the list scrolls and runs its command on a
 * click. Its place is a resting position plus the current drag: offsetY() moves the display only,
 * and rest() makes that the new resting position.
 */
#include "zel/debug/view/ViewMenuItem.h"

#include "platform/drawing/DisplayContainer.h"
#include "platform/drawing/Shape.h"
#include "platform/drawing/TextField.h"
#include "zel/debug/Debugger.h"
#include "zel/debug/view/Look.h"

namespace zel::debug::view {

using platform::drawing::DisplayContainer;
using platform::drawing::Shape;

std::shared_ptr<DisplayContainer> ViewMenuItem::createDisplay(double width, double height, double y) {
    _display = base::create<DisplayContainer>();
    const auto box = base::create<Shape>();
    look::drawBox(*box, {0, 0, width, height}, look::VELVET, 0.9);  // hides the labels below
    // White over velvet, each at 0.9, lets only a hundredth of what is below through.
    look::drawBox(*box, {0, 0, width, height}, look::WHITE, 0.9);
    look::drawOutline(*box, {0, 0, width, height});
    const auto text = look::makeText(look::BLACK);
    look::setText(*text, _label, {width / 2, height / 2}, width);
    _display->addChild(box);
    _display->addChild(text);
    _display->signalPointer.add(this, &ViewMenuItem::pointerH);
    _display->y = _restingY = y;
    return _display;
}

void ViewMenuItem::offsetY(double distance) {
    // Counted from the resting position, not the last one, so moves don't add up: resting at 60, a
    // distance of 25 gives 35.
    if (_display) _display->y = _restingY - distance;
}

void ViewMenuItem::rest() {
    if (_display) _restingY = _display->y;
}

void ViewMenuItem::pointerH(const platform::window::PointerEvent& event) {
    if (!look::isClick(*_display, event)) return;
    Debugger::instance().runCommand(_command);
    signalClicked.dispatch(*this);
}

}  // namespace zel::debug::view
