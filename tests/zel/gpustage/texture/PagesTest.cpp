#include <gtest/gtest.h>
#include <malloc.h>

#include "platform/Clock.h"
#include "support/Screen.h"
#include "zel/gpustage/s2d/Quad2d.h"
#include "zel/gpustage/texture/CoreTexture.h"
#include "zel/gpustage/texture/allocator/DynamicAtlas.h"
#include "zel/gpustage/texture/allocator/SingleAllocator.h"
#include "zel/gpustage/texture/source/ColorSource.h"
#include "zel/gpustage/texture/source/SolidMaskSource.h"

namespace {

using namespace zel::gpustage;
using texture::source::ColorSource;

struct PagesTest : testing::Test {
    PagesTest() { platform::Clock::hold(); }
    ~PagesTest() override { platform::Clock::release(); }

    std::shared_ptr<texture::CoreTexture> make(double width, double height) {
        return screen.group->createTexture(std::make_shared<ColorSource>(0xFF0000, 1, width, height));
    }
    const auto& packed() { return screen.group->getStackAllocator().pageList(); }

    support::Screen screen{64, 48};
};

TEST_F(PagesTest, PacksWhatWasMadeInOneFrameTogether) {
    const auto lying = make(100, 50);
    const auto square = make(60, 60);
    const auto standing = make(30, 200);
    screen.shoot();
    ASSERT_EQ(packed().size(), 1u);
    EXPECT_EQ(packed()[0]->width(), 512);
    EXPECT_EQ(packed()[0]->height(), 64);
    float uv[2];
    standing->transformUV(1, 0, uv);  // laid on its side: x runs down the page
    EXPECT_FLOAT_EQ(uv[0], 2.0f / 512);
    EXPECT_FLOAT_EQ(uv[1], 32.0f / 64);
    lying->transformUV(0, 0, uv);
    EXPECT_FLOAT_EQ(uv[0], 207.0f / 512);

    const auto huge = make(3000, 100);
    EXPECT_EQ(huge->getWidth(), 2042);
    EXPECT_EQ(huge->getHeight(), 68);
}

TEST_F(PagesTest, APageGoesOnceNobodyHoldsItsTextures) {
    auto first = make(10, 10);
    auto second = make(10, 10);
    screen.shoot();
    first.reset();
    screen.shoot();
    EXPECT_EQ(packed().size(), 1u);
    second.reset();
    screen.shoot();
    EXPECT_EQ(packed().size(), 0u);
}

TEST_F(PagesTest, AReleasedGroupKeepsWhatIsDrawnForASecond) {
    const auto quad = base::create<s2d::Quad2d>(10, 10, make(10, 10));
    screen.root().addChild(quad);
    screen.shoot();
    screen.group->release();
    platform::Clock::step(2000);
    screen.shoot();  // freed by the clean-up, and made again by the drawing of this very frame
    EXPECT_TRUE(packed()[0]->isLoaded());
    quad->removeSelf();
    platform::Clock::step(900);
    screen.shoot();
    EXPECT_TRUE(packed()[0]->isLoaded());
    platform::Clock::step(200);
    screen.shoot();
    EXPECT_FALSE(packed()[0]->isLoaded());
}

TEST_F(PagesTest, TenThousandScreensLeaveTheMemoryThatTheyBeganWith) {
    const auto openAndClose = [&] {
        const auto group = screen.textures->createTextureGroup("screen");
        const auto box = base::create<s2d::Container2d>();
        for (const double size : {8.0, 12.0}) {
            const auto color = std::make_shared<ColorSource>(0xFF00, 1, size, size);
            box->addChild(base::create<s2d::Quad2d>(size, size, group->createTexture(color)));
        }
        const auto mask = std::make_shared<texture::source::SolidMaskSource>(0, 1, 8, 8);
        box->setMask(base::create<s2d::Quad2d>(8, 8, group->createTexture(mask)));
        screen.root().addChild(box);
        screen.stage->render();
        box->removeSelf();
        group->destroy();
    };
    for (int i = 0; i < 1000; ++i) openAndClose();
    screen.stage->render();
    const std::size_t before = mallinfo2().uordblks;
    for (int i = 0; i < 9000; ++i) openAndClose();
    screen.stage->render();
    const std::size_t after = mallinfo2().uordblks;
    // Less than a hundredth of a screen's share each.
    EXPECT_LT(after, before + 100'000);
    EXPECT_EQ(screen.textures->getDebugInfo()["textureGroupInfoList"].size(), 1u);
}

}  // namespace
