/*
 * Takes over the loader's bytes before completion is signalled, so that listeners already find
 * them in the request.
 */
#include "zel/cache/request/BinaryCacheRequest.h"

#include "zel/cache/loader/CacheLoader.h"

namespace zel::cache::request {

platform::files::Path BinaryCacheRequest::getFile() const {
    return _loader ? _loader->getLocalFile() : Path();
}

void BinaryCacheRequest::markComplete() {
    if (_loader) _bytes = _loader->getBytes();
    CacheRequest::markComplete();
}

}  // namespace zel::cache::request
