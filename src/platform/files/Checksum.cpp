/*
 * Reads a file from an offset on in pieces of 64 KiB, carrying the CRC-32 from one to the next.
 */
#include "platform/files/Checksum.h"

#include <fstream>

#include "platform/Zlib.h"

namespace platform::files {

std::optional<std::uint32_t> checksum(const Path& file, std::uint64_t offset) {
    std::ifstream in(file, std::ios::binary);
    if (!in.seekg(static_cast<std::streamoff>(offset))) return std::nullopt;
    std::uint32_t sum = 0;
    char piece[1 << 16];
    // The last, shorter piece makes read fail, so the count decides.
    while (in.read(piece, sizeof piece), in.gcount() > 0) {
        sum = zlib::crc32({piece, static_cast<std::size_t>(in.gcount())}, sum);
    }
    return in.bad() ? std::nullopt : std::optional(sum);
}

}  // namespace platform::files
