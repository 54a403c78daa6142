/*
 * Measures what rendering takes from the heap by comparing counters before and after a run of
 * frames. Each test first draws frames that don't count, in which buffers may still grow, and then
 * judges the ones after them. Together they check that a steady scene takes nothing, that closed
 * screens leave nothing behind and that room no longer needed is given back.
 */
#include "platform/Heap.h"
#include "support/Allocations.h"
#include "zel/gpustage/Scene.h"
#include "zel/gpustage/s2d/Proxy2d.h"
#include "zel/gpustage/texture/source/SolidMaskSource.h"
#include "zel/particle/ParticleEngine2d.h"
#include "zel/particle/ParticleItem2d.h"

namespace {

using namespace zel::gpustage;

struct MemoryTest : Scene {};

TEST_F(MemoryTest, AFrameTakesNoneOnceItsNodesHaveBeenDrawn) {
    const auto maskSource = std::make_shared<texture::source::SolidMaskSource>(0, 1, 50, 50);
    const auto mask = base::create<Quad2d>(50, 50, screen.group->createTexture(maskSource));
    std::vector<std::shared_ptr<Quad2d>> moving;
    // Mixes the ways of drawing: panels 1, 3 and 5 are half transparent, 0 and 3 clipped, 3 also
    // masked, 4 flattened and 2 plain. A proxy shows each panel a second time.
    for (int i = 0; i < 6; ++i) {
        const auto panel = base::create<Container2d>();
        if (i % 2) panel->setAlpha(0.5);
        if (i % 3 == 0) panel->setScissorRectangle(base::geom::Rectangle{0, 0, 40, 40});
        if (i == 3) panel->setMask(mask);
        if (i == 4) panel->flatten();
        for (int n = 0; n < 50; ++n) {
            panel->addChild(moving.emplace_back(box(n % 2 ? 0xFF0000 : 0x00FF00, n, i)));
        }
        screen.root().addChild(panel);
        screen.root().addChild(base::create<s2d::Proxy2d>(panel));
    }
    const auto particles = base::create<zel::particle::ParticleEngine2d>(
        [] { return std::make_unique<zel::particle::ParticleItem2d>(); }, moving[0]->getTexture());
    for (int i = 0; i < 100; ++i) particles->spawn();
    screen.root().addChild(particles);

    const auto frame = [&](int number) {
        for (const auto& quad : moving) quad->setPosition(number, number);
        particles->tick(0.02);
        // Read after the moves and the particles' tick, so that render() alone is measured.
        const std::size_t before = allocations;
        EXPECT_TRUE(screen.stage->render());
        return allocations - before;
    };
    screen.shoot();
    for (int number = 0; number < 5; ++number) frame(number);
    for (int number = 5; number < 10; ++number) EXPECT_EQ(frame(number), 0u) << number;
}

TEST_F(MemoryTest, TenThousandScreensLeaveAsMuchAsTheyFound) {
    const auto openAndClose = [&] {
        const auto group = screen.textures->createTextureGroup("screen");
        const auto panel = base::create<Container2d>();
        const auto make = [&](std::shared_ptr<texture::source::TextureSourceI> source) {
            return base::create<Quad2d>(8, 8, group->createTexture(std::move(source)));
        };
        panel->addChild(make(std::make_shared<texture::source::ColorSource>(0x00FF00)));
        panel->setMask(make(std::make_shared<texture::source::SolidMaskSource>(0)));
        panel->flatten();
        screen.root().addChild(panel);
        screen.stage->render();
        // The panel leaves the scene before the group is destroyed, so no later frame draws with
        // the group's textures.
        panel->removeSelf();
        group->destroy();
    };
    const auto after = [&](int screens) {
        for (int i = 0; i < screens; ++i) openAndClose();
        // Ten more frames give time for anything that is released later than the closing.
        for (int frame = 0; frame < 10; ++frame) screen.stage->render();
        return liveAllocations;
    };
    // The first 100 screens fill whatever is kept for reuse; after that, a single allocation left
    // per screen would add 10000.
    const std::size_t before = after(100);
    EXPECT_EQ(after(10000), before);
}

TEST_F(MemoryTest, RoomForManyQuadsStaysWhileItIsNeededNowAndThen) {
    const auto few = box(0xFF0000, 0, 0);
    const auto many = base::create<Container2d>();
    for (int i = 0; i < 2000; ++i) many->addChild(base::create<Quad2d>(20, 20, few->getTexture()));
    screen.root().addChild(few);
    screen.root().addChild(many);
    screen.shoot();
    const auto draw = [&](int frames, auto&& hasMany) {
        const std::size_t before = allocations;
        for (int frame = 0; frame < frames; ++frame) {
            many->setVisible(hasMany(frame));
            screen.stage->render();
        }
        return allocations - before;
    };
    // Shown for 10 frames of every 200, so the room has to outlast a pause of 190 frames.
    const auto nowAndThen = [](int frame) { return frame % 200 < 10; };
    // Two rounds to warm up; the ten rounds after them must not allocate at all.
    draw(400, nowAndThen);
    EXPECT_EQ(draw(2000, nowAndThen), 0u);

    const auto taken = platform::heap::use().taken;
    // 700 frames without the many quads, far longer than the pause of 190, must free more than
    // 400,000 bytes.
    draw(700, [](int) { return false; });
    const auto left = platform::heap::use().taken;
    if (taken > 0) {
        EXPECT_LT(left + 400'000, taken) << "bytes in use";
    }
}

}  // namespace
