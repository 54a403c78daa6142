#pragma once
#include <cstdint>
#include <span>
#include <vector>

// Unpacks compressed pages for GPUs that do not know their format: ETC1 and ETC2 blocks of 4 x 4 pixels, 8 bytes each,
// or 16 with alpha.
namespace platform::gpu::etc {

// Pixels as bytes red, green, blue, alpha. Empty if the size and the data do not fit each other.
std::vector<std::uint8_t> unpack(std::span<const std::uint8_t> blocks, int width, int height, bool alpha);

// The bytes that such a picture takes.
std::size_t packedSize(int width, int height, bool alpha);

}  // namespace platform::gpu::etc
