#pragma once
#include <memory>
#include <string>
#include <vector>

#include "base/ByteReader.h"
#include "zel/gpustage/texture/allocator/atlas/FileAtlas.h"

namespace zel::gpustage::texture::allocator::atlas {

class FileAtlasPage;
namespace animation {
class AtlasGroup;
}

// Reads one atlas file's records. They refer to textures and animations by id: those of this file, read before, or of
// the atlas that it joins. A record that refers to something absent has an empty place there.
class AtlasReader {
public:
    static constexpr std::size_t HEADER = 12;
    // Where the pages begin, by the file's header: nothing behind it is read here.
    static std::size_t recordsEnd(std::string_view header);

    // `image` is the start of the file, up to its pages at least.
    AtlasReader(std::string_view image, std::size_t fileSize, const FileAtlas& atlas)
        : _bytes(image), _fileSize(fileSize), _atlas(atlas) {}

    void read();

    FileAtlas::Tables tables;
    std::vector<std::unique_ptr<FileAtlasPage>> pages;

private:
    void readPage(std::size_t& blockOffset, const std::string& sourceName);
    void readTexture(FileAtlasPage& page, int format, const std::string& sourceName);
    void readAnimation();
    animation::AtlasGroup readGroup();
    void readFrameMovie();
    void readFont();
    std::string text() { return std::string(_bytes.text()); }

    FileAtlas::Texture findTexture(const std::string& id) const;

    base::ByteReader _bytes;
    const std::size_t _fileSize;
    const FileAtlas& _atlas;
    int _movieFrames = 0;  // of all its frame movies
};

}  // namespace zel::gpustage::texture::allocator::atlas
