#pragma once
#include "platform/files/Files.h"

namespace platform::files {

// The CRC-32 of a file from `offset` on, however large it is; none if it can't be read.
std::optional<std::uint32_t> checksum(const Path& file, std::uint64_t offset = 0);

}  // namespace platform::files
