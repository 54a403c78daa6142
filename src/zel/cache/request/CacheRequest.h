#pragma once
#include <memory>
#include <string>
#include <string_view>
#include <unordered_set>
#include <vector>

#include "base/Object.h"
#include "platform/Clock.h"
#include "platform/files/Files.h"
#include "zel/signals/Signal.h"

namespace zel::cache::loader {
class CacheLoader;
}

namespace zel::cache::request {

// Asks for one downloadable file. Listen to its signals first and hand it to the file manager then: a file that is
// already there completes it at once. Each kind turns the file into what its user needs.
class CacheRequest : public base::Object {
public:
    using Path = platform::files::Path;

    explicit CacheRequest(std::string url);

    const std::string& getUrl() const { return _url; }
    void setUrl(std::string url) { _url = std::move(url); }

    // A file name in the cache folder, in place of the URL's own.
    void setLocalNameOverride(std::string fileName) { _localNameOverride = std::move(fileName); }
    const std::string& getLocalNameOverride() const { return _localNameOverride; }
    void setExpireTime(platform::Seconds time) { _expireTime = time; }  // 0: never
    platform::Seconds getExpireTime() const { return _expireTime; }

    // The tag can be paused, and waited for by the requests that have it in their wait list. The sources are those of
    // NetworkStatus.
    void setDownloadParameters(std::string tag, unsigned sources, std::vector<std::string> waitList = {});
    void setLocalSource();
    const std::string& getTag() const { return _tag; }
    unsigned getDownloadSource() const { return _source; }
    bool matchInWaitList(const std::unordered_set<std::string>& tags) const;

    // The player waits for this file: he is asked to try again while its server can't be reached, and to restart when
    // its download gives up.
    void setEssential();

    // Neither completes it any more. The first may end the transfer, if nobody else waits for it; the second keeps
    // what has come for a later request.
    void cancel(bool cancelOrphanedLoader = false);
    void pauseCancel();

    bool isComplete() const { return _isComplete; }
    double getLoadProgress() const;
    void retryNow();  // after an interruption, instead of waiting
    void destroyFile();

    // For the engine and the loader.
    void setCacheLoader(std::shared_ptr<loader::CacheLoader> loader);
    virtual std::shared_ptr<loader::CacheLoader> createLoader(const std::string& url);  // of a plain file
    virtual bool isCached(const Path& target) const { return platform::files::exists(target); }
    virtual void markComplete();

    signals::Signal<CacheRequest&> signalLoadComplete;
    // The download has given up: no space, or too many bad answers. Executing this request again, or another for the
    // file, starts it anew; the request may complete then, unless it is cancelled.
    signals::Signal<CacheRequest&> signalLoadError;
    // The server can't be reached, and not for the first time. The download goes on trying until it is resumed.
    signals::Signal<CacheRequest&> signalInterrupted;
    signals::Signal<CacheRequest&> signalResumed;
    signals::Signal<CacheRequest&> signalPause;
    signals::Signal<CacheRequest&> signalUnpause;

protected:
    std::shared_ptr<loader::CacheLoader> _loader;  // also once it has completed: it knows the file

private:
    std::string _url;
    std::string _localNameOverride;
    std::string _tag;
    unsigned _source;
    std::vector<std::string> _waitList;
    platform::Seconds _expireTime = 0s;
    bool _isComplete = false;
};

}  // namespace zel::cache::request
