#pragma once
#include <memory>
#include <optional>
#include <string>
#include <string_view>
#include <unordered_set>
#include <vector>

#include "base/Object.h"
#include "platform/Clock.h"
#include "platform/files/Files.h"
#include "zel/signals/Signal.h"

namespace zel::cache {
class CacheEngine;
}
namespace zel::cache::request {
class CacheRequest;
}

namespace zel::cache::loader {

using Tags = std::unordered_set<std::string>;

// The transfer of one location, for all the requests that wait for it; it holds them until it has completed. It starts
// paused: the engine lets it go, and holds it again. This base transfers nothing and stands for a file that is there.
class CacheLoader : public base::Object {
public:
    using Path = platform::files::Path;

    static constexpr const char* ERROR_LOW_SPACE = "lowSpace";
    static constexpr const char* ERROR_LOAD_ERROR = "ERROR_LOAD_ERROR";

    explicit CacheLoader(std::string url) : _url(std::move(url)) {}

    virtual void setTargetFile(Path file) { _target = std::move(file); }
    void setFileCache(CacheEngine& engine);

    virtual void load() {}  // starts, or goes on
    virtual void pause();
    virtual void unpause();
    virtual void retryNow() {}  // what waits for its next try
    bool isPaused() const { return _isPaused; }
    // Why it has given up; empty while it has not. It tries anew when a request joins, or when it is let go again.
    std::string_view getError() const { return _error; }

    virtual double getProgress() const { return 0; }
    // What the loader holds in memory, for as long as it lives.
    virtual std::optional<std::string_view> getBytes() const { return std::nullopt; }
    virtual std::optional<std::string_view> getRelativeBytes(std::string_view /*path*/) const { return std::nullopt; }
    // Beside the target file.
    Path getRelativeFile(std::string_view path) const { return _target.parent_path() / path; }
    // What stands in the folder prefix/directory beside the target file, each as "directory/name".
    virtual std::vector<std::string> getFileList(const std::string& directory, const std::string& prefix) const;

    const std::string& getUrl() const { return _url; }
    std::string urlForLog() const { return withoutQuery(_url); }
    static std::string withoutQuery(const std::string& url) { return url.substr(0, url.find('?')); }  // or its tokens
    std::string getLocalUrl() const { return platform::files::toUrl(_target); }
    const Path& getLocalFile() const { return _target; }
    platform::Seconds getMinExpireTime() const { return _minExpireTime; }  // 0: never
    unsigned getDownloadSource() const { return _source; }
    bool matchLocation(std::string_view url) const { return url == _url; }

    void addRequest(std::shared_ptr<request::CacheRequest> request);
    void removeRequest(const request::CacheRequest& request);
    void clearRequests() { _requests.clear(); }

    // What the engine asks when it decides who may transfer.
    void appendTags(Tags& tags) const;
    bool checkTagPriority(const Tags& activeTags) const;
    bool isPausedByTag(const Tags& pausedTags) const;
    bool checkPauseOrphan() const { return _isPausedOrphan && _requests.empty(); }

    // Both only once no request is left.
    void cancelOrphanedLoader();
    void pauseOrphanedLoader();  // the partial transfer waits for a later request

    signals::Signal<CacheLoader&> signalError;
    signals::Signal<CacheLoader&> signalComplete;
    signals::Signal<CacheLoader&> signalPause;
    signals::Signal<CacheLoader&> signalUnpause;

protected:
    virtual void cancel() {}  // for good
    bool checkFreeSpace(std::size_t bytes) const;
    bool isComplete() const { return _isComplete; }  // as soon as it begins to tell so
    void processComplete();
    void dispatchError(std::string_view code);  // it has given up
    using RequestSignal = signals::Signal<request::CacheRequest&> request::CacheRequest::*;
    void tellRequests(RequestSignal signal) { tell(_requests, signal); }
    virtual void tryAnew() { load(); }
    void updateDownloadParameters();

private:
    using Requests = std::vector<std::shared_ptr<request::CacheRequest>>;

    void tell(Requests requests, RequestSignal signal);  // those that have not left meanwhile

    std::string _url;
    Path _target;
    std::string _error;
    std::weak_ptr<CacheEngine> _engine;
    Requests _requests;
    unsigned _source = 0;
    platform::Seconds _minExpireTime = 0s;
    bool _isPaused = true;
    bool _isPausedOrphan = false;
    bool _isComplete = false;
};

}  // namespace zel::cache::loader
