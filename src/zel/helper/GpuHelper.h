#pragma once
#include <cstdint>
#include <memory>

namespace platform::drawing {
class DisplayObject;
}
namespace zel::gpustage::s2d {
class Quad2d;
}
namespace zel::gpustage::texture {
class CoreTexture;
class TextureGroup;
}  // namespace zel::gpustage::texture
namespace zel::gpustage::texture::source {
class TextureSourceI;
}

namespace zel::helper {

// Makes quads of what there is to show, each with the pivot of its source: its position is where the drawing's own
// origin lies. Whatever is drawn here gets a new texture, in the group given; nothing is kept by colour or drawing.
class GpuHelper {
public:
    using Quad = std::shared_ptr<gpustage::s2d::Quad2d>;
    using Texture = std::shared_ptr<gpustage::texture::CoreTexture>;
    using Source = std::shared_ptr<gpustage::texture::source::TextureSourceI>;
    using Display = std::shared_ptr<platform::drawing::DisplayObject>;
    using TextureGroup = gpustage::texture::TextureGroup;

    static Quad quad2dFromTexture(Texture texture);
    static Quad quad2dFromSource(Source source, TextureGroup& textureGroup);
    static Quad quad2dFromDisplay(Display display, TextureGroup& textureGroup);
    // Drawn at the scale that makes it so high.
    static Quad quad2dFromFixedHeightDisplay(Display display, double requiredHeight, TextureGroup& textureGroup);

    // Their borders keep their size when they are stretched; the slices are measured in the units of the source.
    static Quad quadSlice2dFromTexture(Texture texture, double sliceL, double sliceT, double sliceR, double sliceB);
    static Quad quadSlice2dFromSource(Source source, double sliceL, double sliceT, double sliceR, double sliceB,
                                      TextureGroup& textureGroup);
    static Quad quadSlice2dFromDisplay(Display display, double sliceL, double sliceT, double sliceR, double sliceB,
                                       TextureGroup& textureGroup);

    static Quad colorQuad(TextureGroup& textureGroup, std::uint32_t color, double alpha = 1);  // made to be stretched
    static Quad solidMask(TextureGroup& textureGroup, double width, double height);

    static Quad scaleQuadToHeight(Quad quad, double height);  // the same quad
};

}  // namespace zel::helper
