#pragma once
#include "zel/cache/request/CacheRequest.h"

namespace zel::cache::request {

// A file as it is.
class BinaryCacheRequest : public CacheRequest {
public:
    using CacheRequest::CacheRequest;

    Path getFile() const;

    std::shared_ptr<loader::CacheLoader> createLoader(const std::string& url) override;
};

}  // namespace zel::cache::request
