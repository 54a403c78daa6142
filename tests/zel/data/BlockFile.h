#pragma once
#include <initializer_list>
#include <string>
#include <string_view>

#include "platform/Zlib.h"

namespace blockfile {

inline std::string u32(std::size_t value) {
    std::string bytes;
    for (int shift = 24; shift >= 0; shift -= 8) bytes += static_cast<char>(value >> shift & 0xFF);
    return bytes;
}

// A block-compressed file of these pieces, as the content builder writes them.
inline std::string of(std::initializer_list<std::string_view> pieces, std::uint32_t crc = 0) {
    std::string blocks;
    std::size_t size = 0;
    for (const std::string_view piece : pieces) {
        const std::string packed = platform::zlib::compress(piece);
        blocks += u32(packed.size()) + packed;
        size += piece.size();
    }
    return u32(size) + u32(crc) + u32(pieces.size()) + blocks;
}

}  // namespace blockfile
