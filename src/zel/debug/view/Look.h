#pragma once
#include <cstdint>
#include <memory>
#include <string>

#include "base/geom/Point.h"
#include "base/geom/Rectangle.h"

namespace platform::drawing {
class DisplayObject;
class Shape;
class TextField;
}  // namespace platform::drawing
namespace platform::window {
struct PointerEvent;
}

// What the controls of the debug menu have in common to the eye and to the finger.
namespace zel::debug::view::look {

constexpr double GRID = 35;  // one cell, in the menu's own units
constexpr double INSET = 5;  // from a control's cells to its box
constexpr double CORNER = 10;
constexpr std::uint32_t BLACK = 0x000000;
constexpr std::uint32_t WHITE = 0xFFFFFF;
constexpr std::uint32_t GREY = 0x666666;
constexpr std::uint32_t GREEN = 0x99FF99;
constexpr std::uint32_t VELVET = 0x2B0A24;

// The velvet setting of a box, which keeps it legible over any picture.
void drawSetting(platform::drawing::Shape& shape, const base::geom::Rectangle& box);
void drawBox(platform::drawing::Shape& shape, const base::geom::Rectangle& box, std::uint32_t color, double alpha);
void drawOutline(platform::drawing::Shape& shape, const base::geom::Rectangle& box);

std::shared_ptr<platform::drawing::TextField> makeText(std::uint32_t color);
// Shows the text around `middle`, smaller where it would be wider than `width`.
void setText(platform::drawing::TextField& field, const std::string& text, const base::geom::Point& middle,
             double width);

// A release on the object that was pressed.
bool isClick(const platform::drawing::DisplayObject& pressed, const platform::window::PointerEvent& event);

}  // namespace zel::debug::view::look
