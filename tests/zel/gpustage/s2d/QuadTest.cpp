/*
 * Draws quads, bordered panels and tiles from a red square with a green frame and reads back
 * single pixels. Since the frame has a known width, the colour at a place tells which part of the
 * texture landed there, and so whether borders kept their size, tiles repeated or a cut stayed in
 * place. Pixels just outside a node must show the black ground.
 */
#include <gtest/gtest.h>

#include "platform/drawing/Shape.h"
#include "support/Screen.h"
#include "zel/gpustage/HitTestProcess.h"
#include "zel/gpustage/s2d/QuadSlice2d.h"
#include "zel/gpustage/s2d/QuadTile2d.h"
#include "zel/gpustage/texture/CoreTexture.h"
#include "zel/gpustage/texture/source/DisplaySource.h"
#include "zel/gpustage/texture/source/FillDisplaySource.h"

namespace {

using namespace zel::gpustage;
using base::geom::Rectangle;
using platform::drawing::Shape;
using s2d::Quad2d;
using s2d::QuadSlice2d;
using s2d::QuadTile2d;

constexpr std::uint32_t RED = 0xFFFF0000;
constexpr std::uint32_t GREEN = 0xFF00FF00;
constexpr std::uint32_t BLACK = 0xFF000000;

struct QuadTest : testing::Test {
    // Red, with a green frame.
    static std::shared_ptr<Shape> framed(double size, double frame) {
        auto shape = base::create<Shape>();
        shape->fill(0x00FF00);
        shape->drawRect({0, 0, size, size});
        shape->fill(0xFF0000);
        // Painted over the green, so a border of the given width is left on all four sides.
        shape->drawRect({frame, frame, size - 2 * frame, size - 2 * frame});
        return shape;
    }
    std::shared_ptr<texture::CoreTexture> framedTexture() {
        return screen.group->createTexture(std::make_shared<texture::source::DisplaySource>(framed(100, 20)));
    }
    std::shared_ptr<QuadSlice2d> panel(double x, double y, double width, double height) {
        // The borders of 20 match the frame in the texture, so green is border and red is middle.
        auto node = base::create<QuadSlice2d>(100, 100, 20, 20, 20, 20, framedTexture());
        node->setPosition(x, y);
        node->setDimensions(width, height);
        screen.root().addChild(node);
        return node;
    }

    support::Screen screen;
};

// How many pixels from `from` on have the colour of the first.
int run(const platform::drawing::Bitmap& picture, int x, int y, int dx, int dy) {
    int length = 0;
    // The start must lie within the picture, and the steps lead right or down, since only the far
    // edges are checked. One of the steps has to be above 0 for the walk to end.
    const std::uint32_t color = picture.row(y)[x];
    while (x < picture.width() && y < picture.height() && picture.row(y)[x] == color) ++length, x += dx, y += dy;
    return length;
}

TEST_F(QuadTest, BordersKeepTheirSizeUntilTheyMeet) {
    panel(10, 10, 300, 60);
    panel(10, 100, 300, 30);
    auto stretched = panel(10, 140, 100, 30);
    // Back to the full 100 by 100 of the texture, which undoes the height of 30, with borders of
    // 20 again.
    stretched->setScale(1, 1);
    stretched->setScaleX(2);
    const auto picture = screen.shoot("slices");
    // The border reaches from 10 to 30, and the count starts at 12, which leaves 18. The soft edge
    // may cost a pixel.
    EXPECT_NEAR(run(*picture, 12, 40, 1, 0), 18, 1);
    EXPECT_NEAR(run(*picture, 100, 12, 0, 1), 18, 1);
    EXPECT_EQ(picture->row(40)[160], RED);
    // Within the right border, from 290 to 310; the next check lies just past it.
    EXPECT_EQ(picture->row(40)[300], GREEN);
    EXPECT_EQ(picture->row(40)[311], BLACK);
    // 30 high: the borders above and below meet at 15, and those at the sides are 15 wide.
    EXPECT_EQ(run(*picture, 100, 101, 0, 1), 29);
    // Borders of 20 become 40 wide and end at x = 50, between these two pixels.
    EXPECT_EQ(picture->row(170)[45], GREEN);  // setScaleX() stretches them
    EXPECT_EQ(picture->row(170)[55], RED);
}

TEST_F(QuadTest, MirroredAndVanishedPanelsStayWhole) {
    // A negative width runs to the left from 310, so the panel covers 10 to 310 like an ordinary
    // one.
    panel(310, 10, -300, 60);
    auto grown = panel(10, 100, 0, 0);
    // A size of zero must not stick: setting the scales brings the panel back.
    grown->setScaleX(1);
    grown->setScaleY(0.5);
    const auto picture = screen.shoot();
    EXPECT_EQ(picture->row(40)[20], GREEN);
    EXPECT_EQ(picture->row(40)[160], RED);
    EXPECT_EQ(picture->row(40)[300], GREEN);
    EXPECT_EQ(picture->row(110)[40], GREEN);
}

TEST_F(QuadTest, TilesRepeatAndScroll) {
    const auto texture =
        screen.group->createTexture(std::make_shared<texture::source::FillDisplaySource>(framed(32, 8)));
    const auto tiles = base::create<QuadTile2d>(64, 32, 32, 32, texture);
    tiles->setDimensions(160, 64);
    // The new size adds tiles and does not stretch them.
    EXPECT_EQ(tiles->getScaleX(), 1);
    screen.root().addChild(tiles);
    auto picture = screen.shoot("tiles");
    // The middles of the five tiles, 16 to 144. In the second row, 14 further left is 2 pixels
    // into the tile, within the frame of 8.
    for (int x = 16; x < 160; x += 32) {
        EXPECT_EQ(picture->row(16)[x], RED) << x;
        EXPECT_EQ(picture->row(48)[x - 14], GREEN) << x;
    }
    EXPECT_EQ(picture->row(16)[162], BLACK);
    // Half a tile. At x = 16 the seam between two tiles now shows, and at x = 2 the red at 18.
    tiles->setUvOffset(16, 0);
    picture = screen.shoot();
    EXPECT_EQ(picture->row(16)[16], GREEN);
    EXPECT_EQ(picture->row(16)[2], RED);
}

TEST_F(QuadTest, CropsInPlaceAndScalesToFit) {
    const auto quad = base::create<Quad2d>(100, 100, framedTexture());
    // The cut keeps its place: 10 to 30 is painted, with the frame ending at 20, and nothing moves
    // to the corner.
    quad->setSubRect(Rectangle{10, 10, 20, 20});
    screen.root().addChild(quad);
    const auto picture = screen.shoot();
    EXPECT_EQ(picture->row(8)[8], BLACK);
    EXPECT_EQ(picture->row(15)[15], GREEN);
    EXPECT_EQ(picture->row(25)[25], RED);
    EXPECT_EQ(picture->row(32)[32], BLACK);
    // Outside the cut but within the full 100 by 100, which is what counts for touches.
    HitTestProcess beside(80, 80);
    EXPECT_TRUE(quad->hitTest(beside, false));
    quad->setDimensions(200, 50);
    EXPECT_EQ(quad->getScaleX(), 2);
    EXPECT_EQ(quad->getScaleY(), 0.5);
    // One scale for both directions, the smaller of 50 / 100 and 200 / 100, so the shape is kept.
    quad->scaleQuad2dToSize(50, 200);
    EXPECT_EQ(quad->getScaleX(), 0.5);
    EXPECT_EQ(quad->getScaleY(), 0.5);
}

TEST_F(QuadTest, AnUnblendedQuadLeavesTheNextPanelBlended) {
    auto glass = base::create<Shape>();
    glass->fill(0x00FF00, 0.5);
    glass->drawRect({0, 0, 40, 40});
    const auto texture = screen.group->createTexture(std::make_shared<texture::source::DisplaySource>(glass));
    const auto ground = base::create<Quad2d>(100, 100, framedTexture());
    // This setting must end with the ground. If it carried over, the pane would replace the red
    // instead of mixing with it.
    ground->setBlending(false);
    screen.root().addChild(ground);
    const auto pane = base::create<QuadSlice2d>(40, 40, 10, 10, 10, 10, texture);
    pane->setPosition(30, 30);
    screen.root().addChild(pane);
    // The red part of the pixel: half of 255 shines through the half-transparent green.
    EXPECT_NEAR((screen.shoot()->row(50)[50] >> 16) & 255, 127, 2);
}

}  // namespace
