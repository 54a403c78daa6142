/*
 * Draws small scenes and judges them by the pixels of the picture that shoot() returns, read as
 * row(y)[x], or by the number of draw calls the stage reports. The count belongs to a frame
 * already drawn, so drawCalls() comes after shoot(). Several tests draw more than one frame,
 * because what they check is state that is kept, lost or rebuilt in between.
 */
#include <gtest/gtest.h>

#include "support/Screen.h"
#include "zel/gpustage/RenderProcess.h"
#include "zel/gpustage/s2d/Line2d.h"
#include "zel/gpustage/s2d/Quad2d.h"
#include "zel/gpustage/texture/source/ColorSource.h"
#include "zel/gpustage/texture/source/SolidMaskSource.h"

namespace {

using namespace zel::gpustage;
using base::geom::Rectangle;
using s2d::Container2d;
using s2d::Quad2d;

// Pixels are read with alpha in the top byte, while the colours given to quad() are written
// without it.
constexpr std::uint32_t RED = 0xFFFF0000;
constexpr std::uint32_t GREEN = 0xFF00FF00;
constexpr std::uint32_t BLACK = 0xFF000000;

struct DrawingTest : testing::Test {
    // Each call makes a texture of its own; tests that count on a shared one take getTexture() of
    // a single quad.
    std::shared_ptr<Quad2d> quad(std::uint32_t color, double x, double y, double width, double height) {
        auto source = std::make_shared<texture::source::ColorSource>(color, 1, 8, 8);
        auto node = base::create<Quad2d>(width, height, screen.group->createTexture(source));
        node->setPosition(x, y);
        return node;
    }
    int drawCalls() { return int(screen.stage->getDebugInfo()["renderProcess"]["renderer"]["drawCallCount"].whole()); }

    support::Screen screen;
};

TEST_F(DrawingTest, PlacesTintsAndClips) {
    const auto box = base::create<Container2d>();
    box->setPosition(100, 50);
    box->setScale(2, 2);
    box->setScissorRectangle(Rectangle{0, 0, 10, 10});
    // At scale 2 and position (100, 50) this covers x 110 to 150 and y 60 to 100, and the clip
    // covers x 100 to 120 and y 50 to 70. Pixel (115, 65) is in both; (105, 55) is in the clip but
    // not in the quad.
    box->addChild(quad(0xFFFFFF, 5, 5, 20, 20));
    box->setColor(0, 1, 0, 0.5);
    screen.root().addChild(quad(0xFF0000, 10, 10, 20, 20));
    screen.root().addChild(box);
    const auto picture = screen.shoot();
    EXPECT_EQ(picture->row(15)[15], RED);
    EXPECT_EQ(picture->row(9)[15], BLACK);
    EXPECT_EQ(picture->row(30)[15], BLACK);
    EXPECT_EQ(picture->row(65)[115] & 0xFF00FF00, 0xFF008000u);  // half of green
    EXPECT_EQ(picture->row(71)[115], BLACK);                     // beyond the clip
    EXPECT_EQ(picture->row(55)[105], BLACK);
}

TEST_F(DrawingTest, ClipsInEveryFrame) {
    const auto box = base::create<Container2d>();
    box->setScissorRectangle(Rectangle{0, 0, 10, 10});
    box->addChild(quad(0xFF0000, 0, 0, 20, 20));
    screen.root().addChild(box);
    for (int frame = 0; frame < 3; ++frame) EXPECT_EQ(screen.shoot()->row(15)[15], BLACK) << frame;
}

TEST_F(DrawingTest, WhatIsClippedAwayTakesNoDrawCall) {
    const auto box = base::create<Container2d>();
    box->setPosition(100, 100);
    box->setScissorRectangle(Rectangle{0, 0, 10, 10});
    // Each quad misses the clip by one unit: -21 + 20 = -1 ends before 0, and 11 starts after 10.
    for (const auto& [x, y] : {std::pair{-21, 0}, {11, 0}, {0, -21}, {0, 11}}) {
        box->addChild(quad(0xFF0000, x, y, 20, 20));
    }
    screen.root().addChild(box);
    screen.shoot();
    EXPECT_EQ(drawCalls(), 0);
    // It spans -20 to 30 both ways and so covers the whole clip; looking at corners alone would
    // drop it.
    box->addChild(quad(0xFF0000, -20, -20, 50, 50));  // no corner of it is inside
    EXPECT_EQ(screen.shoot()->row(105)[105], RED);
}

TEST_F(DrawingTest, WindowsThatDifferOnlyBeyondTheScreenShareADrawCall) {
    const auto red = quad(0xFF0000, 0, 0, 20, 20)->getTexture();
    for (const double x : {0, 40, 80}) {
        const auto reel = base::create<Container2d>();
        reel->setPosition(x, 20);
        // Moved by 0, 40 and 80, the windows still reach past both sides of the screen, so cut to
        // it they are equal.
        reel->setScissorRectangle(Rectangle{-1000, 0, 2000, 10});
        reel->addChild(base::create<Quad2d>(20, 20, red));
        screen.root().addChild(reel);
    }
    const auto picture = screen.shoot();
    EXPECT_EQ(drawCalls(), 1);
    EXPECT_EQ(picture->row(25)[90], RED);
    EXPECT_EQ(picture->row(35)[90], BLACK);
}

TEST_F(DrawingTest, MasksAndGivesTheOuterMaskBack) {
    const auto maskAt = [&](double x, double width) {
        auto source = std::make_shared<texture::source::SolidMaskSource>(0xFFFFFF, 1, width, 40);
        auto mask = base::create<Quad2d>(width, 40, screen.group->createTexture(source));
        mask->setPosition(x, 0);
        return mask;
    };
    const auto outer = base::create<Container2d>();
    const auto inner = base::create<Container2d>();
    outer->setMask(maskAt(0, 40));
    inner->setMask(maskAt(20, 20), true);
    inner->addChild(quad(0xFF0000, 0, 0, 60, 20));
    outer->addChild(inner);
    // Drawn after the inner container and under the outer mask alone. Green at (30, 30), where the
    // inner mask lies, shows that the outer one is back in force.
    outer->addChild(quad(0x00FF00, 0, 20, 60, 20));
    screen.root().addChild(outer);
    const auto picture = screen.shoot();
    EXPECT_EQ(picture->row(10)[10], RED);
    EXPECT_EQ(picture->row(10)[30], BLACK);  // within the inverted mask
    EXPECT_EQ(picture->row(30)[30], GREEN);
    EXPECT_EQ(picture->row(30)[50], BLACK);  // beyond the outer one
}

TEST_F(DrawingTest, ProgramsArePreparedUnseen) {
    const auto box = base::create<Container2d>();
    const auto source = std::make_shared<texture::source::SolidMaskSource>(0, 1, 50, 50);
    box->setMask(base::create<Quad2d>(50, 50, screen.group->createTexture(source)));
    box->addChild(quad(0xFF0000, 0, 0, 100, 100));
    screen.root().addChild(quad(0x00FF00, 0, 0, 320, 180));
    screen.root().addChild(box);
    screen.shoot();
    screen.stage->getRenderProcess()->prepareDrawing();
    // The red quad is 100 wide but its mask only 50, so a lost mask would turn (75, 90) red. Eight
    // frames are checked in case the preparation spreads over several.
    for (int frame = 0; frame < 8; ++frame) {
        const auto picture = screen.shoot();
        EXPECT_EQ(picture->row(25)[25], RED) << frame;
        for (const int x : {0, 75, 160, 319}) EXPECT_EQ(picture->row(90)[x], GREEN) << frame;
    }
}

TEST_F(DrawingTest, OnePageAndStateMakeOneDrawCallForEvery2047Quads) {
    const auto texture = quad(0xFF0000, 0, 0, 1, 1)->getTexture();
    // 4095 = 2 * 2047 + 1, so the last quad alone needs the third draw call.
    for (int i = 0; i < 4095; ++i) screen.root().addChild(base::create<Quad2d>(1, 1, texture));
    screen.shoot();
    EXPECT_EQ(drawCalls(), 3);
}

TEST_F(DrawingTest, AFlattenedContainerKeepsItsPictureUntilItsStructureChanges) {
    const auto box = base::create<Container2d>();
    const auto moved = quad(0xFF0000, 0, 0, 10, 10);
    box->addChild(moved);
    box->flatten();
    screen.root().addChild(box);
    EXPECT_EQ(screen.shoot()->row(5)[5], RED);
    // Moving a child doesn't refresh the kept picture. Adding one below does, and then the earlier
    // move shows as well.
    moved->setPosition(50, 0);
    EXPECT_EQ(screen.shoot()->row(5)[5], RED);
    box->addChild(quad(0x00FF00, 20, 0, 10, 10));
    const auto picture = screen.shoot();
    EXPECT_EQ(picture->row(5)[5], BLACK);
    EXPECT_EQ(picture->row(5)[55], RED);
    EXPECT_EQ(picture->row(5)[25], GREEN);
}

TEST_F(DrawingTest, AFlattenedContainerMayLoseItsTexturesAndItsLifeBetweenFrames) {
    auto box = base::create<Container2d>();
    const auto shown = quad(0xFF0000, 0, 0, 10, 10);
    box->addChild(shown);
    box->flatten();
    screen.root().addChild(box);
    screen.shoot();
    shown->setTexture(nullptr);
    screen.shoot();
    // The root holds the box too, so it has to be removed there before reset() can end its life.
    box->removeSelf();
    box.reset();
    EXPECT_EQ(screen.shoot()->row(5)[5], BLACK);
}

TEST_F(DrawingTest, EveryTextureComesBackAfterALostContext) {
    screen.root().addChild(quad(0xFF0000, 0, 0, 10, 10));
    screen.shoot();
    int restored = 0;
    screen.stage->signalContextRestored.add(screen.stage.get(), [&] { ++restored; });
    screen.window->loseContext();
    EXPECT_FALSE(screen.stage->render());
    // The size changes while the context is lost; the width of 300 at the end shows that it wasn't
    // forgotten, and restored that it took one restoration.
    screen.stage->resize(300, 160, 1);
    platform::Loop::runDue();
    EXPECT_EQ(restored, 1);
    EXPECT_EQ(screen.shoot()->row(5)[5], RED);
    EXPECT_EQ(screen.stage->getDebugInfo()["renderProcess"]["width"].whole(), 300);
}

TEST(Drawing, ANodeMayHaveMoreQuadsThanADrawCall) {
    support::Screen screen{100, 20};
    const auto red = std::make_shared<zel::gpustage::texture::source::ColorSource>(0xFF0000);
    const auto line = base::create<zel::gpustage::s2d::Line2d>(screen.group->createTexture(red), 10);
    // 5001 points, 1/50 apart, run from x 0 to 100: more pieces than the 2047 quads of one draw
    // call. A gap between calls would show in the row below.
    for (int i = 0; i <= 5000; ++i) line->addPoint(i / 50.0, 10);
    screen.root().addChild(line);
    const auto picture = screen.shoot();
    for (int x = 5; x < 100; x += 10) EXPECT_EQ(picture->row(10)[x], 0xFFFF0000u) << x;
}

TEST(Drawing, AContextThatCameInPortraitIsAskedForAgain) {
    support::Screen screen{100, 60};
    screen.window->resize(60, 100);
    screen.stage->resetContext();
    platform::Loop::runDue();
    // The window is upright when the context comes, so rendering is refused until it is wide again
    // and the loop has run.
    EXPECT_FALSE(screen.stage->render());
    screen.window->resize(100, 60);
    platform::Loop::runDue();
    EXPECT_TRUE(screen.shoot());
}

}  // namespace
