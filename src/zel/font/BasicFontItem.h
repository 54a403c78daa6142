#pragma once
#include "zel/font/FontItem.h"

namespace zel::font {

// A font that evens out a face drawn larger or smaller than others.
class BasicFontItem : public FontItem {
public:
    explicit BasicFontItem(std::string name, double sizeMuliplier = 1, bool useDecent = false,
                           bool isDeviceFont = false)
        : FontItem(std::move(name), useDecent, isDeviceFont), _sizeMultiplier(sizeMuliplier) {}

    void processFormat(platform::drawing::TextFormat& format) const override {
        FontItem::processFormat(format);
        if (format.size) *format.size *= _sizeMultiplier;
    }

private:
    const double _sizeMultiplier;
};

}  // namespace zel::font
