/*
 * Unpacks a block-compressed text in memory by taking block after block off the front of the view
 * until it is empty.
 */
#include "zel/data/ByteBlockCompression.h"

#include <algorithm>

#include "base/ByteReader.h"
#include "base/Error.h"
#include "platform/Zlib.h"

namespace zel::data {

using platform::zlib::MAX_SIZE;

std::string ByteBlockCompression::uncompress(std::string_view source) {
    base::ByteReader header(source);
    const std::size_t size = header.u32();
    header.u32();  // the checksum and the count serve the unpacking to disk
    header.u32();
    source.remove_prefix(header.position());

    std::string output;
    // The declared size alone doesn't decide the memory taken: 100 bytes of blocks reserve at most
    // 6400, whatever the header says.
    output.reserve(std::min({size, MAX_SIZE, source.size() * 64}));
    while (!source.empty()) uncompressNext(source, output, std::min(size, MAX_SIZE));
    if (output.size() < size) throw base::Error("End of file reached", base::Error::END_OF_DATA);
    return output;
}

bool ByteBlockCompression::uncompressNext(std::string_view& source, std::string& output, std::size_t size) {
    base::ByteReader block(source);
    const std::string_view data = block.bytes(block.u32());
    // The limit is the room left for this block; the inner min keeps it at zero when the output is
    // already past the size.
    platform::zlib::uncompress(data, output, size - std::min(output.size(), size));
    source.remove_prefix(block.position());
    return source.empty();
}

}  // namespace zel::data
