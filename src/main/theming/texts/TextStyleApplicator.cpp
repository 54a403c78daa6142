/*
 * Applies a row of a text style sheet to a text, and answers what font or colour an id has without
 * touching any text. Both answers come from one search that prefers the theme's sheet to the
 * global one.
 */
#include "main/theming/texts/TextStyleApplicator.h"

namespace client::theming::texts {

void TextStyleApplicator::applyStyleFromStyleSheet(IText& text, std::string_view id, const StyleDocument& sheet) const {
    const auto* const element = sheet.element(id);
    if (!element) return;
    _applicator.applyToUIObject(*element, *text.getUI());
    text.redraw();  // filters and fitting show with the next drawing only
}

std::optional<std::string> TextStyleApplicator::getFontFromStyleSheetElement(std::string_view id) const {
    const Value* const font = attribute(id, "font");
    return font ? std::optional(font->toText()) : std::nullopt;
}

std::optional<std::uint32_t> TextStyleApplicator::getColorFromStyleSheetElement(std::string_view id) const {
    const Value* const color = attribute(id, "color");
    return color ? std::optional(base::number::toUint32(color->toNumber())) : std::nullopt;
}

// Searches by attribute, not by row: if the theme's row has a colour but no font, the font still
// comes from the global row. The result points into the sheet and is not the caller's to keep.
const Value* TextStyleApplicator::attribute(std::string_view id, const char* name) const {
    for (const StyleDocument* sheet : {&_themeStyleSheet, &_globalStyleSheet}) {
        const auto* const element = sheet->element(id);
        if (element && element->properties.has(name)) return &element->properties[name];
    }
    return nullptr;
}

}  // namespace client::theming::texts
