#pragma once
#include <cstddef>
#include <cstdint>
#include <string>
#include <string_view>

// zlib streams (RFC 1950) in memory.
namespace platform::zlib {

// Nothing that we unpack comes near this; a header or a stream that claims more is damaged.
constexpr std::size_t MAX_SIZE = std::size_t{256} << 20;

std::string compress(std::string_view data);
std::uint32_t crc32(std::string_view data, std::uint32_t before = 0);  // `before`: that of what went before

// Appends the inflated data to `output`. Damaged data, and data that would grow by more than `limit` bytes, is an Error
// of the id DAMAGED_DATA.
void uncompress(std::string_view data, std::string& output, std::size_t limit = MAX_SIZE);

}  // namespace platform::zlib
