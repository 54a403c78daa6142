/*
 * Checks how textures made at run time are packed onto shared pages, and when those pages are
 * freed and filled again. Packing and clean-up happen while a frame is drawn, so the tests call
 * shoot after each change and move a held clock forward to let pages grow old.
 */
#include <gtest/gtest.h>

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

// The screen is a member, so it is built before the clock is held and destroyed after the clock
// runs again.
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
    // The standing picture is turned, so 200 + 100 + 60 units lie side by side, too many for 256.
    // The height is the square's 60 with 2 units of padding on either side.
    EXPECT_EQ(packed()[0]->width(), 512);
    EXPECT_EQ(packed()[0]->height(), 64);
    float uv[2];
    standing->transformUV(1, 0, uv);  // laid on its side: x runs down the page
    // Its 200 units run along the page from 2 to 202 and its 30 down from 2 to 32, so its top
    // right corner lands at (2, 32). The next picture begins at 207.
    EXPECT_FLOAT_EQ(uv[0], 2.0f / 512);
    EXPECT_FLOAT_EQ(uv[1], 32.0f / 64);
    lying->transformUV(0, 0, uv);
    EXPECT_FLOAT_EQ(uv[0], 207.0f / 512);

    const auto huge = make(3000, 100);
    // Too wide for a page, it is shrunk in proportion: 100 * 2042 / 3000 is 68.07.
    EXPECT_EQ(huge->getWidth(), 2042);
    EXPECT_EQ(huge->getHeight(), 68);
}

TEST_F(PagesTest, APageGoesOnceNobodyHoldsItsTextures) {
    auto first = make(10, 10);
    auto second = make(10, 10);
    screen.shoot();
    first.reset();
    screen.shoot();
    // Both textures share the page, so the second still keeps it.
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
    platform::Clock::step(2s);
    screen.shoot();  // freed by the clean-up, and made again by the drawing of this very frame
    EXPECT_TRUE(packed()[0]->isLoaded());
    // The local pointer still holds the quad and thus its texture, so the page stays in the list
    // and can be asked for its state; it is only no longer drawn.
    quad->removeSelf();
    platform::Clock::step(900ms);
    screen.shoot();
    EXPECT_TRUE(packed()[0]->isLoaded());
    // 1100 ms have now passed since the last drawing, against 900 ms at the check before.
    platform::Clock::step(200ms);
    screen.shoot();
    EXPECT_FALSE(packed()[0]->isLoaded());
}

TEST_F(PagesTest, AMaskStaysWhileARecordedPictureShowsThroughIt) {
    const auto masks = screen.textures->createTextureGroup("masks");
    const auto source = std::make_shared<texture::source::SolidMaskSource>(0, 1, 8, 8);
    const auto box = base::create<s2d::Container2d>();
    box->setMask(base::create<s2d::Quad2d>(8, 8, masks->createTexture(source)));
    box->addChild(base::create<s2d::Quad2d>(10, 10, make(10, 10)));
    box->flatten();
    screen.root().addChild(box);
    screen.shoot();
    masks->release();
    // One step stays below a second but all four make 2.4, so the mask survives only if drawing
    // the flattened box counts as using it. Row 4 lies inside the 8 x 8 mask; row 9 lies outside
    // it but within the red quad, and has to stay black.
    for (int frame = 0; frame < 4; ++frame) {
        platform::Clock::step(600ms);
        const auto picture = screen.shoot();
        EXPECT_EQ(picture->row(4)[4], 0xFFFF0000) << frame;
        EXPECT_EQ(picture->row(9)[4], 0xFF000000) << frame;
    }
}

TEST_F(PagesTest, TheLeakReportNamesAPageOfNoKnownGroup) {
    // Made directly and not through createTextureGroup, so the group is unknown to the textures.
    auto stray = base::create<texture::TextureGroup>(*screen.textures, 1, "stray");
    const auto texture = stray->createTexture(std::make_shared<ColorSource>(0xFF0000));
    stray->packDynamic();
    texture->getBaseTexture()->demandRawTexture();
    const auto leaks = [this] { return screen.textures->getDebugInfo()["leakedBaseTextureList"]; };
    const base::Value leak = leaks()[0];
    EXPECT_EQ(leak["textureGroup"].text(), "stray");
    EXPECT_TRUE(leak["rawTexture"].flag());
    stray.reset();  // without destroy()
    // The list is empty although the texture is still held here, and drawing a frame must cope
    // with that as well.
    EXPECT_EQ(leaks().size(), 0u);
    screen.stage->render();
    EXPECT_EQ(leaks().size(), 0u);
}

}  // namespace
