/*
 * Renders texture sources into plain bitmaps and compares the area they ink with the area they
 * were given. A caller passes render() a target rectangle that already includes the padding, then
 * the padding, the scale, and whether the picture lies on its side. Sources differ in what they do
 * with the padding: colours and fillings paint over it, while masks and drawings leave it empty.
 * shapeAt() supplies red drawings and inked() measures the result.
 */
#include <gtest/gtest.h>

#include "platform/drawing/Bitmap.h"
#include "platform/drawing/Shape.h"
#include "zel/gpustage/texture/source/ColorDisplaySource.h"
#include "zel/gpustage/texture/source/FileSource.h"
#include "zel/gpustage/texture/source/FillDisplaySource.h"
#include "zel/gpustage/texture/source/SolidMaskSource.h"

namespace zel::gpustage::texture::source {
namespace {

using base::geom::Rectangle;
using platform::drawing::Bitmap;
using platform::drawing::Shape;

// Where there is anything at all.
Rectangle inked(const Bitmap& bitmap) {
    // Starts empty and grows by one 1 x 1 cell per non-zero pixel, so width and height count whole
    // columns and rows. A blank page gives an empty rectangle.
    Rectangle area;
    for (int y = 0; y < bitmap.height(); ++y) {
        for (int x = 0; x < bitmap.width(); ++x) {
            if (bitmap.row(y)[x] != 0) area = area.united({double(x), double(y), 1, 1});
        }
    }
    return area;
}

std::shared_ptr<Shape> shapeAt(const Rectangle& area) {
    auto shape = base::create<Shape>();
    shape->fill(0xFF0000);
    shape->drawRect(area);
    return shape;
}

TEST(TextureSourceTest, ColorsCoverTheirPaddingAndMasksDoNot) {
    ColorSource color(0x12FF0000, 0.5);
    // The alpha argument replaces the 0x12 in the colour's top byte: 0.5 * 255 = 127.5, cut to
    // 0x7F.
    EXPECT_EQ(color.getColor(), 0x7FFF0000U);
    EXPECT_EQ(color.getWidth(), 8);
    Bitmap page(32, 32);
    color.render(page, {4, 4, 20, 20}, 2, 2, false);
    EXPECT_EQ(inked(page), (Rectangle{4, 4, 20, 20}));

    SolidMaskSource mask(0xFFFFFF, 1, 8, 8);
    EXPECT_EQ(mask.getUsageHint(), TextureSourceI::CLAMPED);
    Bitmap maskPage(32, 32);
    mask.render(maskPage, {4, 4, 20, 20}, 2, 2, false);
    // The area starts at 4 and the padding takes 2, so the mask begins at 6 and covers 8 * 2 = 16.
    EXPECT_EQ(inked(maskPage), (Rectangle{6, 6, 16, 16}));
}

TEST(TextureSourceTest, DrawingsLandInsideTheirPadding) {
    DisplaySource source(shapeAt({-10, -5, 40, 20}));
    EXPECT_EQ(source.getWidth(), 40);
    EXPECT_EQ(source.getPivotX(), 10);
    EXPECT_EQ(source.getPivotY(), 5);
    EXPECT_EQ(source.getDebugInfo()["display"].text(), "platform.drawing::Shape");
    Bitmap page(200, 100);
    // The target is 40 * 2 + 4 = 84 by 20 * 2 + 4 = 44, and the ink starts 2 inside it.
    source.render(page, {100, 0, 84, 44}, 2, 2, false);
    EXPECT_EQ(inked(page), (Rectangle{102, 2, 80, 40}));
    Bitmap onItsSide(200, 100);
    // On its side the drawing swaps its measures, and the caller has to swap those of the target
    // as well.
    source.render(onItsSide, {100, 0, 44, 84}, 2, 2, true);
    EXPECT_EQ(inked(onItsSide), (Rectangle{102, 2, 40, 80}));
    EXPECT_EQ(source.setDynamic().getUsageHint(), TextureSourceI::DYNAMIC);
}

TEST(TextureSourceTest, FiltersGrowWithTheScale) {
    const auto shape = shapeAt({0, 0, 10, 10});
    shape->filters = {platform::drawing::GlowFilter{.blurX = 8, .blurY = 8, .strength = 20, .quality = 2}};
    DisplaySource source(shape);
    // The blur of 8 widens the square of 10 at both ends, which makes the 26 used for the target
    // below.
    EXPECT_EQ(source.getPivotX(), 8);
    for (const double scale : {0.5, 1.0, 4.0}) {
        Bitmap page(120, 120);
        source.render(page, {0, 0, 26 * scale, 26 * scale}, 0, scale, false);
        // The blur has to follow the scale. At scale 4 about 100 pixels are inked; a blur left at
        // 8 pixels would reach only 40 + 16 = 56.
        EXPECT_NEAR(inked(page).width, 25 * scale, 1.5 * scale) << scale;
    }
    // Scaling the blur for a render must leave the shape's own filter as it was.
    EXPECT_EQ(std::get<platform::drawing::GlowFilter>(shape->filters[0]).blurX, 8);
}

TEST(TextureSourceTest, TintsOneObjectOfADrawing) {
    const auto shape = shapeAt({0, 0, 4, 4});
    // The shape is both the drawing and the object in it to tint. Its red is multiplied by 0 and
    // its blue raised by 255, which turns red into blue.
    ColorDisplaySource source(shape, {.redMultiplier = 0, .blueOffset = 255}, shape);
    Bitmap page(4, 4);
    source.render(page, page.rectangle(), 0, 1, false);
    EXPECT_EQ(page.pixels()[0], 0xFF0000FF);
}

TEST(TextureSourceTest, FillingsCoverTheirPage) {
    FillDisplaySource source(shapeAt({0, 0, 10, 5}));
    EXPECT_EQ(source.getUsageHint(), TextureSourceI::DYNAMIC | TextureSourceI::FILLED);
    Bitmap page(16, 16);
    source.render(page, page.rectangle(), 2, 1, false);
    // Pixels 0 and 255 are the opposite corners of the 16 x 16 page. Both lie in the padding, and
    // both must be red although the drawing is only 10 x 5.
    EXPECT_EQ(page.pixels()[0] & page.pixels()[255], 0xFFFF0000);
}

TEST(TextureSourceTest, FilesMeasureInUnits) {
    FileSource source("coin", {-10, -20, 100, 50}, 2);
    source.setSrcFileName("gui.xml");
    EXPECT_EQ(source.getWidth(), 50);
    EXPECT_EQ(source.getHeight(), 25);
    EXPECT_EQ(source.getPivotX(), 5);
    EXPECT_EQ(source.getPivotY(), 10);
    EXPECT_EQ(source.getSrcInfo()->SrcInfoFileName, "gui.xml");
}

}  // namespace
}  // namespace zel::gpustage::texture::source
