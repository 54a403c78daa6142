#pragma once
#include <cstddef>
#include <string>
#include <string_view>

// zlib streams (RFC 1950) in memory.
namespace platform::zlib {

std::string compress(std::string_view data);

// Appends the inflated data to `output`. Damaged data, and data that would grow by more than `limit` bytes, is an Error
// of the id DAMAGED_DATA.
void uncompress(std::string_view data, std::string& output, std::size_t limit = std::size_t{256} << 20);

}  // namespace platform::zlib
