#pragma once
#include <memory>
#include <optional>
#include <vector>

#include "platform/files/FileWriter.h"
#include "zel/cache/loader/ResourceCacheLoader.h"

namespace zel::cache::loader {

// Unpacks a resource pack into a folder beside its own cache file, which is written last: it tells that the pack is
// all there, by a line for each file with its checksum.
class ResourceFileCacheLoader : public ResourceCacheLoader {
public:
    explicit ResourceFileCacheLoader(std::string url, unsigned maxFails = 5);

    void setTargetFile(Path file) override;

    // Every file of the pack with this cache file is there, and as it was unpacked.
    static bool isWhole(const Path& cacheFile);

protected:
    void restart() override;
    void cancel() override;
    void doRetry() override;

    bool openBlock(const std::string& folder, const std::string& name, std::size_t size) override;
    bool writeBlock(std::size_t bytes) override;
    void closeBlock() override;
    bool isBlockOpen() const override { return _block != nullptr; }
    void finish() override;

private:
    void blockClosedH(bool isWritten);
    void lowSpace();

    std::optional<Path> _unpackFolder;  // none if its name belongs to somebody else
    std::vector<Path> _files;           // of the pack, as far as it has come
    std::unique_ptr<platform::files::FileWriter> _block;
};

}  // namespace zel::cache::loader
