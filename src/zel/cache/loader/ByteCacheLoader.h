#pragma once
#include "zel/cache/loader/StreamCacheLoader.h"

namespace zel::cache::loader {

// Downloads a file into memory only. Lost connections use up the retries, servers that answer badly don't.
class ByteCacheLoader : public StreamCacheLoader {
public:
    explicit ByteCacheLoader(std::string url, unsigned maxFails = 5);

    std::optional<std::string_view> getBytes() const override { return _buffer; }

protected:
    void restart() override { _buffer.clear(); }
    void process() override;
    void ended() override;
    void handleBadResponse(const platform::net::HttpStatus& status) override;
    void handleLoadError(const platform::net::Failure& failure) override;

private:
    std::string _buffer;
};

}  // namespace zel::cache::loader
