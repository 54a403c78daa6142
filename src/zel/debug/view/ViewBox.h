#pragma once
#include <cstdint>
#include <memory>
#include <string>

#include "base/geom/Rectangle.h"
#include "zel/debug/view/ViewItem.h"

namespace platform::drawing {
class DisplayContainer;
class Shape;
class TextField;
}  // namespace platform::drawing

namespace zel::debug::view {

// What all controls look like: a box with a text in its middle, two cells high.
class ViewBox : public ViewItem {
public:
    void createDisplay(DebugView& view, bool flipH, bool flipV) override;
    std::shared_ptr<platform::drawing::DisplayObject> getDisplay() const override;
    void destroyDisplay() override;

protected:
    enum class Style {
        RAISED,   // white, to be pressed
        OPENING,  // the same with an arrow: something opens
        FLAT      // grey, to be read
    };

    ViewBox(std::string label, int width, Style style);

    void setLabel(std::string label);
    const std::string& label() const { return _label; }

    // The box within the control.
    base::geom::Rectangle box() const;
    virtual std::uint32_t color() const;
    void drawBacking();

    std::shared_ptr<platform::drawing::DisplayContainer> _display;

private:
    void placeLabel();

    std::string _label;
    Style _style;
    std::shared_ptr<platform::drawing::Shape> _backing;
    std::shared_ptr<platform::drawing::TextField> _text;
};

}  // namespace zel::debug::view
