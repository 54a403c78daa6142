/*
 * Draws each character of a charset into a texture and notes the edges of its quad as seen from
 * the pen. One text field, set up in the constructor, serves all glyphs: every source holds on to
 * it and puts its own character back before it draws. With background filters a second set is
 * made, kept in a map of its own.
 */
#include "zel/gpustage/texture/bitmaptext/BitmapTextData.h"

#include "base/Text.h"
#include "platform/drawing/TextField.h"
#include "zel/gpustage/texture/TextureGroup.h"
#include "zel/gpustage/texture/bitmaptext/BitmapTextSource.h"
#include "zel/ui/text/TextStyle.h"

namespace zel::gpustage::texture::bitmaptext {

BitmapTextData::BitmapTextData(std::shared_ptr<TextureGroup> textureGroup, const ui::text::TextStyle& style,
                               const std::string& charset, std::optional<Filters> bgFilters)
    : _textureGroup(std::move(textureGroup)),
      _textField(base::create<platform::drawing::TextField>()),
      _filters(style.getFilters().value_or(Filters{})),
      _bgFilters(std::move(bgFilters)) {
    style.getFormat().align = "left";
    _textField->setDefaultFormat(style.getFormat());
    _textField->setAutoSize("left");
    // BitmapTextSource reads this flag to choose how it measures a character and whether the
    // picture may be rotated.
    _textField->setEmbedded(!style.getFont()->isDeviceFont());
    addCharset(charset);
}

void BitmapTextData::addCharset(const std::string& charset) {
    if (_bgFilters) renderCharset(charset, true);
    renderCharset(charset, false);
}

void BitmapTextData::renderCharset(const std::string& charset, bool bgFilter) {
    // A character that is added again gets a new source and texture, which replace those in its
    // entry.
    for (char32_t charCode : base::text::decode(charset)) {
        const Filters& filters = bgFilter ? _bgFilters.value_or(Filters{}) : _filters;
        const auto source = std::make_shared<BitmapTextSource>(_textField, charCode, filters);
        // The pivot is the pen's place within the picture, so its negative is the left edge: a
        // pivot of 3 and a width of 12 give boundL -3 and boundR 9.
        const double left = -source->getPivotX();
        const double top = -source->getPivotY();
        (bgFilter ? _bgChars : _chars)[charCode] = {.charWidth = source->getCharWidth(),
                                                    .charHeight = source->getCharHeight(),
                                                    .boundL = left,
                                                    .boundT = top,
                                                    .boundR = left + source->getWidth(),
                                                    .boundB = top + source->getHeight(),
                                                    .texture = _textureGroup->createTexture(source)};
    }
}

// The pointer outlasts later additions, because an unordered_map does not move its elements when
// it grows.
const BitmapTextChar* BitmapTextData::find(const Chars& chars, char32_t charCode) {
    const auto found = chars.find(charCode);
    return found == chars.end() ? nullptr : &found->second;
}

double BitmapTextData::getLineHeight() const {
    // The format's leading alone, without the height of the characters; 0 if the format sets none.
    return _textField->defaultFormat().leading.value_or(0);
}

}  // namespace zel::gpustage::texture::bitmaptext
