#pragma once
#include <string>
#include <string_view>

namespace zel::data {

// Unpacks a whole block-compressed file that is held in memory: a header of three numbers, then zlib streams, each
// behind its length, up to the end. BlockCompression unpacks one that lies on disk, step by step.
class ByteBlockCompression {
public:
    // Damaged or cut off data is an Error.
    static std::string uncompress(std::string_view source);

    // Unpacks the next block of `source`, which moves behind it; true once nothing is left. The output may
    // grow to `size` bytes.
    static bool uncompressNext(std::string_view& source, std::string& output, std::size_t size);
};

}  // namespace zel::data
