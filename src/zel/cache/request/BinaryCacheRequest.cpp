#include "zel/cache/request/BinaryCacheRequest.h"

#include "zel/cache/loader/CacheLoader.h"

namespace zel::cache::request {

platform::files::Path BinaryCacheRequest::getFile() const {
    return _loader ? _loader->getLocalFile() : Path();
}

}  // namespace zel::cache::request
