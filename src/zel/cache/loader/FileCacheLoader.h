#pragma once
#include "zel/cache/loader/StreamCacheLoader.h"

namespace zel::cache::loader {

// Downloads a file into memory and puts it into the cache once it is whole. Servers that answer badly use up the
// retries, lost connections don't.
class FileCacheLoader : public StreamCacheLoader {
public:
    explicit FileCacheLoader(std::string url, unsigned maxFails = 5);

protected:
    void restart() override;
    void process() override;
    void ended() override;
    void cancel() override;

private:
    void writtenH(bool isWritten);

    std::shared_ptr<std::string> _buffer;
    std::shared_ptr<void> _writing;
};

}  // namespace zel::cache::loader
