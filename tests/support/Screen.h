#pragma once
#include <cstdlib>
#include <memory>
#include <string>

#include "platform/Loop.h"
#include "platform/window/NativeStage.h"
#include "support/Shots.h"
#include "zel/gpustage/GpuStage.h"
#include "zel/gpustage/s2d/Container2d.h"
#include "zel/gpustage/texture/TextureGroup.h"
#include "zel/gpustage/texture/TextureManager.h"

namespace support {

// A real GPU stage without a window. Tests put nodes under root() and look at the pixels, or touch them.
class Screen {
public:
    explicit Screen(int width = 320, int height = 180, double scale = 1)
        : window(base::create<platform::window::NativeStage>(
              platform::window::NativeStage::Options{.title = "test",
                                                     .width = width,
                                                     .height = height,
                                                     .constrained = std::getenv("VQ_PLAIN_GPU") != nullptr})),
          textures(base::create<zel::gpustage::texture::TextureManager>()) {
        textures->init(scale);
        stage = base::create<zel::gpustage::GpuStage>(window, textures, width, height, true);
        stage->initialise();
        platform::Loop::runDue();
        stage->setScale(scale);
        stage->resize(width, height, scale);
        group = textures->createTextureGroup("test");
    }

    zel::gpustage::s2d::Container2d& root() { return stage->getRootContainer(); }

    // Draws until all texture work is done, and answers what the player sees.
    std::shared_ptr<platform::drawing::Bitmap> shoot() {
        std::shared_ptr<platform::drawing::Bitmap> picture;
        window->captureNext([&](auto taken) { picture = std::move(taken); });
        for (int frame = 0; frame < 1000 && !picture; ++frame) stage->render();
        return picture;
    }

    // The same, and leaves it as a picture for people to look at.
    std::shared_ptr<platform::drawing::Bitmap> shoot(const std::string& name) {
        auto picture = shoot();
        if (picture) saveShot(*picture, name);
        return picture;
    }

    void touch(platform::window::PointerEvent::Kind kind, double x, double y, int id = 1) {
        window->sendPointer({kind, {x, y}, id});
    }
    void tap(double x, double y) {
        touch(platform::window::PointerEvent::DOWN, x, y);
        touch(platform::window::PointerEvent::UP, x, y);
    }

    std::shared_ptr<platform::window::NativeStage> window;
    std::shared_ptr<zel::gpustage::texture::TextureManager> textures;
    std::shared_ptr<zel::gpustage::GpuStage> stage;
    std::shared_ptr<zel::gpustage::texture::TextureGroup> group;
};

}  // namespace support
