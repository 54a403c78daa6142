#include "zel/cache/request/BinaryCacheRequest.h"

#include "zel/cache/loader/FileCacheLoader.h"

namespace zel::cache::request {

platform::files::Path BinaryCacheRequest::getFile() const {
    return _loader ? _loader->getLocalFile() : Path();
}

std::shared_ptr<loader::CacheLoader> BinaryCacheRequest::createLoader(const std::string& url) {
    return base::create<loader::FileCacheLoader>(url);
}

}  // namespace zel::cache::request
