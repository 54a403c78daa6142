/*
 * Compares the program's own unpacking of compressed textures with what the graphics driver makes
 * of the same bytes. The blocks are uploaded as a texture, drawn at their own size into the back
 * buffer and read back, then set against the unpacked pixels. It needs a window and a GL context
 * that works.
 */
#include "platform/gpu/Etc.h"

#include <GLES2/gl2.h>
#include <gtest/gtest.h>

#include <random>

#include "platform/Loop.h"
#include "platform/gpu/GlContext.h"
#include "platform/window/NativeStage.h"

namespace {

using namespace platform;

// Blocks of every kind, as chance has them: the GPU's own decoder must see the same in them.
TEST(EtcTest, UnpacksAsTheGpuDoes) {
    constexpr int SIDE = 128;
    const auto window = base::create<window::NativeStage>(window::NativeStage::Options{"etc"});
    std::shared_ptr<gpu::GpuContext> made;
    window->signalContextCreated.add(window.get(), [&](std::shared_ptr<gpu::GpuContext> context) { made = context; });
    window->requestContext("baselineExtended");
    // The context arrives by signal when the loop runs, and it is used right below.
    Loop::runDue();
    auto& context = static_cast<gpu::GlContext&>(*made);
    context.configureBackBuffer(SIDE, SIDE);

    // A fixed seed gives the same blocks in each run, so a difference can be found again.
    std::mt19937 random(7);
    std::vector<std::uint8_t> blocks(gpu::etc::packedSize(SIDE, SIDE, true));
    for (std::uint8_t& byte : blocks) byte = static_cast<std::uint8_t>(random());
    const auto texture = context.createTexture(SIDE, SIDE, gpu::TextureFormat::COMPRESSED_ALPHA, false);
    ASSERT_TRUE(texture->uploadCompressed(blocks));
    context.setRenderTarget(nullptr);
    context.clear(0, 0, 0, 0);
    context.drawOver(*texture, {0, 0, SIDE, SIDE}, SIDE, SIDE);
    std::vector<std::uint8_t> drawn(SIDE * SIDE * 4);
    glReadPixels(0, 0, SIDE, SIDE, GL_RGBA, GL_UNSIGNED_BYTE, drawn.data());

    const std::vector<std::uint8_t> unpacked = gpu::etc::unpack(blocks, SIDE, SIDE, true);
    int different = 0;
    for (std::size_t y = 0; y < SIDE; ++y) {
        const auto* row = &drawn[(SIDE - 1 - y) * SIDE * 4];  // the last row comes first
        // A channel may be off by 1, which leaves room for rounding.
        for (std::size_t i = 0; i < SIDE * 4; ++i) different += std::abs(row[i] - unpacked[y * SIDE * 4 + i]) > 1;
    }
    EXPECT_EQ(different, 0);
}

}  // namespace
