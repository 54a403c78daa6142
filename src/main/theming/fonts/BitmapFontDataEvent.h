#pragma once
#include "main/theming/fonts/BitmapFontModel.h"

namespace client::theming::fonts {

// Offers a glyph set to the text styles, as the font "BITMAPTEXT2D_" and its id.
class BitmapFontDataEvent : public Event {
public:
    static constexpr EventType<BitmapFontDataEvent> REGISTER{"RegisterBitmapFontEvent_REGISTER"};

    BitmapFontDataEvent(EventType<BitmapFontDataEvent> type, std::string fontIDName, BitmapFontModel::GlyphSet glyphs)
        : Event(type), fontIDName(std::move(fontIDName)), bitmapTextData(std::move(glyphs)) {}

    Value fields() const override { return Value::object({{"fontIDName", fontIDName}}); }

    const std::string fontIDName;
    const BitmapFontModel::GlyphSet bitmapTextData;
};

}  // namespace client::theming::fonts
