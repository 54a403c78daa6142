#pragma once
#include <chrono>
#include <string>
#include <thread>

#include "MainAndroid.h"
#include "main/app/settings/ProductSettings.h"
#include "platform/Clock.h"
#include "platform/Loop.h"
#include "platform/files/Folders.h"
#include "platform/window/NativeStage.h"
#include "server/GameServer.h"
#include "support/Shots.h"

namespace support {

// The whole program without a window, on a device of its own, with a server of its own. The clock stands while the test
// looks, and goes on with every frame.
class Program {
public:
    Program() : server({.content = std::getenv("VQ_CONTENT")}) {
        using client::app::settings::ProductSettings;
        platform::files::Folders::setStorage(_storage);
        server.start();
        ProductSettings::serverPath = server.serverPath();
        ProductSettings::contentPath = server.contentPath();
        platform::Clock::hold();
    }
    ~Program() {
        end();
        platform::Clock::release();
        platform::files::remove(_storage);
    }

    void start(int width = 1280, int height = 720) {
        stage = base::create<platform::window::NativeStage>(
            platform::window::NativeStage::Options{.title = "Velvet Queens", .width = width, .height = height});
        main = base::create<MainAndroid>(stage);
    }
    // As when the player closes it.
    void end() {
        if (stage) stage->sendActive(false);
        main.reset();
        stage.reset();
    }

    void frame() {
        platform::Loop::step(1000 / 60.0);
        platform::Loop::frame();
    }
    void run(double seconds) {
        for (int i = 0; i < seconds * 60; ++i) frame();
    }
    // Frames until something is so, which a server or a disk may have to do with; false if it never comes to it.
    template <class F>
    bool runUntil(F isSo) {
        for (int i = 0; i < 3000 && !isSo(); ++i) {
            frame();
            std::this_thread::sleep_for(std::chrono::milliseconds(1));
        }
        return isSo();
    }

    // What the player sees, left as a picture for people to look at.
    void shoot(const std::string& name) {
        std::shared_ptr<platform::drawing::Bitmap> picture;
        stage->captureNext([&](auto taken) { picture = std::move(taken); });
        runUntil([&] { return picture != nullptr; });
        if (picture) saveShot(*picture, name);
    }

    server::GameServer server;
    std::shared_ptr<platform::window::NativeStage> stage;
    std::shared_ptr<MainAndroid> main;

private:
    const platform::files::Path _storage = platform::files::temporary();
};

}  // namespace support
