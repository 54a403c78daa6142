#pragma once
#include <cstdint>
#include <memory>
#include <unordered_map>

namespace zel::gpustage::texture {
class CoreTexture;
}

namespace zel::gpustage::texture::allocator::atlas {

// A glyph: the edges of its quad seen from the pen, in the font's units, and those of its picture, from 0 to 1 across
// the font's texture.
struct BinaryBitmapFontChar {
    double boundL = 0;
    double boundT = 0;
    double boundR = 0;
    double boundB = 0;
    double uvL = 0;
    double uvT = 0;
    double uvR = 0;
    double uvB = 0;
    double advance = 0;
};

// A bitmap font as an atlas file brings it. Its glyphs stand in one texture, which is the atlas's.
class BinaryBitmapFont {
public:
    BinaryBitmapFont(std::shared_ptr<CoreTexture> texture, double lineSpacing, double baseSize)
        : _texture(std::move(texture)), _lineSpacing(lineSpacing), _baseSize(baseSize) {}

    void addChar(std::int32_t code, const BinaryBitmapFontChar& glyph) { _chars[code] = glyph; }
    void addKerning(std::int32_t previous, std::int32_t code, double amount) {
        _kerning[pair(previous, code)] = amount;
    }

    const std::shared_ptr<CoreTexture>& getTexture() const { return _texture; }
    double getLineSpacing() const { return _lineSpacing; }
    double getBaseSize() const { return _baseSize; }
    const BinaryBitmapFontChar* getChar(std::int32_t code) const {  // null if there is none
        const auto found = _chars.find(code);
        return found == _chars.end() ? nullptr : &found->second;
    }
    double getKerning(std::int32_t previous, std::int32_t code) const {
        const auto found = _kerning.find(pair(previous, code));
        return found == _kerning.end() ? 0 : found->second;
    }

private:
    static std::uint64_t pair(std::int32_t previous, std::int32_t code) {
        return std::uint64_t(std::uint32_t(previous)) << 32 | std::uint32_t(code);
    }

    std::shared_ptr<CoreTexture> _texture;
    double _lineSpacing;
    double _baseSize;
    std::unordered_map<std::int32_t, BinaryBitmapFontChar> _chars;
    std::unordered_map<std::uint64_t, double> _kerning;
};

}  // namespace zel::gpustage::texture::allocator::atlas
