#pragma once
#include "platform/files/Files.h"

namespace zel::gpustage::texture::allocator::atlas {

// Whether an unpacked atlas file agrees with the checksum in its header. It reads all of it: work for another thread.
bool isSoundAtlas(const platform::files::Path& file);

}  // namespace zel::gpustage::texture::allocator::atlas
