#pragma once
#include "platform/sound/Sound.h"
#include "zel/cache/request/CacheRequest.h"

namespace zel::cache::request {

// A sound, there from the start. Once the file is there it gets loaded, and the request lives until that is told.
class SoundCacheRequest : public CacheRequest {
public:
    using CacheRequest::CacheRequest;

    const std::shared_ptr<platform::sound::Sound>& getSound() const { return _sound; }
    bool isLoaded() const { return _sound->isLoaded(); }

    void markComplete() override;

    signals::Signal<SoundCacheRequest&> signalLoaderComplete;
    signals::Signal<SoundCacheRequest&> signalLoaderError;

private:
    void soundCompleteH();
    void soundErrorH(const std::string& reason);

    const std::shared_ptr<platform::sound::Sound> _sound = base::create<platform::sound::Sound>();
    std::shared_ptr<base::Object> _untilLoaded;  // itself
};

}  // namespace zel::cache::request
