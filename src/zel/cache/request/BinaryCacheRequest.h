#pragma once
#include "zel/cache/request/CacheRequest.h"

namespace zel::cache::request {

// A file as it is.
class BinaryCacheRequest : public CacheRequest {
public:
    using CacheRequest::CacheRequest;

    Path getFile() const;
};

}  // namespace zel::cache::request
