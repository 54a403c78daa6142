#pragma once
#include <cstdint>
#include <optional>

#include "base/Value.h"
#include "zel/gpustage/DisplaySrcInfo.h"

namespace zel::gpustage::texture::source {

// What a texture shows and how big it is, in layout units. Every texture handle shares its source. The pivot is the
// place of the source's own origin, measured from the top-left corner of its image.
class TextureSourceI {
public:
    // Bits of the usage hint.
    static constexpr std::uint32_t DYNAMIC = 1;
    static constexpr std::uint32_t PACKED = 2;
    static constexpr std::uint32_t COMPRESSED = 4;
    static constexpr std::uint32_t FILLED = 8;
    static constexpr std::uint32_t FILE = 16;
    static constexpr std::uint32_t CLAMPED = 32;

    TextureSourceI() = default;
    TextureSourceI(const TextureSourceI&) = delete;
    TextureSourceI& operator=(const TextureSourceI&) = delete;
    virtual ~TextureSourceI() = default;

    double textureWidthCap = 0;  // pixels; 0: no cap
    double textureHeightCap = 0;

    virtual double getWidth() const { return 0; }
    virtual double getHeight() const { return 0; }
    virtual double getPivotX() const { return 0; }
    virtual double getPivotY() const { return 0; }
    virtual double getScale() const { return 0; }  // pixels a unit, of a source whose pixels exist already
    virtual std::uint32_t getUsageHint() const { return 0; }
    virtual base::Value getDebugInfo() const;
    virtual std::optional<DisplaySrcInfo> getSrcInfo() const { return std::nullopt; }
};

}  // namespace zel::gpustage::texture::source
