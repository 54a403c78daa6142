#include "zel/data/ByteBlockCompression.h"

#include <algorithm>

#include "base/ByteReader.h"
#include "platform/Zlib.h"

namespace zel::data {

namespace {
// No atlas comes near this; a header or a stream that claims more is damaged.
constexpr std::size_t MAX_SIZE = std::size_t{256} << 20;
}  // namespace

std::string ByteBlockCompression::uncompress(std::string_view source) {
    base::ByteReader header(source);
    const std::size_t size = header.u32();
    header.u32();  // the checksum and the count serve the unpacking to disk
    header.u32();
    source.remove_prefix(header.position());

    std::string output;
    output.reserve(std::min({size, MAX_SIZE, source.size() * 64}));
    while (!source.empty()) uncompressNext(source, output);
    return output;
}

bool ByteBlockCompression::uncompressNext(std::string_view& source, std::string& output) {
    base::ByteReader block(source);
    const std::string_view data = block.bytes(block.u32());
    platform::zlib::uncompress(data, output, MAX_SIZE - std::min(output.size(), MAX_SIZE));
    source.remove_prefix(block.position());
    return source.empty();
}

}  // namespace zel::data
