/*
 * Decodes the picture after completion has been signalled: the bitmap loader reads the local file,
 * and success and failure both end in decodedH, which tells them apart by isLoaded().
 */
#include "zel/cache/request/BitmapCacheRequest.h"

#include "Log.h"
#include "zel/cache/loader/CacheLoader.h"

namespace zel::cache::request {

void BitmapCacheRequest::markComplete() {
    _untilDecoded = shared_from_this();
    CacheRequest::markComplete();
    _bitmapLoader->signalComplete.add(this, &BitmapCacheRequest::decodedH);
    _bitmapLoader->signalError.add(this, &BitmapCacheRequest::decodedH);
    _bitmapLoader->setSourceUrl(_loader->getLocalUrl());
    _bitmapLoader->load();
}

void BitmapCacheRequest::decodedH() {
    // Clears the reference to itself, yet keeps the request alive until its listeners have been
    // told.
    const auto self = std::exchange(_untilDecoded, nullptr);
    if (isLoaded()) {
        signalBitmapComplete.dispatch(*this);
    } else {
        Log::error(this, "local file load error");
        destroyFile();  // else it would be found, and fail, again and again
        signalBitmapError.dispatch(*this);
    }
}

}  // namespace zel::cache::request
