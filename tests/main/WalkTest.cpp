#include <gtest/gtest.h>

#include "MainAndroid.h"
#include "platform/Clock.h"
#include "platform/Loop.h"
#include "platform/drawing/Bitmap.h"
#include "platform/files/Folders.h"
#include "platform/window/NativeStage.h"

namespace {

namespace files = platform::files;

// The whole program, without a window, from its first start on.
struct WalkTest : testing::Test {
    WalkTest() {
        files::Folders::setStorage(_storage);
        platform::Clock::hold();
    }
    ~WalkTest() override {
        program.reset();
        platform::Clock::release();
        files::remove(_storage);
    }

    void start() {
        stage = base::create<platform::window::NativeStage>(
            platform::window::NativeStage::Options{.title = "walk", .width = 640, .height = 360});
        program = base::create<MainAndroid>(stage);
    }

    void run(double seconds) {
        for (int frame = 0; frame < seconds * 60; ++frame) {
            platform::Loop::step(1000 / 60.0);
            platform::Loop::frame();
        }
    }

    std::shared_ptr<platform::drawing::Bitmap> shoot(const std::string& name) {
        std::shared_ptr<platform::drawing::Bitmap> picture;
        stage->captureNext([&](auto taken) { picture = std::move(taken); });
        for (int i = 0; i < 100 && !picture; ++i) run(1 / 60.0);
        const char* folder = std::getenv("VQ_OUT");
        if (picture && folder) picture->writePng(std::string(folder) + "/" + name + ".png");
        return picture;
    }

    std::shared_ptr<platform::window::NativeStage> stage;
    std::shared_ptr<MainAndroid> program;

private:
    files::Path _storage = files::temporary();
};

TEST_F(WalkTest, ANewPlayerStarts) {
    start();
    run(0.2);
    ASSERT_TRUE(program->rootBox());
    program->showSpinner();
    EXPECT_TRUE(shoot("walk-spinner"));
}

}  // namespace
