/*
 * Turns a URL into a new binary or bitmap request on each call; it keeps no state and hands
 * nothing to an engine, so passing the request to execute is left to the caller.
 */
#pragma once
#include <memory>
#include <string>

#include "zel/cache/request/BinaryCacheRequest.h"
#include "zel/cache/request/BitmapCacheRequest.h"

namespace zel::cache {

// Makes requests for code that tests hand others to.
class CacheRequestFactory {
public:
    virtual ~CacheRequestFactory() = default;
    virtual std::shared_ptr<request::BinaryCacheRequest> produceBinaryRequest(const std::string& url) {
        return base::create<request::BinaryCacheRequest>(url);
    }
    virtual std::shared_ptr<request::BitmapCacheRequest> produceBitmapRequest(const std::string& url) {
        return base::create<request::BitmapCacheRequest>(url);
    }
};

}  // namespace zel::cache
