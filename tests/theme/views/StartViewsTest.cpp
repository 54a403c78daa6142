/*
 * Shows the splash and the background panel on a test screen and judges them by the pixels of the
 * pictures that shoot() takes. The fixture lends its own texts, textures and event bus to the
 * globals of the game before each test and takes them back afterwards. Dialogs move only when
 * run() ticks the engine, so a test decides how much time has passed between two pictures.
 */
#include <gtest/gtest.h>

#include <algorithm>

#include "main/Core.h"
#include "main/Gui.h"
#include "main/background/IBgUIBox.h"
#include "main/ui/dialogs/CHDialogEngine.h"
#include "main/ui/dialogs/logo/AbstractLogoLoadingDialog.h"
#include "rigwork/EventDispatcher.h"
#include "support/Content.h"
#include "support/Screen.h"
#include "support/Shape.h"
#include "theme/views/VQThemeViewFactory.h"
#include "zel/Host.h"
#include "zel/layout/core/UIBox.h"

// What the player sees from the first picture on.
namespace {

using client::Core;
using client::Gui;
using client::ui::dialogs::CHDialogEngine;
using client::ui::dialogs::GameDialog;
using platform::drawing::Bitmap;

constexpr double HEIGHT = 450;  // of every screen, in layout units

using support::Shape;

struct StartViewsTest : testing::TestWithParam<Shape> {
    void SetUp() override {
        support::Content::install();
        support::Content::loadGui(*screen.group);
        zel::Host::fill(bus.get());
        Core::textureManager = screen.textures.get();
        Core::localString = &texts;
        Core::screenWidth = width;
        Core::screenHeight = HEIGHT;
        Gui::guiTextureGroup = screen.group.get();
        root->setFixedSize(width, HEIGHT);
        screen.root().addChild(root->getDisplay());
        engine->init(*screen.group, *screen.stage);
        engine->setBounds({0, 0, width, HEIGHT});
        screen.root().addChild(engine->getDisplay());
    }
    void TearDown() override {
        // These globals hold addresses of members that die with the fixture, so they are cleared
        // first. The boot variables go too: a test that finds them set would show the bar from the
        // start.
        Core::textureManager = nullptr;
        Core::localString = nullptr;
        Core::bootVars = {};
        Gui::guiTextureGroup = nullptr;
        zel::Host::fill(static_cast<rigwork::EventDispatcher*>(nullptr));
    }

    auto openSplash() {
        const auto splash = factory.createLogoLoadingDialog();
        splash->setProgress(0.9);  // nobody sees it yet
        engine->addDialog(std::dynamic_pointer_cast<GameDialog>(splash));
        shoot("splash");
        return splash;
    }
    void run(double seconds) {
        // A part of a tick counts as a whole one: 0.52 seconds are 31.2 ticks, so 32 are run.
        for (int step = 0; step < seconds * 60; ++step) engine->tick(1 / 60.0);
    }
    std::shared_ptr<Bitmap> shoot(const std::string& what) {
        return screen.shoot("start_" + what + "_" + GetParam().name);
    }

    // Where the status line ends, in pixels from the middle of the screen; 0: it is empty.
    int lineEnd(const std::string& name) {
        const auto picture = shoot(name);
        const int middle = GetParam().width / 2;
        // The search goes from right to left, so the first bright pixel is the end of the text. On
        // a height of 360 it looks at rows 298 to 315.
        for (int x = middle + 100; x > middle; --x) {
            for (int y = GetParam().height * 83 / 100; y < GetParam().height * 88 / 100; ++y) {
                if ((picture->row(y)[x] & 0xFF) > 0x80) return x - middle;
            }
        }
        return 0;
    }
    // How much of the bar is white; it is 100 pixels long on a screen of 360.
    long barLength(const std::string& name) {
        const auto picture = shoot(name);
        // Row 291 on a height of 360. Only pure, opaque white counts, over the whole width.
        const std::uint32_t* const row = picture->row(GetParam().height * 1165 / 1440);
        return std::count(row, row + GetParam().width, 0xFFFFFFFF);
    }
    static void expectCovered(const Bitmap& picture) {
        // The four corners stand for the whole picture; opaque black there means that nothing
        // covers them.
        for (const int x : {0, picture.width() - 1}) {
            for (const int y : {0, picture.height() - 1}) EXPECT_NE(picture.row(y)[x], 0xFF000000u) << x << ", " << y;
        }
    }

    // The order of these members matters: width and screen are made from scale, and the engine
    // from the bus. A screen of 640 by 360 gets a scale of 0.8 and a width of 800.
    const double scale = GetParam().height / HEIGHT;
    const double width = GetParam().width / scale;
    XMLLocalString texts;
    support::Screen screen{GetParam().width, GetParam().height, scale};
    std::shared_ptr<rigwork::EventDispatcher> bus = base::create<rigwork::EventDispatcher>();
    std::shared_ptr<CHDialogEngine> engine = base::create<CHDialogEngine>(*bus);
    std::shared_ptr<zel::layout::core::UIBox> root = base::create<zel::layout::core::UIBox>();
    theme::views::VQThemeViewFactory factory;
};

// A suite of its own, because its measures in pixels hold for a height of 360 and not for every
// shape.
struct SplashTest : StartViewsTest {};

TEST_P(SplashTest, ItsLineShowsThatTheProgramIsAliveAndItsBarHowFarItIs) {
    const auto splash = openSplash();
    const int word = lineEnd("splash_line");
    EXPECT_GT(word, 0);
    std::vector<int> dots;
    // The line has to stay as it was, grow three times and then fall back to the bare word.
    for (int step = 0; step < 5; ++step) {
        run(0.52);
        dots.push_back(lineEnd("splash_line"));
    }
    EXPECT_EQ(dots[0], word);
    EXPECT_GT(dots[1], word);
    EXPECT_GT(dots[2], dots[1]);
    EXPECT_GT(dots[3], dots[2]);
    EXPECT_EQ(dots[4], word);

    run(20);
    EXPECT_EQ(barLength("splash_bar"), 0) << "there is nothing to load before the start-up configuration has come";
    Core::bootVars = base::Value::object();
    // The bar must not go back, so 0.2 after 0.3 leaves 30 pixels. The 0.9 from openSplash() must
    // not count either, or there would be 90.
    splash->setProgress(0.3);
    splash->setProgress(0.2);
    run(0.1);
    EXPECT_NEAR(barLength("splash_bar"), 30, 1);
    EXPECT_EQ(lineEnd("splash_bar"), 0);
    // More than 1 is cut to the full length, and it shows without another tick.
    splash->setProgress(1.7);
    EXPECT_NEAR(barLength("splash_bar"), 100, 1);

    splash->close();
    splash->close();
    splash->setProgress(1);  // every machine that loads later does both
    EXPECT_TRUE(engine->isEmpty());
}

INSTANTIATE_TEST_SUITE_P(Start, SplashTest, testing::Values(Shape{"small", 640, 360}));

TEST_P(StartViewsTest, SplashAndBackgroundCoverTheScreen) {
    const auto background = factory.createBGPanel();
    background->resizeH();  // a new size may come before the pictures
    background->init(*screen.group, *screen.group);
    root->addChild(background->getUI());
    expectCovered(*shoot("salon"));
    background->changeBackground();
    expectCovered(*shoot("lobby"));
    // Otherwise the background would fill corners that the splash leaves open.
    background->hide();
    openSplash();
    expectCovered(*shoot("splash"));
}

INSTANTIATE_TEST_SUITE_P(Screens, StartViewsTest, support::SHAPES, support::shapeName);

}  // namespace
