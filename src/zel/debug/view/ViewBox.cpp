/*
 * Builds and redraws the box and text that the menu's controls consist of. The parts exist from
 * createDisplay() to destroyDisplay(), while label and style stay for the next showing. Changes in
 * between are kept without drawing, and createDisplay() picks them up.
 */
#include "zel/debug/view/ViewBox.h"

#include "platform/drawing/DisplayContainer.h"
#include "platform/drawing/Shape.h"
#include "platform/drawing/TextField.h"
#include "zel/debug/view/Look.h"

namespace zel::debug::view {

namespace {

constexpr int HEIGHT = 2;
constexpr double ARROW_ROOM = 10;
constexpr double ARROW_PLACE = 8;  // from the right

}  // namespace

using base::geom::Point;
using base::geom::Rectangle;

ViewBox::ViewBox(std::string label, int width, Style style)
    : ViewItem(width, HEIGHT), _label(std::move(label)), _style(style) {}

Rectangle ViewBox::box() const {
    return Rectangle{0, 0, getWidth() * look::GRID, getHeight() * look::GRID}.inflated(-look::INSET, -look::INSET);
}

std::uint32_t ViewBox::color() const {
    return _style == Style::FLAT ? look::GREY : look::WHITE;
}

void ViewBox::createDisplay(DebugView& view, bool flipH, bool flipV) {
    ViewItem::createDisplay(view, flipH, flipV);
    _display = base::create<platform::drawing::DisplayContainer>();
    _backing = base::create<platform::drawing::Shape>();
    _text = look::makeText(_style == Style::FLAT ? look::WHITE : look::BLACK);
    // The backing goes in first, so that the text lies over it.
    _display->addChild(_backing);
    _display->addChild(_text);
    drawBacking();
    placeLabel();
}

std::shared_ptr<platform::drawing::DisplayObject> ViewBox::getDisplay() const {
    return _display;
}

void ViewBox::destroyDisplay() {
    _display = nullptr;
    _backing = nullptr;
    _text = nullptr;
}

void ViewBox::drawBacking() {
    // A register can change while the control isn't shown, and then there is nothing to draw on.
    if (!_backing) return;
    const Rectangle area = box();
    // Without this, each redraw would lay its translucent fills over the old ones.
    _backing->clear();
    look::drawSetting(*_backing, area);
    look::drawBox(*_backing, area, color(), _style == Style::FLAT ? 0.7 : 0.8);
    if (_style != Style::FLAT) look::drawOutline(*_backing, area);
    if (_style == Style::OPENING) {
        const Point at{area.width - ARROW_PLACE, area.y + area.height / 2};
        _backing->fill(look::BLACK);
        _backing->drawPolygon({{at.x - 5, at.y - 5}, {at.x - 5, at.y + 5}, {at.x + 5, at.y}});
    }
}

void ViewBox::setLabel(std::string label) {
    _label = std::move(label);
    placeLabel();
}

void ViewBox::placeLabel() {
    if (!_text) return;
    const double arrow = _style == Style::OPENING ? ARROW_ROOM : 0;
    const Rectangle area = box();
    // The middle moves left by half the arrow's room. A control 4 cells wide has a box from 5 to
    // 135 and an arrow from 117 to 127; its text is centred at 65 and given 110.
    look::setText(*_text, _label, {(getWidth() * look::GRID - arrow) / 2, area.y + area.height / 2},
                  area.width - 2 * arrow);
}

}  // namespace zel::debug::view
