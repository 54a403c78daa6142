#pragma once
#include <optional>

#include "zel/cache/request/CacheRequest.h"

namespace zel::cache::request {

// A file as it is.
class BinaryCacheRequest : public CacheRequest {
public:
    using CacheRequest::CacheRequest;

    Path getFile() const;
    // What its loader held in memory when it completed: nothing of a file that went to the disk.
    const std::optional<std::string>& getByteArrary() const { return _bytes; }

    void markComplete() override;

private:
    std::optional<std::string> _bytes;
};

}  // namespace zel::cache::request
