/*
 * Packs and unpacks whole zlib streams in memory. Packing reserves for the worst case and cuts the
 * rest off; unpacking grows its output in turns, and throws unless the stream reaches its end
 * within the limit.
 */
#include "platform/Zlib.h"

#include <zlib.h>

#include <algorithm>
#include <memory>

#include "base/Error.h"

namespace platform::zlib {

std::string compress(std::string_view data) {
    uLongf size = compressBound(data.size());
    // compressBound() is the most that packing can need. `size` goes in as the room and comes back
    // as the length used.
    std::string packed(size, '\0');
    ::compress(reinterpret_cast<Bytef*>(packed.data()), &size, reinterpret_cast<const Bytef*>(data.data()),
               data.size());
    packed.resize(size);
    return packed;
}

std::uint32_t crc32(std::string_view data, std::uint32_t before) {
    return static_cast<std::uint32_t>(crc32_z(before, reinterpret_cast<const Bytef*>(data.data()), data.size()));
}

void uncompress(std::string_view data, std::string& output, std::size_t limit) {
    z_stream stream{};
    if (inflateInit(&stream) != Z_OK) throw std::bad_alloc();
    // Ends the stream on every way out, also when growing the output throws.
    const std::unique_ptr<z_stream, int (*)(z_stream*)> ended(&stream, inflateEnd);
    stream.next_in = reinterpret_cast<Bytef*>(const_cast<char*>(data.data()));
    stream.avail_in = static_cast<uInt>(data.size());

    // The output grows as far as the data really goes, not as far as anybody claims.
    const std::size_t start = output.size();
    std::size_t written = start;
    int result = Z_OK;
    while (result == Z_OK && written - start <= limit) {
        if (written == output.size()) {
            const std::size_t more = std::max({data.size() * 4, written - start, std::size_t{1024}});
            // For 100 bytes of data the first growth is 1024 + 1. With a limit of 10 it is 10 + 1,
            // and an eleventh byte ends the loop and is an error.
            output.resize(written + std::min(more, limit - (written - start)) + 1);  // the one byte tells of too many
        }
        // zlib counts room in 32 bits, so a larger rest is filled in several turns.
        const std::size_t room = std::min<std::size_t>(output.size() - written, UINT32_MAX);
        stream.next_out = reinterpret_cast<Bytef*>(output.data() + written);
        stream.avail_out = static_cast<uInt>(room);
        result = inflate(&stream, Z_NO_FLUSH);
        written += room - stream.avail_out;
    }
    // Cut before the check: after an error, too, the output ends with the last byte inflated.
    output.resize(written);
    if (result != Z_STREAM_END || written - start > limit) {
        throw base::Error("Error decompressing data", base::Error::DAMAGED_DATA);
    }
}

}  // namespace platform::zlib
