// quads N S: moves N blended quads of S by S pixels, each a node of the display tree, at 1280 x 720, and prints the
// median milliseconds a frame; then the same standing still in a flattened container.
#include <GLES2/gl2.h>

#include <algorithm>
#include <chrono>
#include <cstdio>
#include <vector>

#include "base/Number.h"
#include "platform/Loop.h"
#include "platform/gpu/GpuContext.h"
#include "platform/window/NativeStage.h"
#include "zel/gpustage/RenderProcess.h"
#include "zel/gpustage/Renderer.h"
#include "zel/gpustage/s2d/Container2d.h"
#include "zel/gpustage/s2d/Quad2d.h"
#include "zel/gpustage/texture/IBaseTexture.h"

using namespace zel::gpustage;

namespace {

constexpr int FRAMES = 120;

// The least that a CoreTexture needs behind it: one raw texture, there from the start, so asking
// for it and demanding it come to the same.
struct Page : texture::IBaseTexture {
    platform::gpu::Texture* getRawTexture() override { return raw.get(); }
    platform::gpu::Texture* demandRawTexture() override { return raw.get(); }
    base::Value getLeakInfo() const override { return {}; }
    std::shared_ptr<platform::gpu::Texture> raw;
};

// Calls frame with 0 to 119 and times each call. The median keeps a few slow frames, such as the
// first, from colouring the result. Of the two middle values it takes the upper, times[60].
template <class F>
double medianFrame(F frame) {
    std::vector<double> times;
    for (int i = 0; i < FRAMES; ++i) {
        const auto start = std::chrono::steady_clock::now();
        frame(i);
        times.push_back(std::chrono::duration<double, std::milli>(std::chrono::steady_clock::now() - start).count());
    }
    std::sort(times.begin(), times.end());
    return times[times.size() / 2];
}

}  // namespace

int main(int argc, char** argv) {
    const int count = argc > 1 ? base::number::toInt32(argv[1]) : 20000;
    const int size = argc > 2 ? base::number::toInt32(argv[2]) : 4;
    const auto window = base::create<platform::window::NativeStage>(platform::window::NativeStage::Options{"quads"});
    std::shared_ptr<platform::gpu::GpuContext> gpu;
    // Everything below needs gpu, which is set only by this handler: it has to be added before the
    // request, and the loop has to run before gpu is used.
    window->signalContextCreated.add(window.get(),
                                     [&](std::shared_ptr<platform::gpu::GpuContext> made) { gpu = made; });
    window->requestContext("baseline");
    platform::Loop::runDue();

    RenderProcess process(window->width(), window->height(), std::make_unique<Renderer>(*window));
    process.setupContext(gpu);
    Page page;
    page.raw = gpu->createTexture(64, 64, platform::gpu::TextureFormat::BGRA, false);
    const std::vector<std::uint32_t> pixels(64 * 64, 0x80804020);
    page.raw->upload(pixels.data(), 0, 64);
    const auto texture = std::make_shared<texture::CoreTexture>(nullptr, 64, 64, texture::CoreTexture::NATIVE);
    // Takes the address of a local: page is declared before the texture and the quads, and so
    // outlives them.
    texture->setBaseTexture(&page);

    const auto root = base::create<s2d::Container2d>();
    std::vector<std::shared_ptr<s2d::Quad2d>> quads;
    for (int i = 0; i < count; ++i) {
        quads.push_back(base::create<s2d::Quad2d>(size, size, texture));
        // Scatters the quads without chance, so that runs compare. At 1280 x 720, quad 35 lands at
        // 1295 % 1280 = 15 and 2135 % 720 = 695.
        quads.back()->setPosition(i * 37 % window->width(), i * 61 % window->height());
        root->addChild(quads.back());
    }
    const auto draw = [&] {
        process.startRender();
        root->render(process);
        // The clear has to come before finishRender, or it would wipe what that draws.
        gpu->clear(0, 0, 0, 1);
        process.finishRender();
        glFinish();  // a frame counts once it is drawn, not once it is ordered
        gpu->present();
    };
    std::printf("moving: %.2f ms\n", medianFrame([&](int frame) {
                    for (int i = 0; i < count; ++i) {
                        // Each quad goes three pixels right and one down per frame, and wraps at
                        // the edges. Setting the positions is part of the measured time.
                        quads[static_cast<std::size_t>(i)]->setPosition((i * 37 + frame * 3) % window->width(),
                                                                        (i * 61 + frame) % window->height());
                    }
                    draw();
                }));
    // Only after the moving pass, since from here on no quad changes: the frames now show the
    // picture that the last move left.
    root->flatten();
    std::printf("flattened: %.2f ms\n", medianFrame([&](int) { draw(); }));
}
