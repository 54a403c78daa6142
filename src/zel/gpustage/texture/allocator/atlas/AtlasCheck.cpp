/*
 * Reads the header for its stored checksum, then compares that with one computed over what follows
 * the header.
 */
#include "zel/gpustage/texture/allocator/atlas/AtlasCheck.h"

#include "platform/files/Checksum.h"
#include "zel/gpustage/texture/allocator/atlas/AtlasReader.h"
#include "zel/gpustage/texture/allocator/atlas/FileAtlasPage.h"

namespace zel::gpustage::texture::allocator::atlas {

bool isSoundAtlas(const platform::files::Path& file) {
    const std::string header = platform::files::readPart(file, 0, AtlasReader::HEADER).value_or("");
    // A missing or short file ends here, before the words are read.
    if (header.size() < AtlasReader::HEADER) return false;
    base::ByteReader words(header);
    words.u32();  // the version
    return words.u32() == platform::files::checksum(file, AtlasReader::HEADER);
}

}  // namespace zel::gpustage::texture::allocator::atlas
