#pragma once
#include <cstdint>
#include <string_view>

// Unpacks pages that are stored as WebP pictures, with or without loss.
namespace platform::gpu::webp {

// Pixels as 0xAARRGGBB with straight alpha. False if the picture is damaged or has another size.
bool unpack(std::string_view picture, int width, int height, std::uint32_t* pixels);

}  // namespace platform::gpu::webp
