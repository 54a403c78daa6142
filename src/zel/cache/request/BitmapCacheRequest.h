#pragma once
#include "zel/cache/request/CacheRequest.h"
#include "zel/file/BitmapLoader.h"

namespace zel::cache::request {

// A picture. Once the file is there it gets decoded, and the request lives until that is told.
class BitmapCacheRequest : public CacheRequest {
public:
    using CacheRequest::CacheRequest;

    const std::shared_ptr<platform::drawing::Bitmap>& getBitmap() const { return _bitmapLoader->getBitmap(); }
    const std::shared_ptr<file::BitmapLoader>& getBitmapLoader() const { return _bitmapLoader; }
    bool isLoaded() const { return _bitmapLoader->isLoaded(); }

    void markComplete() override;

    signals::Signal<BitmapCacheRequest&> signalBitmapComplete;
    signals::Signal<BitmapCacheRequest&> signalBitmapError;

private:
    void decodedH();

    std::shared_ptr<file::BitmapLoader> _bitmapLoader = base::create<file::BitmapLoader>();
    std::shared_ptr<base::Object> _untilDecoded;  // itself
};

}  // namespace zel::cache::request
