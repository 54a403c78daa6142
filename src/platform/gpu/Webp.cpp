/*
 * Decodes a WebP picture straight into the caller's pixels, once its header has shown that it has
 * exactly the size asked for.
 */
#include "platform/gpu/Webp.h"

#include <webp/decode.h>

namespace platform::gpu::webp {

bool unpack(std::string_view picture, int width, int height, std::uint32_t* pixels) {
    const auto* bytes = reinterpret_cast<const std::uint8_t*>(picture.data());
    int storedWidth = 0;
    int storedHeight = 0;
    if (!WebPGetInfo(bytes, picture.size(), &storedWidth, &storedHeight)) return false;
    if (storedWidth != width || storedHeight != height) return false;
    // Widened before multiplying: the product of two ints could overflow.
    const std::size_t size = std::size_t(width) * std::size_t(height) * 4;
    return WebPDecodeBGRAInto(bytes, picture.size(), reinterpret_cast<std::uint8_t*>(pixels), size, width * 4);
}

}  // namespace platform::gpu::webp
