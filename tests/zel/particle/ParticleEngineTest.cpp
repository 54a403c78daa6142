/*
 * Drives two particle engines in fixed time steps and checks how their particles move, end, get
 * reused and are drawn. One engine is given ready items, while the batched one makes Spark objects
 * through a factory and hands finished ones out again. The drawing tests put the batched engine on
 * a small screen and read single pixels of the picture.
 */
#include <gtest/gtest.h>

#include "platform/drawing/Shape.h"
#include "support/Screen.h"
#include "zel/anim/ParticleEngine.h"
#include "zel/anim/ParticleItem.h"
#include "zel/gpustage/s2d/Quad2d.h"
#include "zel/gpustage/texture/source/DisplaySource.h"
#include "zel/particle/ParticleEngine2d.h"
#include "zel/particle/ParticleItem2d.h"

namespace {

using base::geom::Point;
using zel::anim::ParticleEngine;
using zel::anim::ParticleItem;
using zel::particle::ParticleEngine2d;
using zel::particle::ParticleItem2d;

struct ParticleEngineTest : testing::Test {
    // Four cells of 10 x 10 beside each other, in red, green, blue and white.
    std::shared_ptr<zel::gpustage::texture::CoreTexture> cells() {
        const auto shape = base::create<platform::drawing::Shape>();
        double x = 0;
        for (const std::uint32_t color : {0xFF0000, 0x00FF00, 0x0000FF, 0xFFFFFF}) {
            shape->fill(color);
            shape->drawRect({x, 0, 10, 10});
            x += 10;
        }
        return screen.group->createTexture(std::make_shared<zel::gpustage::texture::source::DisplaySource>(shape));
    }

    support::Screen screen{100, 60};
};

// A particle that a test sets by hand: the base class moves it, and its own tick counts its life
// down and ends it.
struct Spark : ParticleItem2d {
    void set(const Point& position, const Point& velocity, double gravity = 0, double life = 100) {
        _positionX = position.x, _positionY = position.y;
        _velocityX = velocity.x, _velocityY = velocity.y;
        _gravity = gravity;
        _life = life;
        // A spark from the pool still carries the flag of its last run, so it has to be cleared
        // here.
        _complete = false;
    }
    void show(int cell, double size, double alpha) {
        _textureStripCountX = 4;
        _textureStripIndex = cell;
        _size = size;
        _alpha = alpha;
    }
    void tick(double dt) override {
        ParticleItem2d::tick(dt);
        // The move comes first, so a spark still moves in the tick that ends it. A life of 0.5 is
        // over after one tick of 0.5, since 0 already counts as ended.
        if ((_life -= dt) <= 0) finish();
    }
    Point position() const { return {_positionX, _positionY}; }

    double _life = 0;
};

Spark& spark(ParticleEngine2d& engine) {
    // The cast holds because the factories in these tests make nothing but sparks.
    return static_cast<Spark&>(engine.spawn());
}

TEST_F(ParticleEngineTest, SimpleParticlesAreNodesUntilTheyEnd) {
    ParticleEngine engine;
    std::vector<std::shared_ptr<ParticleItem>> items;
    for (int i = 0; i < 3; ++i) {
        items.push_back(std::make_shared<ParticleItem>(cells(), Point{10.0 * i, 0}, Point{4, 0}, 0, 2, 3));
        engine.spawn(items.back());
    }
    EXPECT_EQ(items[0]->getDisplay()->y(), 3);
    items[0]->setLinearDamping(2);
    items[1]->finish();
    engine.tick(0.5);
    engine.tick(0.5);
    EXPECT_EQ(engine.getDisplay()->getChildCount(), 2);
    EXPECT_EQ(items[0]->getPosition(), (Point{2, 9}));  // damped to a stand after the first tick
    // Without damping x goes 20 + 4 * 0.5 + 4 * 0.5 = 24.
    EXPECT_EQ(items[2]->getPosition(), (Point{24, 9}));
    EXPECT_EQ(items[2]->getDisplay()->getAngle(), 2);
}

TEST_F(ParticleEngineTest, BatchedParticlesFallAndReturnFromThePool) {
    ParticleEngine2d engine([] { return std::make_unique<Spark>(); }, nullptr);
    Spark& first = spark(engine);
    first.set({0, 0}, {0, 0}, 10, 0.5);
    spark(engine).set({0, 0}, {0, 0}, 10);
    engine.tick(0.5);
    ASSERT_EQ(engine.activeList().size(), 1U);
    engine.tick(0.5);
    // The speed grows before the move: it is 5 and then 10, so y goes 0 + 2.5 + 5 = 7.5.
    EXPECT_EQ(static_cast<Spark&>(*engine.activeList()[0]).position(), (Point{0, 7.5}));
    EXPECT_EQ(&spark(engine), &first);
    EXPECT_TRUE(first.isComplete());
    engine.destroy();
    EXPECT_TRUE(engine.activeList().empty());
    EXPECT_FALSE(spark(engine).isComplete());
}

TEST_F(ParticleEngineTest, ParticlesShowTheirCellAndFade) {
    const auto engine = base::create<ParticleEngine2d>([] { return std::make_unique<Spark>(); }, cells());
    screen.root().addChild(engine);
    int cell = 0;
    for (const double alpha : {1.0, 0.5, 1.0}) {
        Spark& one = spark(*engine);
        one.set({20.0 + 30 * cell, 30}, {});
        one.show(cell++, 20, alpha);
    }
    const auto picture = screen.shoot("particles");
    EXPECT_EQ(picture->row(30)[20], 0xFFFF0000);
    // The green byte: half of 255 over the black ground is about 128.
    EXPECT_NEAR((picture->row(30)[50] >> 8) & 255, 128, 1);
    EXPECT_EQ(picture->row(30)[80], 0xFF0000FF);
    // A size of 20 is the full side around the position, so this spark covers x 10 to 30 and y 20
    // to 40. Row 22 is inside it and row 18 is not.
    EXPECT_EQ(picture->row(22)[12], 0xFFFF0000);
    EXPECT_EQ(picture->row(18)[20], 0xFF000000);
}

TEST_F(ParticleEngineTest, MoreThanADrawCallHoldsAreAllDrawn) {
    const auto engine = base::create<ParticleEngine2d>([] { return std::make_unique<Spark>(); }, cells());
    screen.root().addChild(engine);
    // These lie outside the screen. The visible spark is number 5001, so its green pixel would be
    // missing if drawing ended with the first full batch.
    for (int i = 0; i < 5000; ++i) spark(*engine).set({-50, -50}, {});
    Spark& last = spark(*engine);
    last.set({50, 30}, {});
    last.show(1, 10, 1);
    EXPECT_EQ(screen.shoot()->row(30)[50], 0xFF00FF00);
}

}  // namespace
