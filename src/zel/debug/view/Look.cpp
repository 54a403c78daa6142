/*
 * Draws the boxes and fitted texts of the menu's controls and tells a click from other pointer
 * events. Nothing is kept between calls. The drawing functions add to the shape they are given, so
 * callers clear it before a redraw and go from back to front.
 */
#include "zel/debug/view/Look.h"

#include "platform/drawing/Shape.h"
#include "platform/drawing/TextField.h"

namespace zel::debug::view::look {

namespace {

constexpr double TEXT_SIZE = 20;
constexpr double TEXT_MARGIN = 6;
constexpr std::uint32_t VELVET_LIGHT = 0x5D1148;

}  // namespace

using platform::drawing::Shape;
using platform::drawing::TextField;

void drawSetting(Shape& shape, const base::geom::Rectangle& box) {
    // Grows the box by 4 of the 5 units of INSET, and the corner from 10 to 14, so that both
    // curves share a centre.
    const base::geom::Rectangle setting = box.inflated(INSET - 1, INSET - 1);
    shape.fillLinear({{VELVET_LIGHT, 0.9, 0}, {VELVET, 0.9, 1}}, {0, setting.top()}, {0, setting.bottom()});
    shape.drawRoundRect(setting, CORNER + INSET - 1);
}

void drawBox(Shape& shape, const base::geom::Rectangle& box, std::uint32_t color, double alpha) {
    shape.fill(color, alpha);
    shape.drawRoundRect(box, CORNER);
}

void drawOutline(Shape& shape, const base::geom::Rectangle& box) {
    shape.fill(BLACK, 0.8);
    shape.outlineRoundRect(box, CORNER, 2);
}

std::shared_ptr<TextField> makeText(std::uint32_t color) {
    auto field = base::create<TextField>();
    field->setDefaultFormat({.size = TEXT_SIZE, .color = color});
    field->setAutoSize("left");
    return field;
}

void setText(TextField& field, const std::string& text, const base::geom::Point& middle, double width) {
    // Back to full size first, or a short text would keep the size of a long one before it.
    field.setDefaultFormat({.size = TEXT_SIZE});
    field.setText(text);
    const double room = width - 2 * TEXT_MARGIN;
    // With a width of 130 the room is 118, so a text 236 wide goes from size 20 to 10.
    if (field.textWidth() > room) {
        field.setDefaultFormat({.size = TEXT_SIZE * room / field.textWidth()});
        field.setText(text);
    }
    field.x = middle.x - field.textWidth() / 2 - TextField::GUTTER;
    field.y = middle.y - field.textHeight() / 2 - TextField::GUTTER;
}

bool isClick(const platform::drawing::DisplayObject& pressed, const platform::window::PointerEvent& event) {
    return event.kind == platform::window::PointerEvent::UP && pressed.bounds().contains(event.position);
}

}  // namespace zel::debug::view::look
