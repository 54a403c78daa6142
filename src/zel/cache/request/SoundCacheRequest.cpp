/*
 * Loads a downloaded sound from its local file and tells how that went. markComplete() makes the
 * request hold itself, and whichever handler the sound calls gives that hold up.
 */
#include "zel/cache/request/SoundCacheRequest.h"

#include "Log.h"
#include "zel/cache/loader/CacheLoader.h"

namespace zel::cache::request {

void SoundCacheRequest::markComplete() {
    _untilLoaded = shared_from_this();
    CacheRequest::markComplete();
    _sound->signalComplete.add(this, &SoundCacheRequest::soundCompleteH);
    _sound->signalError.add(this, &SoundCacheRequest::soundErrorH);
    _sound->load(_loader->getLocalUrl());
}

void SoundCacheRequest::soundCompleteH() {
    // Moved to a local, the reference lasts through the dispatch, even if a listener lets go of
    // the request.
    const auto self = std::exchange(_untilLoaded, nullptr);
    signalLoaderComplete.dispatch(*this);
}

void SoundCacheRequest::soundErrorH(const std::string& reason) {
    const auto self = std::exchange(_untilLoaded, nullptr);
    Log::error(this, "local file load error: " + reason + " " + getUrl());
    destroyFile();  // else it would be found, and fail, again and again
    signalLoaderError.dispatch(*this);
}

}  // namespace zel::cache::request
