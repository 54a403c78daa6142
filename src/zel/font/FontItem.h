#pragma once
#include <string>

#include "platform/drawing/Filter.h"
#include "platform/drawing/TextFormat.h"

namespace zel::font {

// A font by the family name under which texts find it: one of the program's own faces, or the device's. It takes part
// in the making of every style that uses it, and is the one place where a font may adapt them.
class FontItem {
public:
    explicit FontItem(std::string name, bool useDecent = false, bool isDeviceFont = false)
        : _name(std::move(name)), _useDecent(useDecent), _isDeviceFont(isDeviceFont) {}
    FontItem(const FontItem&) = delete;
    FontItem& operator=(const FontItem&) = delete;
    virtual ~FontItem() = default;

    const std::string& getName() const { return _name; }
    bool useDecent() const { return _useDecent; }
    bool isDeviceFont() const { return _isDeviceFont; }

    virtual void processFormat(platform::drawing::TextFormat& format) const { format.font = _name; }
    virtual void processFilters(platform::drawing::FilterList&) const {}

private:
    const std::string _name;
    const bool _useDecent;
    const bool _isDeviceFont;
};

}  // namespace zel::font
