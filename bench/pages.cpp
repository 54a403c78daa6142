// What a texture page of 2048 x 2048 pixels costs the frames in which it arrives: how many there are, and the longest
// texture work among them, which should keep to 10 ms.
#include <algorithm>
#include <chrono>
#include <cstdio>
#include <thread>

#include "platform/Clock.h"
#include "platform/Loop.h"
#include "platform/files/Files.h"
#include "platform/gpu/GpuContext.h"
#include "platform/window/NativeStage.h"
#include "zel/gpustage/texture/CoreTexture.h"
#include "zel/gpustage/texture/TextureGroup.h"
#include "zel/gpustage/texture/TextureManager.h"
#include "zel/gpustage/texture/source/ColorSource.h"

using namespace zel::gpustage::texture;

namespace {

constexpr int SIDE = 2048;
constexpr auto BUDGET = 10ms;

// An atlas file of one page without pictures.
std::string atlasFile() {
    std::string file;
    // Writes the highest byte first: put(2048, 2) appends 08 and then 00, as bytes has already
    // been lowered when the shift is worked out.
    const auto put = [&](std::uint32_t value, int bytes) {
        while (bytes-- > 0) file += static_cast<char>(value >> (8 * bytes));
    };
    // The sizes of the fields put after the first three, 25 bytes in all. A field added or removed
    // below must change this sum too.
    constexpr int RECORDS = 2 + 4 + 2 + 2 + 1 + 2 + 2 + 2 + 2 + 2 + 4;
    put(8, 4), put(0, 4), put(RECORDS, 4);
    put(1, 2), put(SIDE * SIDE * 4, 4), put(SIDE, 2), put(SIDE, 2), put(0, 1), put(0, 2), put(0, 2);
    put(0, 2), put(0, 2), put(0, 2), put(0, 4);
    return file + std::string(std::size_t(SIDE) * SIDE * 4, '\x7F');
}

// Times the order by itself, then plays frames until preRender reports that all is done. The last
// call counts as a frame too.
template <class F>
void measure(const char* what, TextureManager& manager, F order) {
    const auto group = manager.createTextureGroup();
    platform::Milliseconds start = platform::Clock::now();
    // Keeps the ordered textures alive until the frames are over. Since the result is stored, an
    // order has to return something, if only a 0.
    [[maybe_unused]] const auto held = order(*group);
    const platform::Milliseconds ordered = platform::Clock::now() - start;
    int frames = 0;
    platform::Milliseconds longest = 0ms;
    for (bool isDone = false; !isDone; ++frames) {
        start = platform::Clock::now();
        isDone = manager.preRender(start + BUDGET, false);
        // Taken before the sleep, so only the texture work counts.
        longest = std::max(longest, platform::Clock::now() - start);
        std::this_thread::sleep_for(std::chrono::milliseconds(6));  // the rest of the frame
    }
    std::printf("%s: ordered in %.1f ms, %d frames, the longest %.1f ms\n", what, ordered.count(), frames,
                longest.count());
    group->destroy();
}

}  // namespace

int main() {
    const auto window = base::create<platform::window::NativeStage>(platform::window::NativeStage::Options{"pages"});
    const auto manager = base::create<TextureManager>();
    manager->init(1);
    // The context comes only through this signal, so the handler has to be in place before the
    // request.
    window->signalContextCreated.add(
        manager.get(), [&](std::shared_ptr<platform::gpu::GpuContext> made) { manager->setContext(std::move(made)); });
    window->requestContext("baseline");
    platform::Loop::runDue();

    const platform::files::Path path = platform::files::temporary(".tex");
    platform::files::write(path, atlasFile());
    // Three rounds, so that costs of the first one stand out from those that return.
    for (int round = 0; round < 3; ++round) {
        measure("from a file", *manager, [&](TextureGroup& group) {
            group.loadAtlasFromFile(path.string());
            return 0;
        });
        measure("of 1,000 pictures", *manager, [](TextureGroup& group) {
            std::vector<std::shared_ptr<CoreTexture>> pictures;
            // 37 pictures of 55 pixels fit side by side in 2,048, so 1,000 need 28 rows, or 1,540
            // pixels of height, if they are packed without gaps.
            for (int i = 0; i < 1000; ++i) {
                pictures.push_back(group.createTexture(std::make_shared<source::ColorSource>(0xFF0000, 1, 55, 55)));
            }
            return pictures;
        });
        measure("of one picture", *manager, [](TextureGroup& group) {
            // 4,000,000 of a page's 4,194,304 pixels: nearly a whole page in one piece.
            return group.createTexture(std::make_shared<source::ColorSource>(0xFF0000, 1, 2000, 2000));
        });
    }
    platform::files::remove(path);
}
