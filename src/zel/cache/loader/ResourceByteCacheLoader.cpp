/*
 * Unpacks the files of a resource into memory, under "folder/name", and serves them from there.
 * For each one openBlock makes the entry and writeBlock then appends to it piece by piece, so the
 * order matters.
 */
#include "zel/cache/loader/ResourceByteCacheLoader.h"

namespace zel::cache::loader {

ResourceByteCacheLoader::ResourceByteCacheLoader(std::string url, unsigned maxFails)
    : ResourceCacheLoader(std::move(url), maxFails) {}

std::optional<std::string_view> ResourceByteCacheLoader::getRelativeBytes(std::string_view path) const {
    const auto found = _files.find(path);
    if (found == _files.end()) return std::nullopt;
    // A view into the loader's own memory, which restart clears.
    return found->second;
}

std::vector<std::string> ResourceByteCacheLoader::getFileList(const std::string& directory, const std::string&) const {
    std::vector<std::string> paths;
    for (const auto& [path, content] : _files) {
        if (path.starts_with(directory)) paths.push_back(path);
    }
    return paths;
}

void ResourceByteCacheLoader::restart() {
    ResourceCacheLoader::restart();
    _files.clear();
    _size = 0;
    // It pointed into the files that have just been cleared.
    _block = nullptr;
}

bool ResourceByteCacheLoader::openBlock(const std::string& folder, const std::string& name, std::size_t size) {
    _size += size;
    // The sizes are summed over all files and checked before the entry is made; a sum of exactly
    // MAX_SIZE still passes.
    if (_size > MAX_SIZE) return giveUpDamaged(), false;
    _block = &_files[folder + "/" + name];
    // A name that comes twice finds its old entry; the later content replaces it, though both
    // sizes count.
    _block->clear();
    return true;
}

bool ResourceByteCacheLoader::writeBlock(std::size_t bytes) {
    *_block += take(bytes);
    return true;
}

}  // namespace zel::cache::loader
