#pragma once
#include <cstdint>
#include <memory>
#include <string>
#include <string_view>

#include "base/Value.h"
#include "platform/drawing/Filter.h"

namespace platform::drawing {
struct TextFormat;
}
namespace zel::font {
class FontItem;
}
namespace zel::layout::core {
class UIObject;
}

namespace zel::ui::text {

class ITextAutoStyler;

// A text on the screen, whatever draws it. getUI() is its place in the layout.
class IText {
public:
    virtual ~IText() = default;

    virtual void setFilter(const platform::drawing::FilterList& filters) = 0;
    virtual void redraw() = 0;
    virtual void setFormat(const platform::drawing::TextFormat& format, const font::FontItem& font,
                           bool forAnimation = false) = 0;

    virtual void setText(const std::string& text) = 0;
    virtual std::string getText() const = 0;
    virtual void setVisible(bool visible) = 0;
    virtual void setColor(std::uint32_t color) = 0;  // 0xRRGGBB
    virtual std::shared_ptr<layout::core::UIObject> getUI() = 0;

    // Whoever owns the text stops the styling with it.
    virtual std::shared_ptr<ITextAutoStyler> getAutoStyler() const = 0;
    virtual void setAutoStyler(std::shared_ptr<ITextAutoStyler> autoStyler) = 0;

    virtual void setDynamicProperty(std::string_view key, const base::Value& value) = 0;
    virtual base::Value getDynamicProperty(std::string_view key) const = 0;
};

}  // namespace zel::ui::text
