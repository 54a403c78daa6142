#pragma once
#include <future>
#include <memory>
#include <set>
#include <string>

#include "zel/gpustage/texture/allocator/Page.h"

namespace zel::gpustage::texture::allocator::atlas {

// A page of an atlas file. Its pixels are read and prepared beside the game's thread each time it is wanted: from the
// file, or from the part of a file's image that it keeps.
class FileAtlasPage final : public Page {
public:
    struct Block {
        std::size_t offset;  // in the file
        std::size_t size;
        int width;
        int height;
        int format;  // of CoreTexture
        std::string packId;
    };

    FileAtlasPage(TextureManager& manager, const TextureGroup& group, Block block);
    ~FileAtlasPage() override { FileAtlasPage::discardWork(); }

    void setFileSource(std::string path) { _path = std::move(path); }
    const std::string& getFileSource() const { return _path; }
    void setByteSource(std::string_view image);  // takes its own part

    void add(Texture texture) { addTexture(std::move(texture)); }
    void updateLoadedPacks(const std::set<std::string>& packs) { _packLoaded = packs.contains(_block.packId); }

    // Begins to read, so that the pages of a file come in side by side; and drops what was read and not yet uploaded.
    void prepare();
    bool isPrepared() const;
    bool isAwaited() override;
    void discardWork() override;

    // For developers: the data as it stands in the file, also where the page keeps none of it.
    std::size_t getGtbBlockSize() const { return _block.size; }
    bool writeGtb(const std::string& file) const;
    base::Value getDebugInfo() const override;

private:
    bool make(platform::Milliseconds stopTime) override;
    bool isGroupWanted() const override { return Page::isGroupWanted() && _packLoaded; }
    const char* typeName() const override { return "File"; }

    Block _block;
    std::string _path;
    std::shared_ptr<const std::string> _bytes;
    bool _packLoaded = false;
    bool _wasMissing = false;
    std::shared_future<std::string> _pixels;  // as the GPU takes them
};

}  // namespace zel::gpustage::texture::allocator::atlas
