#pragma once
#include <bit>
#include <cstdint>

namespace zel::helper {

// For textures: the GPU wants their sides to be powers of two.
class BitHelper {
public:
    // The smallest power of two not below `v`; 0 for 0, and where 32 bits don't hold it.
    static constexpr std::uint32_t ceilTwoPower(std::uint32_t v) {
        return v == 0 || v > 0x80000000u ? 0 : std::bit_ceil(v);
    }
};

}  // namespace zel::helper
