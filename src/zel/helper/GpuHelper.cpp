/*
 * Turns drawings, sources and textures into quads by a chain: a display is wrapped in a source,
 * the source becomes a texture in the given group, and the texture becomes a quad. Plain and
 * sliced quads each have such a chain, and its last step reads size and pivot from the source.
 * colorQuad() leaves that chain and sets its own size.
 */
#include "zel/helper/GpuHelper.h"

#include "platform/drawing/DisplayContainer.h"
#include "zel/gpustage/s2d/QuadSlice2d.h"
#include "zel/gpustage/texture/CoreTexture.h"
#include "zel/gpustage/texture/TextureGroup.h"
#include "zel/gpustage/texture/source/DisplaySource.h"
#include "zel/gpustage/texture/source/SolidMaskSource.h"

namespace zel::helper {

using gpustage::s2d::Quad2d;
using gpustage::s2d::QuadSlice2d;
using namespace gpustage::texture::source;

GpuHelper::Quad GpuHelper::quad2dFromTexture(Texture texture) {
    const TextureSourceI& source = *texture->getSource();
    // The size is that of the source, in whose units the pivot is given too.
    const Quad quad = base::create<Quad2d>(source.getWidth(), source.getHeight(), texture);
    quad->setPivot(source.getPivotX(), source.getPivotY());
    return quad;
}

GpuHelper::Quad GpuHelper::quad2dFromSource(Source source, TextureGroup& textureGroup) {
    return quad2dFromTexture(textureGroup.createTexture(std::move(source)));
}

GpuHelper::Quad GpuHelper::quad2dFromDisplay(Display display, TextureGroup& textureGroup) {
    return quad2dFromSource(std::make_shared<DisplaySource>(std::move(display)), textureGroup);
}

GpuHelper::Quad GpuHelper::quad2dFromFixedHeightDisplay(Display display, double requiredHeight,
                                                        TextureGroup& textureGroup) {
    // Both axes get the same scale, so the proportions stay: bounds 50 high and a required height
    // of 100 give 2. The scale remains on the caller's drawing afterwards.
    display->scaleX = display->scaleY = requiredHeight / display->bounds().height;
    // A drawing is captured without its own scale, but with that of what is in it.
    const auto scaled = base::create<platform::drawing::DisplayContainer>();
    // The container has no scale of its own, so the one just set lies inside what is captured.
    scaled->addChild(std::move(display));
    return quad2dFromDisplay(scaled, textureGroup);
}

GpuHelper::Quad GpuHelper::quadSlice2dFromTexture(Texture texture, double sliceL, double sliceT, double sliceR,
                                                  double sliceB) {
    const TextureSourceI& source = *texture->getSource();
    // The slices go in the order left, top, right, bottom, after the size they are measured
    // against.
    const Quad quad =
        base::create<QuadSlice2d>(source.getWidth(), source.getHeight(), sliceL, sliceT, sliceR, sliceB, texture);
    quad->setPivot(source.getPivotX(), source.getPivotY());
    return quad;
}

GpuHelper::Quad GpuHelper::quadSlice2dFromSource(Source source, double sliceL, double sliceT, double sliceR,
                                                 double sliceB, TextureGroup& textureGroup) {
    return quadSlice2dFromTexture(textureGroup.createTexture(std::move(source)), sliceL, sliceT, sliceR, sliceB);
}

GpuHelper::Quad GpuHelper::quadSlice2dFromDisplay(Display display, double sliceL, double sliceT, double sliceR,
                                                  double sliceB, TextureGroup& textureGroup) {
    return quadSlice2dFromSource(std::make_shared<DisplaySource>(std::move(display)), sliceL, sliceT, sliceR, sliceB,
                                 textureGroup);
}

GpuHelper::Quad GpuHelper::colorQuad(TextureGroup& textureGroup, std::uint32_t color, double alpha) {
    // The size is fixed at 4 by 4 and no pivot is set, unlike in the quads made through
    // quad2dFromTexture().
    return base::create<Quad2d>(4, 4, textureGroup.createTexture(std::make_shared<ColorSource>(color, alpha)));
}

GpuHelper::Quad GpuHelper::solidMask(TextureGroup& textureGroup, double width, double height) {
    // Size and pivot come back from the source, so width and height are handed over just once.
    return quad2dFromSource(std::make_shared<SolidMaskSource>(0, 1, width, height), textureGroup);
}

GpuHelper::Quad GpuHelper::scaleQuadToHeight(Quad quad, double height) {
    const double scale = height / quad->getHeight();
    // Changes the quad that was passed in, so whoever shares it sees the new scale. A height of 50
    // brought to 100 gives 2 on both axes.
    quad->setScale(scale, scale);
    return quad;
}

}  // namespace zel::helper
