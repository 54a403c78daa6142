/*
 * Finds entries of the staff's menu by their label and touches them through the Program. The
 * menu's display tree is searched for a text field with exactly that text, and its middle is
 * brought from the field's own coordinates to layout units. Each press searches anew, so an entry
 * that has moved since the last touch is still hit.
 */
#pragma once
#include "platform/drawing/DisplayContainer.h"
#include "platform/drawing/TextField.h"
#include "support/Program.h"
#include "zel/debug/view/DebugView.h"

namespace support {

// The player's finger on the staff's menu, for a program whose server has had setStaff(true).
class StaffMenu {
public:
    explicit StaffMenu(Program& program) : _program(program) {}

    bool isOpen() const { return Core::debugView && Core::debugView->getDisplay(); }
    bool shows(const std::string& label) const { return find(label).has_value(); }
    void toggle() { _program.key("Menu"); }

    // Of the frontmost control or entry with this label.
    Point placeOf(const std::string& label) const {
        // Nothing is waited for: a closed menu or an unknown label throws at once, before any
        // touch.
        if (const auto place = find(label)) return *place;
        throw Stuck("The staff's menu has no \"" + label + "\"");
    }
    void press(const std::string& label) { _program.tapAt(placeOf(label)); }
    void choose(const std::string& menu, const std::string& entry) {
        press(menu);
        press(entry);  // the first touch on a list only scrolls it
        press(entry);
    }

private:
    std::optional<Point> find(const std::string& label) const {
        const auto pixels = isOpen() ? findIn(*Core::debugView->getDisplay(), label) : std::nullopt;
        // The display tree is in pixels, while tapAt() takes layout units and multiplies by the
        // same scale.
        return pixels ? std::optional(Point{pixels->x / Core::dpiScale, pixels->y / Core::dpiScale}) : std::nullopt;
    }

    static std::optional<Point> findIn(const platform::drawing::DisplayObject& object, const std::string& label) {
        std::optional<Point> found;
        if (const auto* field = dynamic_cast<const platform::drawing::TextField*>(&object)) {
            if (field->text() == label) found = Point{field->textWidth() / 2, field->textHeight() / 2};
        } else if (const auto* container = dynamic_cast<const platform::drawing::DisplayContainer*>(&object)) {
            // Later children lie in front, so the search runs from the last to the first and stops
            // at the first hit.
            for (std::size_t i = container->numChildren(); i > 0 && !found; --i) {
                found = findIn(*container->childAt(i - 1), label);
            }
        }
        // Each level applies its own matrix on the way back up. A middle of (20, 10) in a field
        // moved by (100, 50) becomes (120, 60) in its parent.
        return found ? std::optional(object.matrix().transform(*found)) : std::nullopt;
    }

    // Held by reference, so the program must outlive this.
    Program& _program;
};

}  // namespace support
