#pragma once
#include "zel/cache/loader/StreamCacheLoader.h"

namespace zel::cache::loader {

// Unpacks a resource pack while it arrives: one file that carries many, each behind a header of its name, folder and
// size. Where the files go is the matter of the two loaders below this one.
class ResourceCacheLoader : public StreamCacheLoader {
public:
    double getProgress() const override;

    // The name under which a pack's files lie: the last part of its URL, without the extension.
    static std::string packName(std::string_view url);

protected:
    ResourceCacheLoader(std::string url, unsigned maxFails);

    void restart() override;
    void process() override;
    void ended() override;

    // The files, one after another. Each answers false once the loader has given up.
    virtual bool openBlock(const std::string& folder, const std::string& name, std::size_t size) = 0;
    virtual bool writeBlock(std::size_t bytes) = 0;  // takes so many
    virtual void closeBlock() = 0;
    virtual bool isBlockOpen() const = 0;  // also while it is being closed
    virtual void finish() = 0;             // the pack is whole

    void completeIfWhole();
    void giveUpDamaged();

private:
    bool readHeader();
    bool takeSome();

    std::int64_t _total = -1;       // bytes of the pack
    std::int64_t _headerSize = -1;  // of the next file, once it has been read
    std::int64_t _remaining = -1;   // bytes of the open file
};

}  // namespace zel::cache::loader
