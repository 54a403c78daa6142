/*
 * Keeps two tables of ready glyphs, one for fonts found in an atlas and one for glyph sets drawn
 * at run time. Registering fills a table and also listens for the clearing of the texture group
 * behind the glyphs, which later takes the entries out again.
 */
#include "main/theming/fonts/BitmapFontModel.h"

#include "zel/gpustage/texture/allocator/atlas/FileAtlas.h"
#include "zel/gpustage/texture/bitmaptext/BitmapTextData.h"

namespace client::theming::fonts {

void BitmapFontModel::registerBinaryBitmapFont(const std::string& name, TextureGroup& group) {
    const BinaryFont font = group.getFileAllocator().getFont(name);
    // A name that the atlas lacks leaves no entry, so a later lookup gives null.
    if (!font) return;
    _registeredBinaryBitmapFonts.try_emplace(name, BinaryBitmapFontSource{&group, font});
    group.signalTextureGroupClear.add(this, &BitmapFontModel::groupClearedH);
}

// The glyph set must not be null. If the id is taken, the earlier set stays and this one is not
// stored.
void BitmapFontModel::registerBitmapTextData(const std::string& id, const GlyphSet& glyphs) {
    _registeredBitmapFontDatas.try_emplace(id, glyphs);
    glyphs->textureAllocator()->signalTextureGroupClear.add(this, &BitmapFontModel::groupClearedH);
}

BitmapFontModel::BinaryFont BitmapFontModel::getBinaryBitmapFont(std::string_view name) const {
    const auto found = _registeredBinaryBitmapFonts.find(name);
    return found == _registeredBinaryBitmapFonts.end() ? nullptr : found->second.bitmapBinaryFont;
}

BitmapFontModel::GlyphSet BitmapFontModel::getBitmapTextData(std::string_view id) const {
    const auto found = _registeredBitmapFontDatas.find(id);
    return found == _registeredBitmapFontDatas.end() ? nullptr : found->second;
}

// Groups are compared by address, so entries of other groups stay. The names removed here are free
// to be registered again.
void BitmapFontModel::groupClearedH(TextureGroup& group) {
    std::erase_if(_registeredBinaryBitmapFonts, [&](const auto& entry) { return entry.second.textureGroup == &group; });
    std::erase_if(_registeredBitmapFontDatas,
                  [&](const auto& entry) { return entry.second->textureAllocator().get() == &group; });
}

}  // namespace client::theming::fonts
