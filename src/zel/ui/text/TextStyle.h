#pragma once
#include <memory>
#include <optional>

#include "zel/font/FontItem.h"

namespace zel::ui::text {

// How a text looks: font, size, colour, filters. A style is a handle: its copies share one format and one list of
// filters, and whoever changes these changes them for every later user.
class TextStyle {
public:
    using Font = std::shared_ptr<const font::FontItem>;
    using Filters = std::optional<platform::drawing::FilterList>;

    // What is left out keeps the value that a text already has; an empty list of filters takes them away.
    TextStyle(Font font, double size, std::uint32_t color, Filters filters = std::nullopt, bool underline = false,
              std::optional<std::string> align = std::nullopt, std::optional<double> leading = std::nullopt)
        : _font(std::move(font)),
          _look(std::make_shared<Look>(Look{
              {.size = size, .color = color, .underline = underline, .align = std::move(align), .leading = leading},
              std::move(filters)})) {
        _font->processFormat(_look->format);
        if (_look->filters) _font->processFilters(*_look->filters);
    }

    platform::drawing::TextFormat& getFormat() const { return _look->format; }
    Filters& getFilters() const { return _look->filters; }
    void setFilters(platform::drawing::FilterList filters) const { _look->filters = std::move(filters); }
    const Font& getFont() const { return _font; }

private:
    struct Look {
        platform::drawing::TextFormat format;
        Filters filters;
    };

    Font _font;
    std::shared_ptr<Look> _look;
};

}  // namespace zel::ui::text
