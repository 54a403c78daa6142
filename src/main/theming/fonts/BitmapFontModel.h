#pragma once
#include "Vocabulary.h"

namespace client::theming::fonts {

// The glyphs that exist as textures already, by the names under which text styles ask for them. The first to take a
// name keeps it, until the group that holds its glyphs is cleared.
class BitmapFontModel : public Object {
public:
    using BinaryFont = std::shared_ptr<const zel::gpustage::texture::allocator::atlas::BinaryBitmapFont>;
    using GlyphSet = std::shared_ptr<zel::gpustage::texture::bitmaptext::BitmapTextData>;

    void registerBinaryBitmapFont(const std::string& name, TextureGroup& group);  // if the group's atlas has it
    void registerBitmapTextData(const std::string& id, const GlyphSet& glyphs);

    // Null if there is none.
    BinaryFont getBinaryBitmapFont(std::string_view name) const;
    GlyphSet getBitmapTextData(std::string_view id) const;

private:
    struct BinaryBitmapFontSource {
        const TextureGroup* textureGroup;
        BinaryFont bitmapBinaryFont;
    };

    void groupClearedH(TextureGroup& group);

    std::map<std::string, BinaryBitmapFontSource, std::less<>> _registeredBinaryBitmapFonts;
    std::map<std::string, GlyphSet, std::less<>> _registeredBitmapFontDatas;
};

}  // namespace client::theming::fonts
