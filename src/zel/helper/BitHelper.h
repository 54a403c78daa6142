#pragma once
#include <bit>
#include <cstdint>
#include <string>
#include <string_view>

namespace zel::helper {

// Sizes of textures, whose sides the GPU wants to be powers of two, and what they are made of.
class BitHelper {
public:
    // The smallest power of two not below `v`; 0 for 0, and where 32 bits don't hold it.
    static constexpr std::uint32_t ceilTwoPower(std::uint32_t v) {
        return v == 0 || v > 0x80000000u ? 0 : std::bit_ceil(v);
    }

    static std::string cloneBytes(std::string_view b) { return std::string(b); }
};

}  // namespace zel::helper
