#pragma once
#include <map>

#include "zel/cache/loader/ResourceCacheLoader.h"

namespace zel::cache::loader {

// Unpacks a resource pack into memory.
class ResourceByteCacheLoader : public ResourceCacheLoader {
public:
    explicit ResourceByteCacheLoader(std::string url, unsigned maxFails = 5);

    std::optional<std::string_view> getRelativeBytes(std::string_view path) const override;
    // All paths that begin with the folder.
    std::vector<std::string> getFileList(const std::string& directory, const std::string& prefix) const override;

protected:
    void restart() override;
    void doRetry() override { load(); }

    bool openBlock(const std::string& folder, const std::string& name, std::size_t size) override;
    bool writeBlock(std::size_t bytes) override;
    void closeBlock() override { _block = nullptr; }
    bool isBlockOpen() const override { return _block != nullptr; }
    void finish() override { processComplete(); }

private:
    std::map<std::string, std::string, std::less<>> _files;
    std::size_t _size = 0;          // of them all
    std::string* _block = nullptr;  // the one that is being filled
};

}  // namespace zel::cache::loader
