/*
 * Draws pictures, animations and fonts of the built target content on a screen of 800 x 450 layout
 * units. SetUp installs the content and loads the "hdpi" GUI into the screen's group, from which
 * the tests then fetch everything by name.
 */
#include <gtest/gtest.h>

#include "support/Content.h"
#include "support/Screen.h"
#include "zel/gpustage/s2d/AtlasAnimation2d.h"
#include "zel/gpustage/s2d/BinaryBitmapText2d.h"
#include "zel/helper/GpuHelper.h"

// What the target content has built, read and drawn by the program itself.
namespace {

using namespace zel::gpustage;

struct ContentTest : testing::Test {
    void SetUp() override {
        support::Content::install();
        support::Content::loadGui(*screen.group, "hdpi");
    }
    std::shared_ptr<s2d::Quad2d> quad(const std::string& id) {
        return zel::helper::GpuHelper::quad2dFromTexture(screen.group->getTextureId(id));
    }

    support::Screen screen{640, 360, 0.8};  // 800 x 450 layout units
};

TEST_F(ContentTest, TheSplashFillsTheScreen) {
    const auto splash = quad("SplashScreen");
    EXPECT_NEAR(splash->getHeight(), 1440, 1);
    EXPECT_GE(splash->getWidth(), 2560);
    // 450 / 1440 is 0.3125, and 2560 * 0.3125 is 800, so a splash at least 2560 wide fills the
    // width too. A wider one gets a negative x and loses the same amount on both sides.
    const double scale = 450 / splash->getHeight();
    splash->setScale(scale, scale);
    splash->setPosition((800 - splash->getWidth() * scale) / 2, 0);
    screen.root().addChild(splash);
    const auto picture = screen.shoot("content_splash");
    // The four corner pixels are the first to stay black if the splash is too small or off centre.
    for (const int x : {0, 639}) {
        for (const int y : {0, 359}) EXPECT_NE(picture->row(y)[x], 0xFF000000u) << x << ", " << y;
    }
}

TEST_F(ContentTest, AnimationsAndBitmapFontsFindTheirPictures) {
    screen.root().addChild(quad("BgB"));
    const auto spinner = base::create<s2d::AtlasAnimation2d>(screen.group->getAnimation("common.Spinner"));
    spinner->setPosition(650, 240);
    screen.root().addChild(spinner);
    spinner->tick(0.3);
    double y = 40;
    for (const char* font : {"TrebuchetMSFont", "TrebuchetMSBoldFont", "MentoneMonospace"}) {
        const auto text = base::create<s2d::BinaryBitmapText2d>(screen.group->getFont(font));
        text->setSize(120);
        text->setText("1,284,500");
        // The three lines stand at y = 120, 200 and 280.
        text->setPosition(60, y += 80);
        screen.root().addChild(text);
    }
    // No pixel is compared: the test holds when the lookups by name and the drawing go through
    // without an error.
    screen.shoot("content_fonts");
}

}  // namespace
