/*
 * Runs a particle engine ahead of time and checks the pictures it captures. In fixed steps an
 * emitter moves along a path and Tracer spawns a Spark at each place, while the engine draws the
 * living sparks into textures for the groups whose stretch of the path covers that moment. run()
 * puts all this together and returns an engine that has already finished, so the tests just look
 * at counts and pixels.
 */
#include "zel/particle/ParticleEnginePrerender.h"

#include <gtest/gtest.h>

#include "platform/drawing/Picture.h"
#include "platform/drawing/Shape.h"
#include "support/Shots.h"
#include "zel/debug/Debugger.h"
#include "zel/gpustage/texture/CoreTexture.h"
#include "zel/gpustage/texture/TextureGroup.h"
#include "zel/gpustage/texture/TextureManager.h"
#include "zel/gpustage/texture/source/DisplaySource.h"
#include "zel/particle/ParticleItemPrerender.h"
#include "zel/particle/ParticleTextureGroup.h"

namespace zel::particle {
namespace {

using base::geom::Point;
using platform::drawing::Bitmap;
using platform::drawing::Shape;

// A spark that stays where it was spawned and fades within half a second.
class Spark : public ParticleItemPrerender {
public:
    Spark() : ParticleItemPrerender(dot()) {}

    // Finished sparks are used again, so place and life are set here and not in the constructor.
    void start(const Point& place) {
        _positionX = place.x;
        _positionY = place.y;
        _life = 0.5;
    }
    void tick(double dt) override {
        _life -= dt;
        // Life starts at 0.5, so doubling it gives an alpha from 1 down to 0: after a tick of
        // 0.125 it is 0.75. The max catches a last tick that overshoots.
        _alpha = std::max(_life * 2, 0.0);
        ParticleItemPrerender::tick(dt);
        if (_life <= 0) finish();
    }

private:
    static std::shared_ptr<Shape> dot() {
        auto shape = base::create<Shape>();
        shape->fillRadial({{0xFFFFFF, 1, 0}, {0xFFCC00, 0.8, 0.5}, {0xFF6600, 0, 1}}, {0, 0}, 6);
        shape->drawCircle({0, 0}, 6);
        return shape;
    }
};

class Tracer : public ParticleEnginePrerender {
public:
    using ParticleEnginePrerender::ParticleEnginePrerender;
    int steps = 0;

protected:
    void frameSpawn(const Point& position, double) override {
        ++steps;
        // The cast is unchecked and relies on run(), whose factory makes nothing but Sparks.
        std::static_pointer_cast<Spark>(spawn())->start(position);
    }
};

struct ParticleEnginePrerenderTest : testing::Test {
    std::shared_ptr<debug::Debugger> debugger = base::create<debug::Debugger>();
    std::shared_ptr<gpustage::texture::TextureManager> manager = base::create<gpustage::texture::TextureManager>();
    int made = 0;

    std::shared_ptr<Tracer> run(ParticleEnginePrerender::TextureGroupList ranges, double speed) {
        manager->init(1);
        // The speed is the share of the path done in a second: at 0.5 it takes two seconds, or 16
        // steps of 0.125.
        debugger->setRegister("sparkle_speed", speed);
        const auto item = [this] {
            // Counts new sparks; one that is used again does not pass through here.
            ++made;
            return base::create<Spark>();
        };
        // Eight steps a second along a path of 100 units.
        return base::create<Tracer>(std::move(ranges), item, base::geom::Rectangle{}, 0.125, 1,
                                    std::vector<Point>{{0, 0}, {60, 0}, {60, 40}}, 10,
                                    manager->createTextureGroup("sparks"));
    }
};

const Bitmap& imageOf(const gpustage::texture::CoreTexture& texture) {
    // Casting to references makes a source of another kind throw std::bad_cast instead of giving a
    // null pointer.
    const auto& source = dynamic_cast<gpustage::texture::source::DisplaySource&>(*texture.getSource());
    return *dynamic_cast<platform::drawing::Picture&>(*source.getDisplayObject()).bitmap();
}

TEST_F(ParticleEnginePrerenderTest, CapturesStretchesOfThePath) {
    const auto whole = std::make_shared<ParticleTextureGroup>(0, 1, base::geom::Rectangle{0, 0, 60, 40});
    const auto some = std::make_shared<ParticleTextureGroup>(0, 1, base::geom::Rectangle{0, 0, 60, 40});
    some->skipFrame = 3;
    // The stretches are fractions of the path, which ends at 1, so this one is never reached.
    const auto beyond = std::make_shared<ParticleTextureGroup>(1.5, 2, base::geom::Rectangle{0, 0, 60, 40});
    const auto tracer = run({whole, some, beyond}, 0.5);
    EXPECT_EQ(tracer->steps, 17);  // the last one is past the end, and not captured
    EXPECT_EQ(whole->textureList.size(), 16U);
    EXPECT_EQ(some->textureList.size(), 6U);  // 1, 3, 6, 9, 12, 15
    EXPECT_TRUE(beyond->textureList.empty());
    EXPECT_LT(made, 8) << "finished particles are used again";

    // A cell is the rectangle of 60 by 40 with 10 units on each side. That is also why the path's
    // point (50, 0) is looked up at column 60 of row 10 below.
    Bitmap sheet(4 * 80, 4 * 60);
    sheet.fillRect(sheet.rectangle(), 0xFF201030);
    for (std::size_t i = 0; i < 16; ++i) {
        // The integer division gives the row: image 6 goes to column 2 of row 1, at (160, 60).
        sheet.drawBitmap(imageOf(*whole->textureList[i]),
                         {.matrix = {1, 0, 0, 1, double(i % 4) * 80, double(i / 4) * 60}});
    }
    support::saveShot(sheet, "sparks");
    // After 8 steps the emitter has done half of the way: 50 units to the right.
    EXPECT_GT(imageOf(*whole->textureList[7]).row(10)[60] >> 24, 0xA0U);
}

TEST_F(ParticleEnginePrerenderTest, KeepsTheEmitterInPlaceInStillCaptures) {
    const auto still = std::make_shared<ParticleTextureGroup>(0, 0.5, base::geom::Rectangle{0, 0, 1, 1});
    still->stillCapture = true;
    run({still}, 0.5);
    ASSERT_EQ(still->textureList.size(), 8U);
    const auto brightest = [](const Bitmap& image) {
        int best = 0;
        for (int x = 0; x < image.width(); ++x) {
            // The top byte is the alpha. The strict comparison keeps the leftmost of equal pixels,
            // and column 0 if the row is empty.
            if (image.row(0)[x] >> 24 > image.row(0)[best] >> 24) best = x;
        }
        return best;
    };
    const int place = brightest(imageOf(*still->textureList[1]));
    // A moving emitter advances 6.25 units per step, so it would be 37.5 units off between the
    // second and the last capture, far beyond the 7 allowed.
    for (const auto& texture : still->textureList) EXPECT_NEAR(brightest(imageOf(*texture)), place, 7);
}

TEST_F(ParticleEnginePrerenderTest, EndsWhenTheEmitterStandsStill) {
    // At speed 0 the end of the path would not come any closer, so it also matters that run()
    // returns at all.
    EXPECT_EQ(run({}, 0)->steps, 0);
}

}  // namespace
}  // namespace zel::particle
