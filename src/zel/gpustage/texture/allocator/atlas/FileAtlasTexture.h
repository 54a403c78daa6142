#pragma once
#include "zel/gpustage/texture/CoreTexture.h"
#include "zel/gpustage/texture/source/FileSource.h"

namespace zel::gpustage::texture::allocator::atlas {

// One of the pictures on a page of an atlas file.
class FileAtlasTexture final : public CoreTexture {
public:
    FileAtlasTexture(std::shared_ptr<source::FileSource> source, std::string id, int width, int height, int format,
                     const base::geom::Rectangle& uvBounds)
        : CoreTexture(source, width, height, format), _id(std::move(id)) {
        place(uvBounds, false, source->getScale());
    }

    const std::string& getId() const { return _id; }

private:
    std::string _id;
};

}  // namespace zel::gpustage::texture::allocator::atlas
