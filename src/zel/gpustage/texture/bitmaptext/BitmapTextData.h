#pragma once
#include <memory>
#include <optional>
#include <string>
#include <unordered_map>

#include "platform/drawing/Filter.h"
#include "zel/gpustage/texture/bitmaptext/BitmapTextChar.h"

namespace platform::drawing {
class TextField;
}
namespace zel::gpustage::texture {
class TextureGroup;
}
namespace zel::ui::text {
class TextStyle;
}

namespace zel::gpustage::texture::bitmaptext {

// The characters of one text style, each drawn once into a texture, for texts that change often. A second set of them,
// drawn with other filters, may lie behind the first. The textures live as long as their group.
class BitmapTextData {
public:
    static constexpr const char* NUMERIC = "1234567890";
    static constexpr const char* ALPHA_LOWER = "abcdefghijklmnopqrstuvwxyz";
    static constexpr const char* ALPHA_UPPER = "ABCDEFGHIJKLMNOPQRSTUVWXYZ";
    static constexpr const char* PUNCUTATION = "!@#$%^&*()_,.<>/ ";
    static constexpr const char* ALPHA_NUMERIC_PUNCTUATION =
        "abcdefghijklmnopqrstuvwxyzABCDEFGHIJKLMNOPQRSTUVWXYZ1234567890!@#$%^&*()_,.<>/ ";

    using Filters = platform::drawing::FilterList;

    // The style's own format is aligned left from now on.
    BitmapTextData(std::shared_ptr<TextureGroup> textureGroup, const ui::text::TextStyle& style,
                   const std::string& charset = {}, std::optional<Filters> bgFilters = std::nullopt);

    void addCharset(const std::string& charset);
    void renderCharset(const std::string& charset, bool bgFilter);

    // Null for a character that was never added. Good for as long as this lives.
    const BitmapTextChar* getChar(char32_t charCode) const { return find(_chars, charCode); }
    const BitmapTextChar* getBgChar(char32_t charCode) const { return find(_bgChars, charCode); }
    bool hasBgFilter() const { return _bgFilters.has_value(); }
    double getLineHeight() const;
    const std::shared_ptr<TextureGroup>& textureAllocator() const { return _textureGroup; }

private:
    using Chars = std::unordered_map<char32_t, BitmapTextChar>;
    static const BitmapTextChar* find(const Chars& chars, char32_t charCode);

    std::shared_ptr<TextureGroup> _textureGroup;
    std::shared_ptr<platform::drawing::TextField> _textField;  // of all glyphs
    Filters _filters;
    std::optional<Filters> _bgFilters;
    Chars _chars;
    Chars _bgChars;
};

}  // namespace zel::gpustage::texture::bitmaptext
